/*
 * Registers the rating screen, imported only when its loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const rateOrderRoutes: FamilyRoutes = {
  RateOrder: async () => (await import('./RateOrder')).RateOrder,
};
