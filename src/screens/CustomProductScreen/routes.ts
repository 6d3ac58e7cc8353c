/*
 * Imports the product screen's module when its route asks for it.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const customProductRoutes: FamilyRoutes = {
  CustomProductDetails: async () => (await import('./CustomProductScreen')).CustomProductScreen,
};
