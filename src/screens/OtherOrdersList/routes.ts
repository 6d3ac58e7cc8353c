import type { FamilyRoutes } from '@/routes/familyRoutes';

export const otherOrdersRoutes: FamilyRoutes = {
  OtherOrdersList: async () => (await import('./OtherOrdersList')).OtherOrdersList,
};
