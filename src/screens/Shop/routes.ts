/*
 * Maps two routes to loaders that import each screen when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const shopRoutes: FamilyRoutes = {
  Shop: async () => (await import('./ShopTabScreen')).ShopTabScreen,
  TodaysCustomers: async () => (await import('./TodaysCustomers/TodaysCustomers')).TodaysCustomers,
};
