import type { ExpoConfig } from 'expo/config';

import { AppManifest } from '../../src/platform/settings/manifest';

export type Environment = Record<string, string | undefined>;

type Plugins = NonNullable<ExpoConfig['plugins']>;

export type Vendor = {
  name: string;
  /** Any of these links the vendor, and then all must be given. A pattern says what each looks like. */
  settings: Record<string, RegExp>;
  /** Settings that it needs too, and that link nothing by themselves. */
  needs?: string[];
  packages: string[];
  plugins?: (environment: Environment) => Plugins;
  /** What the library reads from the app's config while it runs. */
  extra?: (environment: Environment) => object;
  /** The stand-ins in `src/platform` whose `.vendor.ts` twins take their place. */
  bindings: string[];
};

const ON = /^true$/;
const KEY = /^[\w-]+$/;

/** The one table behind the config plugins, both autolinkers and Metro. */
export const VENDORS: Vendor[] = [
  {
    name: 'payments',
    settings: { PAYMENT_CLIENT_ID: KEY },
    packages: ['hyper-sdk-react'],
    plugins: ({ PAYMENT_CLIENT_ID }) => [
      ['./scripts/android/withPaymentGateway.ts', PAYMENT_CLIENT_ID],
    ],
    bindings: ['paymentGateway/index'],
  },
  {
    name: 'analytics',
    settings: { ENABLE_ANALYTICS: ON },
    needs: ['PUSH_SERVICE_FILE'],
    packages: ['app', 'analytics', 'crashlytics', 'remote-config'].map(
      (name) => `@react-native-firebase/${name}`,
    ),
    plugins: () => ['@react-native-firebase/app', '@react-native-firebase/crashlytics'],
    bindings: ['usageAnalytics/index', 'crash/log', 'remoteSettings/index'],
  },
  {
    name: 'engagement',
    settings: { ENGAGEMENT_ACCOUNT_ID: KEY, ENGAGEMENT_TOKEN: KEY },
    packages: ['clevertap-react-native', '@clevertap/clevertap-expo-plugin'],
    plugins: (environment) => [
      [
        '@clevertap/clevertap-expo-plugin',
        {
          accountId: environment.ENGAGEMENT_ACCOUNT_ID,
          accountToken: environment.ENGAGEMENT_TOKEN,
          accountRegion: environment.ENGAGEMENT_REGION || undefined,
          // Its own push service would silence ours, which passes token and messages on instead.
          android: { features: { enablePush: false } },
        },
      ],
    ],
    bindings: ['engagement/index'],
  },
  {
    name: 'advertising',
    settings: { ADVERTISING_APP_ID: /^\d+$/, ADVERTISING_CLIENT_TOKEN: KEY },
    packages: ['react-native-fbsdk-next', 'expo-tracking-transparency'],
    plugins: (environment) => [
      // The first plugin has the last word.
      './scripts/android/withoutLoginPage.ts',
      [
        'react-native-fbsdk-next',
        {
          appID: environment.ADVERTISING_APP_ID,
          clientToken: environment.ADVERTISING_CLIENT_TOKEN,
          displayName: AppManifest.displayName,
          isAutoInitEnabled: true,
          // Without it, no install is reported.
          autoLogAppEventsEnabled: true,
          advertiserIDCollectionEnabled: true,
        },
      ],
      'expo-tracking-transparency',
    ],
    bindings: ['advertising/index', 'deviceInfo/advertisingId'],
  },
  {
    name: 'crashes',
    settings: { CRASH_REPORTS_KEY: /^[\da-f]{32}$/i },
    packages: ['@bugsnag/expo'],
    extra: ({ CRASH_REPORTS_KEY }) => ({ bugsnag: { apiKey: CRASH_REPORTS_KEY } }),
    bindings: ['crash/reporter'],
  },
  {
    name: 'store',
    settings: { ENABLE_STORE_UPDATES: ON },
    packages: ['sp-react-native-in-app-updates'],
    bindings: ['storeUpdate/index'],
  },
];

/** The store's library brings it along, only to read a version that we hand it anyway. */
export const NEVER_LINKED = ['react-native-device-info'];

function isWanted({ settings, needs = [] }: Vendor, environment: Environment) {
  const given = Object.keys(settings).find((name) => environment[name]);
  if (!given) return false;

  const missing = [...Object.keys(settings), ...needs].find((name) => !environment[name]);
  if (missing) throw new Error(`${missing} is missing: ${given} needs it.`);
  for (const [name, shape] of Object.entries(settings)) {
    // Without the value: it may be a key.
    if (!shape.test(environment[name] ?? '')) throw new Error(`${name} must match ${shape}.`);
  }
  return true;
}

export const isRealBuild = ({ APP_ENV }: Environment) => !!APP_ENV && APP_ENV !== 'local';

/** Throws one clear line for a half-given setting. A local build keeps all its stand-ins. */
export function linkedVendors(environment: Environment): Vendor[] {
  const wanted = VENDORS.filter((vendor) => isWanted(vendor, environment));
  return isRealBuild(environment) ? wanted : [];
}

export const packagesLeftOut = (linked: Vendor[]) => [
  ...VENDORS.filter((vendor) => !linked.includes(vendor)).flatMap(({ packages }) => packages),
  ...NEVER_LINKED,
];

/** An update reaches only the builds of its own version, environment and native libraries. */
export const runtimeVersionOf = (version: string, appEnv: string, linked: Vendor[]) =>
  [version, appEnv, ...linked.map(({ name }) => name)].join('-');
