import { WHOLE_SHOP_LIST } from '../../service/pages/catalogue';
import type { Visits } from './types';

export const homeVisits: Visits = {
  Home: { isFirstScreen: true },
  DynamicCMSListing: { params: { entityId: WHOLE_SHOP_LIST } },
};
