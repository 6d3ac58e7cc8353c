/*
 * Looks up the device's advertising id and reports through fanOut when it is limited, absent or
 * unreadable, while the caller still gets a string.
 */
import { deviceInfo } from '@/platform/deviceInfo';

import { configEvents } from './eventGroups';
// Not `trackEvent`, which needs this lookup itself to attribute an order.
import { fanOut } from './fanOut';

const NO_ID = '00000000-0000-0000-0000-000000000000';

export const IDFA = {
  /** Never fails. */
  async getIDFA(): Promise<string> {
    try {
      const { id, isAdTrackingLimited } = await deviceInfo.getAdvertisingId();
      if (isAdTrackingLimited || !id) {
        fanOut(configEvents.AD_TRACKING_LIMITED, { isAdTrackingLimited, id });
      }
      // A limited device gives the zero id even if the lookup returned another.
      return isAdTrackingLimited ? NO_ID : (id ?? '');
    } catch (error) {
      fanOut(configEvents.IDFA_NOT_FOUND, { error });
      return NO_ID;
    }
  },
};
