import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LOCATION_EVENTS } from '@/analytics/eventGroups';
import { getUserDetails } from '@/api/account';
import { saveDeviceLocation } from '@/api/location';
import type { LeaderUser } from '@/api/records/leader';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { deviceLocation } from '@/platform/location';
import type { Coordinates } from '@/platform/location/types';
import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';

import { readPoint } from '../address/coordinates';

/** Asks unless it is granted already, and reports the answer. Nothing when the system fails. */
export async function askForLocationPermission(): Promise<PermissionAnswer | undefined> {
  try {
    if (await permissions.check('location')) return 'granted';
    const answer = await permissions.request('location');
    const { PERMISSION_GRANTED, PERMISSION_DENIED } = LOCATION_EVENTS;
    trackEvent(answer === 'granted' ? PERMISSION_GRANTED : PERMISSION_DENIED);
    return answer;
  } catch {
    return undefined;
  }
}

/** Where the device is; nothing when it can't tell. */
export const findPosition = () =>
  deviceLocation.getCurrentPosition().then(
    ({ latitude, longitude }) => readPoint(latitude, longitude),
    () => undefined,
  );

/** Nothing else closes the alert: a phone that never finds itself needs `search` as a way out. */
export function askToTryAgain(tryAgain: () => void, search?: () => void) {
  const buttons = [{ text: t('location/ok'), onPress: tryAgain }];
  if (search)
    buttons.unshift({ text: t('screens/Location/index/searchLocation'), onPress: search });
  showAlert('', t('location/tryAgain'), buttons, { cancelable: false });
}

/**
 * Saves the leader's point and reads the record again, which then says whether it is served.
 * Nothing when either call fails: the leader has been told.
 */
export async function saveLocation(point: Coordinates): Promise<LeaderUser | undefined> {
  if (!(await ifAccepted(saveDeviceLocation(point)))) return undefined;
  trackEvent(LOCATION_EVENTS.SUBMITTED, point);
  return (await ifAccepted(getUserDetails()))?.body || undefined;
}
