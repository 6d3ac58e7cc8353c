import { IDFA } from '@/analytics/advertisingId';
import type { LoginRequest } from '@/api/signIn';
import { deviceInfo } from '@/platform/deviceInfo';
import { UNKNOWN } from '@/platform/deviceInfo/types';
import { androidAppStore, appVersionCode, enableDeviceVerification } from '@/platform/settings';
import { getInstallationId } from '@/platform/uuid/installationId';

const PATIENCE_MS = 2000;

/** What the device can't tell, or not soon, must not hold up the sign-in. */
function ifTold<Value>(ask: () => Promise<Value>) {
  return new Promise<Value | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), PATIENCE_MS);
    void ask()
      .then(resolve, () => resolve(undefined))
      .finally(() => clearTimeout(timer));
  });
}

const known = (text?: string) => (text && text !== UNKNOWN ? text : '');

const describeDevice = (network?: { ip: string; carrier: string }) => ({
  device_fingerprint: known(deviceInfo.fingerprint),
  device_type: known(deviceInfo.deviceType),
  carrier: known(network?.carrier),
  device: known(deviceInfo.deviceName),
  os: deviceInfo.os,
  ip: known(network?.ip),
  ver: String(appVersionCode),
  os_version: known(deviceInfo.osVersion),
  brand: known(deviceInfo.brand),
  model: known(deviceInfo.deviceId),
});

type Attempt = { phoneNumber: string; otp: string; referrer: object; linkData?: object };

/** The code, with a description of the device and of how the app came to it. */
export async function buildLoginRequest(attempt: Attempt): Promise<LoginRequest> {
  const { phoneNumber, otp, referrer, linkData } = attempt;
  const [network, uniqueId, idfa] = await Promise.all([
    ifTold(deviceInfo.getNetwork),
    ifTold(deviceInfo.getUniqueId),
    ifTold(IDFA.getIDFA),
  ]);

  return {
    phone_number: phoneNumber,
    device_info: JSON.stringify(describeDevice(network)),
    uniqueDeviceId: known(uniqueId) || (await getInstallationId()),
    idfa: idfa ?? null,
    tracking_info: JSON.stringify({ referrer, ...linkData, app_store: androidAppStore }),
    user_type: 'NON_TC_USER',
    enable_device_verification: enableDeviceVerification,
    otp,
  };
}
