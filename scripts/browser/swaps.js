// The bundler takes whole files, used or not. In the browser, these requests get another answer.
const { readFileSync } = require('node:fs');
const path = require('node:path');

const ours = (name) => path.join(__dirname, name);
const library = (name) => path.resolve(__dirname, '../../node_modules', name);

const LEFT_OUT = ours('leftOut.js');

const ANIMATED = 'react-native-web/dist/vendor/react-native/Animated/Animated.js';
const SVG = 'react-native-svg/lib/module';

/** The library's file, what it asks for, what it gets. */
const SWAPS = [
  // That file asks for all of React Native, to take one name.
  [
    '@react-navigation/stack/lib/module/views/Stack/Card.js',
    '../InteractionManager',
    ours('interactions.js'),
  ],
  // `Animated.FlatList` and `Animated.SectionList`.
  [ANIMATED, './components/AnimatedFlatList', LEFT_OUT],
  [ANIMATED, './components/AnimatedSectionList', LEFT_OUT],
  // Drawings from XML, pressable shapes, and Android's readers of transforms.
  [`${SVG}/ReactNativeSVG.web.js`, './xml', LEFT_OUT],
  [`${SVG}/web/WebShape.js`, '../lib/SvgTouchableMixin', LEFT_OUT],
  [`${SVG}/lib/extract/extractTransform.js`, './transform', LEFT_OUT],
  [`${SVG}/lib/extract/extractTransform.js`, './transformToRn', LEFT_OUT],
  // Our reducers return new records, and use no drafts.
  ['@reduxjs/toolkit/dist/redux-toolkit.browser.mjs', 'immer', LEFT_OUT],
  // Every browser has XMLHttpRequest, which axios prefers.
  ['axios/lib/adapters/adapters.js', './fetch.js', LEFT_OUT],
];

for (const [file, request] of SWAPS) {
  if (!readFileSync(library(file), 'utf8').includes(request)) {
    throw new Error(`${file} no longer asks for "${request}": mend scripts/browser/swaps.js.`);
  }
}

/** The file that answers this request in the browser, where it isn't the usual one. */
exports.swapFor = (asker, request) => {
  // The long list's built files are for old engines, and ask for all of React Native.
  if (request === '@shopify/flash-list') return library('@shopify/flash-list/src/index.ts');
  if (request.endsWith('/measureLayout') && asker.includes('flash-list')) {
    return ours('measureLayout.js');
  }
  return SWAPS.find(([file, asked]) => asked === request && asker === library(file))?.[2];
};
