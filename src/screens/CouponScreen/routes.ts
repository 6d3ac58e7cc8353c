/*
 * Imports the coupon screen's module when its route asks for it.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const couponRoutes: FamilyRoutes = {
  CouponScreen: async () => (await import('./CouponScreen')).CouponScreen,
};
