// The phone, as unit tests see it: settings of a local build, and storage in memory.

jest.mock('expo-constants', () => {
  // Required inside the factory, because Jest lifts `jest.mock` above the imports and the factory
  // may not use outer variables. The app's own reader makes the settings, so they keep the shape
  // that the app reads.
  const { readSettings } = require('@/platform/settings/readSettings');
  return { __esModule: true, default: { expoConfig: { extra: { settings: readSettings({}) } } } };
});

jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  getAndroidId: () => 'android-id',
  getInstallReferrerAsync: jest.fn(async () => ''),
  // The instant is fixed, but each call makes a new Date, so a caller that changes its copy
  // affects nobody else.
  getInstallationTimeAsync: async () => new Date(1_700_000_000_000),
}));

jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));

jest.mock('expo-notifications', () => ({
  AndroidImportance: { NONE: 2 },
  registerTaskAsync: jest.fn(async () => null),
  getPermissionsAsync: jest.fn(async () => ({ granted: true, canAskAgain: true })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: true, canAskAgain: true })),
}));

// Nothing is granted yet, and every question is refused.
jest.mock('react-native/Libraries/PermissionsAndroid/NativePermissionsAndroid', () => ({
  __esModule: true,
  default: {
    checkPermission: async () => false,
    shouldShowRequestPermissionRationale: async () => false,
    requestPermission: async () => 'denied',
    // One answer for each name asked: ['a', 'b'] gives { a: 'denied', b: 'denied' }, and an empty
    // list gives {}.
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, 'denied'])),
  },
}));

// `Object.assign` hangs the lookups on a mock function, so that `Album` can be called with `new`
// and also has `get`, `getAll` and `create`. No album is found until a test says otherwise.
jest.mock('expo-media-library', () => ({
  Album: Object.assign(jest.fn(), {
    get: jest.fn(async () => null),
    getAll: jest.fn(async () => []),
    create: jest.fn(),
  }),
  AssetField: {},
  MediaType: {},
  Asset: { create: jest.fn() },
  Query: jest.fn(),
}));

jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: jest.fn(async () => []) },
  ContactField: {},
}));

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(async () => ({ canceled: true, assets: null })),
  launchImageLibraryAsync: jest.fn(async () => ({ canceled: true, assets: null })),
}));

jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: {},
}));

jest.mock('expo-paste-input', () => ({ TextInputWrapper: 'TextInputWrapper' }));

// WhatsApp is installed, its business app is not.
jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: { Whatsapp: 'whatsapp', Whatsappbusiness: 'whatsappbusiness' },
  default: {
    isPackageInstalled: jest.fn(async (name: string) => ({ isInstalled: name === 'com.whatsapp' })),
    shareSingle: jest.fn(async () => ({ success: true })),
  },
}));

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-video', () => ({
  useVideoPlayer: jest.fn(require('./fakeVideoPlayer').useFakeVideoPlayer),
  VideoView: 'VideoView',
}));

// A string as a component makes React draw an element of that type with its props, so a test can
// look them up without native code.
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Circle: 'Circle' }));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// The listener sits on React Native's emitter: a test that emits 'smsArrived' with a payload hands
// it to `hear`, and the returned subscription can be removed.
jest.mock('react-native-otp-verify', () => ({
  getOtp: jest.fn(async () => true),
  addListener: jest.fn((hear) =>
    require('react-native').DeviceEventEmitter.addListener('smsArrived', hear),
  ),
}));

// The Map is made when the factory runs, not before each test, so a secret outlives its test
// unless it is deleted. A key that was never set reads as null.
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: jest.fn(async (key: string) => secrets.get(key) ?? null),
    setItemAsync: jest.fn(async (key: string, text: string) => void secrets.set(key, text)),
    deleteItemAsync: jest.fn(async (key: string) => void secrets.delete(key)),
  };
});

// The package keeps its mock under `default`; without this step the named imports would be
// undefined.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// `outbox` reads the recorded calls of `recordInOutbox`, so that has to stay a mock function.
// Deliveries simply succeed until `withLocalService` sends them to its service.
jest.mock('@/platform/localService', () => ({
  recordInOutbox: jest.fn(),
  deliverToOutbox: jest.fn(async () => true),
  onInbox: jest.fn(() => () => {}),
}));

jest.mock('expo-intent-launcher', () => ({
  ActivityAction: {},
  startActivityAsync: jest.fn(async () => ({ resultCode: 0 })),
  getApplicationIconAsync: jest.fn(async () => ''),
}));

// React Native's notes on deprecations: the stack navigator causes one in every test file.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({
  __esModule: true,
  default: () => {},
}));

jest.mock('react-native-view-shot', () => ({
  captureRef: jest.fn(async (_view: unknown, { result }: { result: string }) =>
    result === 'base64' ? 'Y2FwdHVyZWQ=' : 'file:///cache/captured.jpg',
  ),
}));

// Nothing is laid out in a test: a long list shows nine rows of 100 at a time, and draws ahead.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // The measuring functions ignore the view they are given. All other exports of the module stay
  // real.
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 360, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(900),
    measureFirstChildLayout: sized(900),
    measureItemLayout: sized(100),
  };
});

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

jest.mock('@/components/ui/pictures/pictureSize', () => ({
  // Every picture gets the same square size, without being loaded.
  pictureSize: async () => ({ width: 96, height: 96 }),
}));
