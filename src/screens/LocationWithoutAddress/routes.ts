/*
 * Ties the route name to a loader that imports the screen on demand.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const locationWithoutAddressRoutes: FamilyRoutes = {
  Location: async () => (await import('./LocationWithoutAddress')).LocationWithoutAddress,
};
