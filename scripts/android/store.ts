/*
 * Checks the environment, generates the Android project afresh and has Gradle bundle it; a step
 * that fails throws, so none after it runs.
 */
import path from 'node:path';

import { demandRealBuild, runAloud } from './realBuild';
import { SIGNING_SETTINGS } from './withStoreSigning';

export async function main() {
  demandRealBuild(process.env, Object.values(SIGNING_SETTINGS));
  // Gradle would look for it in its own folder.
  const { storeFile } = SIGNING_SETTINGS;
  // The commands below inherit this environment, and with it the absolute path.
  process.env[storeFile] = path.resolve(process.env[storeFile] ?? '');

  runAloud('expo prebuild --clean --platform android --no-install');
  runAloud(`"${path.resolve('android/gradlew')}" bundleRelease`, 'android');
  console.log('The app bundle stands in android/app/build/outputs/bundle/release/.');
}
