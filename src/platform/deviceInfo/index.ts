/*
 * Describes an Android device with the help of Expo's modules and NetInfo. The fixed facts are
 * read once, when the module loads, with "unknown" for what the device doesn't tell. Ids, network
 * and store are asked for only when a caller wants them.
 */
import NetInfo from '@react-native-community/netinfo';
import { getAndroidId } from 'expo-application';
import * as Device from 'expo-device';
import { getApplicationIconAsync } from 'expo-intent-launcher';

import { APP_PACKAGES } from '../sharing/packages';
import { getAdvertisingId } from './advertisingId';
import { type DeviceInfo, UNKNOWN } from './types';

/**
 * A type without an entry, such as a television, comes out as "unknown".
 */
const DEVICE_TYPES: Record<number, DeviceInfo['deviceType']> = {
  [Device.DeviceType.PHONE]: 'Handset',
  [Device.DeviceType.TABLET]: 'Tablet',
  [Device.DeviceType.DESKTOP]: 'Desktop',
};

/**
 * Without a connection the details are null; the empty record lets callers read its fields all the
 * same.
 */
async function networkDetails(kind?: string) {
  const { details } = await NetInfo.fetch(kind);
  return (details ?? {}) as { ipAddress?: string; carrier?: string };
}

export const deviceInfo: DeviceInfo = {
  os: 'android',
  osVersion: Device.osVersion ?? UNKNOWN,
  brand: Device.brand ?? UNKNOWN,
  manufacturer: Device.manufacturer ?? UNKNOWN,
  deviceId: Device.designName ?? UNKNOWN,
  deviceType: DEVICE_TYPES[Device.deviceType ?? Device.DeviceType.UNKNOWN] ?? UNKNOWN,
  deviceName: Device.deviceName ?? UNKNOWN,
  buildId: Device.osInternalBuildId ?? UNKNOWN,
  fingerprint: Device.osBuildFingerprint ?? UNKNOWN,
  locale: Intl.DateTimeFormat().resolvedOptions().locale,
  installerPackageName: UNKNOWN,
  isEmulator: !Device.isDevice,
  getUniqueId: async () => getAndroidId(),
  // If the first answer holds an address, the cable isn't asked about. The carrier comes from the
  // first answer alone.
  async getNetwork() {
    const { ipAddress, carrier } = await networkDetails();
    // Mobile data comes without its address. Asked for a cable, the library names any that is up.
    const ip = ipAddress ?? (await networkDetails('ethernet')).ipAddress;
    return { ip: ip ?? UNKNOWN, carrier: carrier ?? UNKNOWN };
  },
  getAdvertisingId,
  // The icon can't be loaded for a package that isn't installed, so a failure counts as "no".
  isPlayStoreInstalled: () =>
    getApplicationIconAsync(APP_PACKAGES.playStore).then(
      () => true,
      () => false,
    ),
};
