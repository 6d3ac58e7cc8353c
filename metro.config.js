require('tsx/cjs');
const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { vendorTwins } = require('./scripts/android/twins.ts');
const { NEVER_LINKED } = require('./scripts/android/vendors.ts');
const { swapFor } = require('./scripts/browser/swaps');

const config = getDefaultConfig(__dirname);

// The browser build inlines the app config, so other settings must not meet an old cache.
const appConfig = getConfig(__dirname, { isPublicConfig: true }).exp;
config.cacheVersion = createHash('sha1').update(JSON.stringify(appConfig)).digest('hex');

config.resolver.assetExts.push('woff2');

// Hindi written as \u escapes takes twice the bytes.
config.transformer.minifierConfig.output.ascii_only = false;

const twins = vendorTwins(process.env);
const sourceFile = (filePath) => filePath && { type: 'sourceFile', filePath };

config.resolver.resolveRequest = (context, name, platform) => {
  const usual = () => context.resolveRequest(context, name, platform);
  if (platform === 'web') return sourceFile(swapFor(context.originModulePath, name)) || usual();
  if (NEVER_LINKED.includes(name)) return { type: 'empty' };
  // An `if` around the import won't do: a library that is not linked throws as it loads.
  const found = usual();
  return sourceFile(twins.get(found.filePath)) || found;
};

if (process.env.BROWSER_BUILD) {
  const importChunk = require.resolve('./scripts/chunks/importChunk.js');
  const { getModulesRunBeforeMainModule: runFirst } = config.serializer;
  config.transformer.asyncRequireModulePath = './scripts/chunks/importChunk.js';
  config.serializer.getModulesRunBeforeMainModule = (entry) => [importChunk, ...runFirst(entry)];
}

module.exports = config;
