import type { FamilyRoutes } from '@/routes/familyRoutes';

export const placeOrderSuccessRoutes: FamilyRoutes = {
  PlaceOrderSuccess: async () => (await import('./PlaceOrderSuccess')).PlaceOrderSuccess,
};
