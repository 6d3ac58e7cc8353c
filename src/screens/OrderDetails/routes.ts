import type { FamilyRoutes } from '@/routes/familyRoutes';

export const orderDetailsRoutes: FamilyRoutes = {
  OrderDetails: async () => (await import('./OrderDetails')).OrderDetails,
};
