import type { FamilyRoutes } from '@/routes/familyRoutes';

export const ordersListRoutes: FamilyRoutes = {
  OrdersList: async () => (await import('./OrdersList')).OrdersList,
};
