const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build inlines the app config, so other settings must not meet an old cache.
const appConfig = getConfig(__dirname, { isPublicConfig: true }).exp;
config.cacheVersion = createHash('sha1').update(JSON.stringify(appConfig)).digest('hex');

config.resolver.assetExts.push('woff2');

// Hindi written as \u escapes takes twice the bytes.
config.transformer.minifierConfig.output.ascii_only = false;

// The long list measures through a file of ours in the browser, which says why.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name.endsWith('/measureLayout') &&
  context.originModulePath.includes('flash-list')
    ? { type: 'sourceFile', filePath: require.resolve('./scripts/browser/measureLayout.js') }
    : context.resolveRequest(context, name, platform);

if (process.env.BROWSER_BUILD) {
  config.transformer.asyncRequireModulePath = './scripts/chunks/importChunk.js';
}

module.exports = config;
