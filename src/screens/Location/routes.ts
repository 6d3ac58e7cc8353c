import type { FamilyRoutes } from '@/routes/familyRoutes';

export const locationRoutes: FamilyRoutes = {
  LocationViaAddress: async () => (await import('./LocationViaAddress')).LocationViaAddress,
};
