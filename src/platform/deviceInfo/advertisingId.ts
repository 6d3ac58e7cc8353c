import { isLocalBuild } from '../settings';
import { getInstallationId } from '../uuid/installationId';
import type { DeviceInfo } from './types';

/** The real id needs the advertising service's own native code; a local build has a stand-in. */
export const getAdvertisingId: DeviceInfo['getAdvertisingId'] = async () => {
  if (!isLocalBuild) throw new Error('No advertising-id service is set up.');
  return { id: await getInstallationId(), isAdTrackingLimited: false };
};
