import 'tsx/cjs';

import path from 'node:path';

import type { ExpoConfig } from 'expo/config';

import {
  isRealBuild,
  linkedVendors,
  packagesLeftOut,
  runtimeVersionOf,
} from './scripts/android/vendors';
import withGradleSettings from './scripts/android/withGradleSettings';
import withLinks from './scripts/android/withLinks';
import withPackagesLeftOut from './scripts/android/withPackagesLeftOut';
import withStoreSigning from './scripts/android/withStoreSigning';
import { AppManifest } from './src/platform/settings/manifest';
import { readSettings } from './src/platform/settings/readSettings';
import { APP_PACKAGES } from './src/platform/sharing/packages';
import { colors } from './src/theme/colors';
import { fontFamilies } from './src/theme/fonts/faces';

function readEnvironment() {
  try {
    return { settings: readSettings(process.env), vendors: linkedVendors(process.env) };
  } catch (error) {
    // Expo would bury the one line that matters under its own stack.
    console.error((error as Error).message);
    process.exit(1);
  }
}

const { settings, vendors } = readEnvironment();
const isLocal = !isRealBuild(process.env);

// The app only asks whether there is a map key, and never for the files of this machine.
const shippedSettings = {
  ...settings,
  MAPS_API_KEY: settings.MAPS_API_KEY && 'given',
  PUSH_SERVICE_FILE: '',
  UPDATES_CERTIFICATE_FILE: '',
};

// The template and the modules ask for these; the app uses none of them.
const UNUSED_PERMISSIONS = ['RECORD_AUDIO', 'WRITE_CONTACTS', 'SYSTEM_ALERT_WINDOW', 'VIBRATE'];

const linkHosts = [settings.APPLINK_PREFIX, settings.LEGACY_BRANCH_PREFIX].map((prefix) => ({
  scheme: 'https',
  host: new URL(prefix).host,
}));

const manifestQueries = {
  package: Object.values(APP_PACKAGES),
  intent: [
    { action: 'VIEW', data: { scheme: 'whatsapp' } },
    { action: 'VIEW', data: { scheme: 'vnd.youtube' } },
  ],
};

const embeddedFonts = fontFamilies.map(({ family, members }) => ({
  fontFamily: family,
  fontDefinitions: members.map(({ face, weight }) => ({
    path: `./src/theme/fonts/${face}.ttf`,
    weight,
  })),
}));

function overTheAirUpdates(): ExpoConfig['updates'] {
  if (!settings.UPDATES_URL) return { enabled: false };
  return {
    url: settings.UPDATES_URL,
    // The app looks by itself, at moments when a restart does no harm.
    checkAutomatically: 'NEVER',
    requestHeaders: { 'expo-channel-name': settings.CODEPUSH_KEY },
    // Expo puts the project's folder in front, whatever it is given.
    codeSigningCertificate: path.relative(
      __dirname,
      path.resolve(__dirname, settings.UPDATES_CERTIFICATE_FILE),
    ),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

const config: ExpoConfig = {
  name: AppManifest.displayName,
  slug: 'pelorin-leader',
  version: settings.VERSION_NAME,
  scheme: ['pelorin-leader', 'pl-app'],
  platforms: ['android', 'web'],
  orientation: 'portrait',
  runtimeVersion: runtimeVersionOf(settings.VERSION_NAME, settings.APP_ENV, vendors),
  updates: overTheAirUpdates(),
  icon: './src/app/launch/icon.png',
  android: {
    adaptiveIcon: {
      foregroundImage: './src/app/launch/adaptive-icon.png',
      backgroundColor: colors.primary,
    },
    package: 'com.pelorin.leader',
    googleServicesFile: settings.PUSH_SERVICE_FILE || undefined,
    versionCode: Number(settings.VERSION_CODE),
    // A backup would carry a leader's customers and drafts off the phone.
    allowBackup: false,
    blockedPermissions: UNUSED_PERMISSIONS.map((name) => `android.permission.${name}`),
    intentFilters: [
      { action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'], data: linkHosts },
    ],
  },
  web: { output: 'single', name: 'Pelorin', lang: 'hi' },
  plugins: [
    ['expo-media-library', { granularPermissions: ['photo'] }],
    ['expo-font', { android: { fonts: embeddedFonts } }],
    [
      'expo-notifications',
      {
        icon: './src/app/launch/notification-icon.png',
        color: colors.primary,
        sounds: ['./src/assets/sounds/ring_pop_up.wav'],
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: settings.MAPS_API_KEY || undefined }],
    'expo-secure-store',
    [
      'expo-splash-screen',
      { image: './src/app/launch/splash.png', imageWidth: 120, backgroundColor: colors.white },
    ],
    ['expo-build-properties', { android: { usesCleartextTraffic: isLocal, manifestQueries } }],
    ...vendors.flatMap(({ plugins }) => plugins?.(process.env) ?? []),
  ],
  experiments: { reactCompiler: true, baseUrl: process.env.EXPO_BASE_PATH },
  extra: Object.assign(
    { settings: shippedSettings },
    ...vendors.map(({ extra }) => extra?.(process.env)),
  ),
};

const linked = withLinks(withGradleSettings(withPackagesLeftOut(config, packagesLeftOut(vendors))));

// A local build keeps the template's debug key, so that anybody can put it on a phone.
export default isLocal ? linked : withStoreSigning(linked);
