import NetInfo from '@react-native-community/netinfo';
import { getAndroidId } from 'expo-application';
import * as Device from 'expo-device';
import { getApplicationIconAsync } from 'expo-intent-launcher';

import { APP_PACKAGES } from '../sharing/packages';
import { getAdvertisingId } from './advertisingId';
import { UNKNOWN, type DeviceInfo } from './types';

const DEVICE_TYPES: Record<number, DeviceInfo['deviceType']> = {
  [Device.DeviceType.PHONE]: 'Handset',
  [Device.DeviceType.TABLET]: 'Tablet',
  [Device.DeviceType.DESKTOP]: 'Desktop',
};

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
  async getNetwork() {
    const { details } = await NetInfo.fetch();
    const { ipAddress, carrier } = (details ?? {}) as { ipAddress?: string; carrier?: string };
    return { ip: ipAddress ?? UNKNOWN, carrier: carrier ?? UNKNOWN };
  },
  getAdvertisingId,
  isPlayStoreInstalled: () =>
    getApplicationIconAsync(APP_PACKAGES.playStore).then(
      () => true,
      () => false,
    ),
};
