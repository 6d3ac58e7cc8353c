import type { FamilyRoutes } from '@/routes/familyRoutes';

export const kitRoutes: FamilyRoutes = {
  Kit: async () => (await import('./Kit')).Kit,
};
