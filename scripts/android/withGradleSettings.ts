import {
  type ConfigPlugin,
  withGradleProperties,
  withProjectBuildGradle,
} from 'expo/config-plugins';

import { rewrite } from './rewrite';

// The template's half a gigabyte of metaspace is too little for some 45 native modules.
const MEMORY = { key: 'org.gradle.jvmargs', value: '-Xmx4g -XX:MaxMetaspaceSize=1536m' };

const PINNED = [
  // Its React Native library takes any 18.x, also one that it was never tried with.
  'com.facebook.android:facebook-android-sdk:18.3.0',
  // With 22, the library that reads the SMS code crashes the app at every start.
  'com.google.android.gms:play-services-auth:21.5.0',
];

const withGradleSettings: ConfigPlugin = (config) => {
  const withMemory = withGradleProperties(config, (mod) => {
    mod.modResults = mod.modResults.filter((row) => !('key' in row) || row.key !== MEMORY.key);
    mod.modResults.push({ type: 'property', ...MEMORY });
    return mod;
  });
  const versions = PINNED.map((name) => `'${name}'`).join(', ');
  return withProjectBuildGradle(withMemory, (mod) =>
    rewrite(
      mod,
      /^allprojects \{/m,
      `$&\n  configurations.configureEach { resolutionStrategy.force(${versions}) }`,
    ),
  );
};

export default withGradleSettings;
