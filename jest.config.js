// Our leaders' time zone: in UTC, a day read in the wrong zone would pass unseen.
process.env.TZ = 'Asia/Kolkata';

const shippedAsSource = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  '@shopify/flash-list',
  'clevertap-react-native',
  'expo',
  '@expo',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux',
  'standard-navigation',
  'd3-',
];

// The same caller as Metro's, so that tests run what React Compiler makes of a component.
const caller = {
  name: 'metro',
  bundler: 'metro',
  platform: 'android',
  supportsReactCompiler: true,
};

module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: '<rootDir>/testing/environment.js',
  roots: ['<rootDir>/src', '<rootDir>/service', '<rootDir>/scripts'],
  testMatch: ['**/*.test.ts?(x)'],
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/testing/mockDevice.ts'],
  setupFilesAfterEnv: ['<rootDir>/testing/freshDevice.ts', '<rootDir>/testing/patientWaits.ts'],
  // Only for a test that hangs: beside another heavy load, a first one can take half a minute.
  testTimeout: 120_000,
  transform: { '\\.[jt]sx?$': ['babel-jest', { caller }], '\\.mjs$': ['babel-jest', { caller }] },
  transformIgnorePatterns: [`/node_modules/(?!${shippedAsSource.join('|')})`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Node's build of axios, so that tests reach the local service over real HTTP.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
  },
};
