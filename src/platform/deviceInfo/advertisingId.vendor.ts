import { getAdvertisingId as askForId } from 'expo-tracking-transparency';

import type { DeviceInfo } from './types';

async function lookUp() {
  // The system answers with no id for somebody who has limited tracking.
  const id = askForId() ?? undefined;
  return { id, isAdTrackingLimited: !id };
}

let answer: ReturnType<typeof lookUp> | undefined;

/** Asked once, whatever comes of it: the call blocks the script until the system has answered. */
export const getAdvertisingId: DeviceInfo['getAdvertisingId'] = () => (answer ??= lookUp());
