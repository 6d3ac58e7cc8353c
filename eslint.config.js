/**
 * Lints the project and walls off packages by folder, so that most of src reaches device parts,
 * lists, pressables and axios through the app's own wrappers. The constants below hold the barred
 * imports, and the config at the end gives each folder its selection. Where several entries match
 * a file, the later one's options for a rule replace the earlier ones whole. The entries must
 * therefore run from src in general to its exceptions, and an exception has to repeat whatever
 * still holds.
 */
const reactHooks = require('eslint-plugin-react-hooks');
const importSort = require('eslint-plugin-simple-import-sort');
const typescript = require('typescript-eslint');

/**
 * Bars just the named exports, so the rest of react-native can still be imported.
 */
const fromReactNative = (importNames, message) => ({ name: 'react-native', importNames, message });

const outsidePlatform = [
  fromReactNative(
    ['Platform', 'Alert', 'BackHandler', 'Linking', 'PermissionsAndroid', 'ToastAndroid'],
    'This differs between Android and the browser: use its device service in src/platform.',
  ),
  fromReactNative(['Text'], 'Use Typography, which holds the app-wide text rules.'),
];
/**
 * Barred outside src/components/ui. The kit itself is let off this list, since its wrappers are
 * built there.
 */
const outsideKit = [
  { name: '@shopify/flash-list', message: "Use the kit's: src/components/ui/lists." },
  // The browser build leaves React Native's own lists out.
  fromReactNative(
    ['FlatList', 'SectionList', 'VirtualizedList'],
    "Use the kit's: src/components/ui/lists.",
  ),
  // The kit's takes no press that was meant for something else.
  fromReactNative(
    ['Pressable', 'TouchableOpacity', 'TouchableHighlight', 'TouchableWithoutFeedback'],
    "Use the kit's: src/components/ui/press/Pressable.",
  ),
];
const outsideApi = { name: 'axios', message: 'Call an operation of src/api.' };

// Example of the order at work: src/api/x.ts gets outsidePlatform alone, so it may import axios,
// while src/api/x.test.ts also matches the last entry and has no import limits.
module.exports = typescript.config(
  { ignores: ['dist', 'android', 'updates', '.expo', '.local'] },
  typescript.configs.recommended,
  {
    plugins: { 'import-sort': importSort },
    rules: {
      // Those with side effects, Node's, packages, other floors, then neighbours. `--fix` sorts them.
      'import-sort/imports': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true } },
    // Its message says it: await the promise, catch it, or mark it with `void`.
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: ['src/**'],
    extends: [reactHooks.configs.flat.recommended],
    rules: {
      'no-console': 'error',
      'no-restricted-properties': [
        'error',
        {
          property: 'toSorted',
          message: "Android's script engine lacks it: write [...list].sort().",
        },
      ],
      'no-restricted-imports': [
        'error',
        { paths: [...outsidePlatform, ...outsideKit, outsideApi] },
      ],
    },
  },
  {
    files: ['src/components/ui/**'],
    rules: { 'no-restricted-imports': ['error', { paths: [...outsidePlatform, outsideApi] }] },
  },
  {
    files: ['src/api/**'],
    rules: { 'no-restricted-imports': ['error', { paths: outsidePlatform }] },
  },
  {
    files: ['src/platform/**', '**/*.test.*'],
    rules: { 'no-restricted-imports': 'off' },
  },
);
