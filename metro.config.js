require('tsx/cjs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { vendorTwins } = require('./scripts/android/twins.ts');
const { NEVER_LINKED } = require('./scripts/android/vendors.ts');

const config = getDefaultConfig(__dirname);

// The browser build inlines the app config. What holds it is never cached: settings change.
const { slug } = getConfig(__dirname, { isPublicConfig: true }).exp;
const holdsAppConfig = ({ output = [] }) =>
  output.some(({ data: { code = '' } }) => code.includes(slug) && code.includes('APP_ENV'));

config.cacheVersion = 'without-app-config';
config.cacheStores = config.cacheStores.map((store) => ({
  get: (key) => store.get(key),
  set: async (key, made) => (holdsAppConfig(made) ? undefined : store.set(key, made)),
  clear: () => store.clear(),
}));

config.resolver.assetExts.push('woff2');

// Hindi written as \u escapes takes twice the bytes.
config.transformer.minifierConfig.output.ascii_only = false;
// One kind of quotes packs better, and a second pass finds what the first has made unused.
config.transformer.minifierConfig.output.quote_style = 0;
config.transformer.minifierConfig.compress.passes = 2;

// A module runs when it is first used, so that a start runs no window or sheet that it doesn't show.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...asked) => {
  const usual = await getTransformOptions(...asked);
  return { ...usual, transform: { ...usual.transform, inlineRequires: true } };
};

const twins = vendorTwins(process.env);
const sourceFile = (filePath) => filePath && { type: 'sourceFile', filePath };

function resolveInBrowser(context, name) {
  if (/^(@?redux-saga|redux$|immer$)/.test(name)) {
    // Each comes in two builds: asked for in two ways, both would travel.
    const unstable_conditionNames = [...context.unstable_conditionNames, 'module'];
    const asModule = { ...context, unstable_conditionNames, isESMImport: true };
    return context.resolveRequest(asModule, name, 'web');
  }
  // Libraries name React Native's own long lists, but nobody draws them: the kit has one of its own.
  if (/\/exports\/(Flat|Section|Virtualized)List$/.test(name)) return { type: 'empty' };
  // The long list's built files are for old engines, and ask for all of React Native.
  if (name === '@shopify/flash-list') return sourceFile(require.resolve(`${name}/src/index.ts`));
  if (name.endsWith('/measureLayout') && context.originModulePath.includes('flash-list')) {
    return sourceFile(require.resolve('./scripts/browser/measureLayout.js'));
  }
  return context.resolveRequest(context, name, 'web');
}

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web') return resolveInBrowser(context, name);
  if (NEVER_LINKED.includes(name)) return { type: 'empty' };
  // An `if` around the import won't do: a library that is not linked throws as it loads.
  const found = context.resolveRequest(context, name, platform);
  return sourceFile(twins.get(found.filePath)) || found;
};

if (process.env.BROWSER_BUILD) {
  config.transformer.asyncRequireModulePath = './scripts/chunks/importChunk.js';
}

module.exports = config;
