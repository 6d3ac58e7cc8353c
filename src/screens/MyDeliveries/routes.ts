/*
 * Maps route names to loaders. Each screen's module is imported when its loader is called, not
 * when this map is read.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const myDeliveriesRoutes: FamilyRoutes = {
  MyDeliveries: async () => (await import('./MyDeliveries')).MyDeliveries,
  DeliveryOrdersList: async () =>
    (await import('./DayLists/DeliveryOrdersList')).DeliveryOrdersList,
  DeliveryReturnsList: async () =>
    (await import('./DayLists/DeliveryReturnsList')).DeliveryReturnsList,
};
