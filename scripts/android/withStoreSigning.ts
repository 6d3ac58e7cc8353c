/*
 * Adds a signing config named upload to the app's Gradle file and has the release build use it
 * instead of the debug one.
 */
import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

import { rewrite } from './rewrite';

/** Gradle reads them from the environment while it signs: no file and no config ever holds them. */
export const SIGNING_SETTINGS = {
  storeFile: 'ANDROID_KEYSTORE_FILE',
  storePassword: 'ANDROID_KEYSTORE_PASSWORD',
  keyAlias: 'ANDROID_KEY_ALIAS',
  keyPassword: 'ANDROID_KEY_PASSWORD',
};

const { storeFile, storePassword, keyAlias, keyPassword } = SIGNING_SETTINGS;

/**
 * Without the variable, the path ends in ANDROID_KEYSTORE_FILE-is-not-set, so an error about the
 * file names the setting.
 */
const UPLOAD_KEY = `
        upload {
            storeFile file(System.getenv('${storeFile}') ?: '${storeFile}-is-not-set')
            storePassword System.getenv('${storePassword}')
            keyAlias System.getenv('${keyAlias}')
            keyPassword System.getenv('${keyPassword}')
        }`;

const withStoreSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    // A match needs `release {`, then nothing but comment lines, then the signing line, so the
    // debug build type keeps its key.
    rewrite(
      mod,
      /(release \{\n)(?:\s*\/\/.*\n)*(\s*signingConfig signingConfigs\.)debug/,
      '$1$2upload',
    );
    return rewrite(mod, /^ +signingConfigs \{/m, `$&${UPLOAD_KEY}`);
  });

export default withStoreSigning;
