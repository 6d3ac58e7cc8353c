/*
 * Imports the screen's module when the route's loader is called, not at start.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const shopPerformanceRoutes: FamilyRoutes = {
  ShopPerformance: async () => (await import('./ShopPerformance')).ShopPerformance,
};
