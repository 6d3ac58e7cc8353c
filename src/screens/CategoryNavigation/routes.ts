import type { FamilyRoutes } from '@/routes/familyRoutes';

const load = async () => (await import('./CategoryNavigation')).CategoryNavigation;

export const categoryRoutes: FamilyRoutes = {
  CategoryNavigationScreen: load,
  CategoryNavigation: load,
};
