const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { swapFor } = require('./scripts/browser/swaps');

const config = getDefaultConfig(__dirname);

// The browser build inlines the app config, so other settings must not meet an old cache.
const appConfig = getConfig(__dirname, { isPublicConfig: true }).exp;
config.cacheVersion = createHash('sha1').update(JSON.stringify(appConfig)).digest('hex');

config.resolver.assetExts.push('woff2');

// Hindi written as \u escapes takes twice the bytes.
config.transformer.minifierConfig.output.ascii_only = false;

config.resolver.resolveRequest = (context, name, platform) => {
  const filePath = platform === 'web' && swapFor(context.originModulePath, name);
  return filePath
    ? { type: 'sourceFile', filePath }
    : context.resolveRequest(context, name, platform);
};

if (process.env.BROWSER_BUILD) {
  const importChunk = require.resolve('./scripts/chunks/importChunk.js');
  const { getModulesRunBeforeMainModule: runFirst } = config.serializer;
  config.transformer.asyncRequireModulePath = './scripts/chunks/importChunk.js';
  config.serializer.getModulesRunBeforeMainModule = (entry) => [importChunk, ...runFirst(entry)];
}

module.exports = config;
