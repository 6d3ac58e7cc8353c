/** Finds files and packages that nothing uses. Listed here is what no import leads to. */
module.exports = {
  include: ['files', 'dependencies'],
  entry: [
    'metro.config.js',
    // The bundler takes these twins in place of their neighbours.
    'src/**/*.{web,vendor}.{ts,tsx}',
    // `run.js` takes the commands by their names.
    'scripts/{bench,build,dev,screens,start,test}.ts',
    'scripts/android/{check,store,update,wholeApp,withPaymentGateway,withoutLoginPage}.ts',
    'scripts/browser/measureLayout.js',
    'scripts/chunks/{importChunk,inPage}.js',
    'service/phonePage/page.js',
  ],
  ignoreDependencies: [
    // A config plugin, and what it needs without saying so.
    '@clevertap/clevertap-expo-plugin',
    'fs-extra',
    // Expo loads these by itself.
    'expo-asset',
    'babel-plugin-react-compiler',
    // Run by `scripts/test.ts`.
    'dependency-cruiser',
  ],
};
