import { dayFromToday } from '../../service/neighbourhood/days';
import type { Visits } from './types';

/**
 * A function, so the date is worked out when the screen is opened, not when the module loads.
 */
const params = () => ({ date: dayFromToday(0), tab: 'Current day' });

export const deliveryDayVisits: Visits = {
  DeliveryOrdersList: { params },
  DeliveryReturnsList: { params },
};
