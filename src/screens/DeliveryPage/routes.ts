import type { FamilyRoutes } from '@/routes/familyRoutes';

export const deliveryPageRoutes: FamilyRoutes = {
  DeliveryPage: async () => (await import('./DeliveryPage')).DeliveryPage,
};
