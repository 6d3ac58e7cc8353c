/*
 * Gathers the device and install details that attribution events and the install report send. The
 * advertising id and the network address are looked up first, then the install referrer. A
 * referrer that can't be read leaves play_referrer undefined and referer empty, and the rest of
 * the record stands.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { getRefererData } from '@/platform/installReferrer';
import { appVersion } from '@/platform/settings';

import { IDFA } from '../advertisingId';

export async function getAttributionDeviceInfo() {
  // Neither lookup needs the other, so they run side by side. Unlike the referrer's, a failure of
  // getNetwork rejects the whole record.
  const [idfa, { ip }] = await Promise.all([IDFA.getIDFA(), deviceInfo.getNetwork()]);
  const install = await getRefererData().catch(() => undefined);

  return {
    idfa,
    deviceid: deviceInfo.deviceId,
    ip,
    os: deviceInfo.os,
    buildID: deviceInfo.buildId,
    manufacturer: deviceInfo.manufacturer,
    locale: deviceInfo.locale,
    platform: deviceInfo.os,
    brand: deviceInfo.brand,
    os_version: deviceInfo.osVersion,
    // The attribution service expects the manufacturer here, not the model's name.
    model: deviceInfo.manufacturer,
    app_version: appVersion,
    package_referrer: deviceInfo.installerPackageName,
    play_referrer: install?.installReferrer,
    referer: install
      ? {
          referrerClickTimestampSeconds: install.referrerClickTimestampSeconds,
          installBeginTimestampSeconds: install.installBeginTimestampSeconds,
          referrerClickTimestampServerSeconds: install.referrerClickTimestampServerSeconds,
          installBeginTimestampServerSeconds: install.installBeginTimestampServerSeconds,
        }
      : {},
  };
}
