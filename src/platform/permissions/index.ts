import * as Notifications from 'expo-notifications';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import { openSettingsPage } from './settingsPages';
import type { Permission, PermissionAnswer, Permissions } from './types';

const ANDROID_13 = 33;

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const CONTACTS = 'android.permission.READ_CONTACTS';
const CAMERA = 'android.permission.CAMERA';
const STORAGE = [
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'android.permission.READ_EXTERNAL_STORAGE',
] as const;

const hasStoragePermissions = () => Number(Platform.Version) < ANDROID_13;

async function checkStorage() {
  if (!hasStoragePermissions()) return true;
  const states = await Promise.all(STORAGE.map((name) => PermissionsAndroid.check(name)));
  return states.includes(true);
}

async function requestStorage(): Promise<PermissionAnswer[]> {
  if (!hasStoragePermissions()) return ['granted'];
  const answers: PermissionAnswer[] = [];
  for (const name of STORAGE) answers.push(await PermissionsAndroid.request(name));
  return answers;
}

const bestOf = (answers: PermissionAnswer[]) =>
  (['granted', 'never_ask_again'] as const).find((one) => answers.includes(one)) ?? 'denied';

function notificationAnswer({ granted, canAskAgain }: Notifications.NotificationPermissionsStatus) {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'never_ask_again';
}

const checks: Record<Permission, () => Promise<boolean>> = {
  location: () => PermissionsAndroid.check(LOCATION),
  contacts: () => PermissionsAndroid.check(CONTACTS),
  camera: () => PermissionsAndroid.check(CAMERA),
  storage: checkStorage,
  notifications: async () => (await Notifications.getPermissionsAsync()).granted,
};

const requests: Record<Permission, () => Promise<PermissionAnswer>> = {
  // Android 12 ignores a request for the precise location that comes without the rough one.
  location: async () =>
    (await PermissionsAndroid.requestMultiple([LOCATION, ROUGH_LOCATION]))[LOCATION],
  contacts: () => PermissionsAndroid.request(CONTACTS),
  camera: () => PermissionsAndroid.request(CAMERA),
  storage: async () => bestOf(await requestStorage()),
  notifications: async () => notificationAnswer(await Notifications.requestPermissionsAsync()),
};

export const permissions: Permissions = {
  check: (permission) => checks[permission](),
  request: (permission) => requests[permission](),
  requestStorage,
  areNotificationsBlocked: async () =>
    notificationAnswer(await Notifications.getPermissionsAsync()) === 'never_ask_again',
  openSettings: () => Linking.openSettings(),
  openSettingsPage,
};
