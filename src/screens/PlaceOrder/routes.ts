import type { FamilyRoutes } from '@/routes/familyRoutes';

export const placeOrderRoutes: FamilyRoutes = {
  ConfirmOrder: async () => (await import('./ConfirmOrder')).ConfirmOrder,
};
