/*
 * Checks and requests Android permissions and opens settings pages. The exported object looks up
 * each permission in `checks` or `requests`; notifications go through expo-notifications, the
 * others through PermissionsAndroid. Where several system permissions stand behind one name,
 * `hasAnyOf` or `bestOf` reduces their states to one. The Android version decides what storage and
 * photos ask for.
 */
import * as Notifications from 'expo-notifications';
import {
  Linking,
  type Permission as AndroidPermission,
  PermissionsAndroid,
  Platform,
} from 'react-native';

import { openSettingsPage } from './settingsPages';
import type { Permission, PermissionAnswer, Permissions, Rationale } from './types';

const ANDROID_13 = 33;
const ANDROID_14 = 34;

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const CONTACTS = 'android.permission.READ_CONTACTS';
const CAMERA = 'android.permission.CAMERA';
const STORAGE = [
  'android.permission.WRITE_EXTERNAL_STORAGE',
  'android.permission.READ_EXTERNAL_STORAGE',
] as const;

const ALL_PHOTOS = 'android.permission.READ_MEDIA_IMAGES';
const CHOSEN_PHOTOS = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';

const hasStoragePermissions = () => Number(Platform.Version) < ANDROID_13;

/** Any one of them opens the albums. */
function photoPermissions(): AndroidPermission[] {
  if (hasStoragePermissions()) return [STORAGE[1]];
  // Version 33 asks for one permission, version 34 for two, since its leader may share chosen
  // photos only.
  return Number(Platform.Version) < ANDROID_14 ? [ALL_PHOTOS] : [ALL_PHOTOS, CHOSEN_PHOTOS];
}

async function hasAnyOf(names: readonly AndroidPermission[]) {
  const states = await Promise.all(names.map((name) => PermissionsAndroid.check(name)));
  return states.includes(true);
}

async function requestStorage(): Promise<PermissionAnswer[]> {
  if (!hasStoragePermissions()) return ['granted'];
  const answers: PermissionAnswer[] = [];
  // One at a time, so the answers keep the order of STORAGE: writing, then reading.
  for (const name of STORAGE) answers.push(await PermissionsAndroid.request(name));
  return answers;
}

/**
 * 'granted' wins over 'never_ask_again', and that over 'denied': a list of 'denied' and
 * 'never_ask_again' gives 'never_ask_again'. An empty list gives 'denied'.
 */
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
  storage: async () => !hasStoragePermissions() || hasAnyOf(STORAGE),
  photos: () => hasAnyOf(photoPermissions()),
  notifications: async () => (await Notifications.getPermissionsAsync()).granted,
};

/**
 * For `location` the precise permission alone decides, so a grant of the rough one is not reported
 * as 'granted'.
 */
const requests: Record<Permission, (rationale?: Rationale) => Promise<PermissionAnswer>> = {
  // Android 12 ignores a request for the precise location that comes without the rough one.
  location: async () =>
    (await PermissionsAndroid.requestMultiple([LOCATION, ROUGH_LOCATION]))[LOCATION],
  contacts: () => PermissionsAndroid.request(CONTACTS),
  camera: (rationale) => PermissionsAndroid.request(CAMERA, rationale),
  storage: async () => bestOf(await requestStorage()),
  // With chosen photos only, Android 14 denies ALL_PHOTOS and grants CHOSEN_PHOTOS; the best of
  // the two is 'granted'.
  photos: async () =>
    bestOf(Object.values(await PermissionsAndroid.requestMultiple(photoPermissions()))),
  notifications: async () => notificationAnswer(await Notifications.requestPermissionsAsync()),
};

export const permissions: Permissions = {
  check: (permission) => checks[permission](),
  request: (permission, rationale) => requests[permission](rationale),
  requestStorage,
  // A refusal after which the app may ask again is 'denied' here, and so isn't blocked.
  areNotificationsBlocked: async () =>
    notificationAnswer(await Notifications.getPermissionsAsync()) === 'never_ask_again',
  openSettings: () => Linking.openSettings(),
  openSettingsPage,
};
