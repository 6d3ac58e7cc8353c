/*
 * Describes the browser as a device, largely from its user agent, with "unknown" for what it
 * doesn't tell.
 */
import { isLocalBuild } from '../settings';
import { getInstallationId } from '../uuid/installationId';
import { getAdvertisingId } from './advertisingId';
import { type DeviceInfo, UNKNOWN } from './types';

const { userAgent, vendor, language } = navigator;
/**
 * "Android 14; Pixel 8)" gives "14" and "Pixel 8". Without a match, as on a desktop, exec returns
 * null and both become "unknown".
 */
const [, osVersion = UNKNOWN, model = UNKNOWN] = /Android ([\d.]+); ([^;)]+)/.exec(userAgent) ?? [];

export const deviceInfo: DeviceInfo = {
  os: 'web',
  osVersion,
  brand: vendor || UNKNOWN,
  manufacturer: vendor || UNKNOWN,
  deviceId: model,
  deviceType: userAgent.includes('Mobi') ? 'Handset' : 'Desktop',
  deviceName: model,
  buildId: UNKNOWN,
  fingerprint: userAgent,
  locale: language,
  installerPackageName: UNKNOWN,
  isEmulator: false,
  getUniqueId: getInstallationId,
  getNetwork: async () => ({ ip: UNKNOWN, carrier: UNKNOWN }),
  getAdvertisingId,
  // The phone page stands for the store, too.
  isPlayStoreInstalled: async () => isLocalBuild,
};
