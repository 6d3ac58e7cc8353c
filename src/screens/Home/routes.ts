import type { FamilyRoutes } from '@/routes/familyRoutes';

export const homeRoutes: FamilyRoutes = {
  Home: async () => (await import('./Home')).Home,
};
