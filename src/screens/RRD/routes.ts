/*
 * Names the marking screens for the navigator and imports each one only when its loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const markingRoutes: FamilyRoutes = {
  DeliveryReturn: async () => (await import('./DeliveryReturn/DeliveryReturn')).DeliveryReturn,
  Refund: async () => (await import('./Refund/Refund')).Refund,
};
