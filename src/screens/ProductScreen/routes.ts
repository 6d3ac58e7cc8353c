/*
 * Registers the product screen, whose module is imported only when asked for.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const productRoutes: FamilyRoutes = {
  ProductDetails: async () => (await import('./ProductScreen')).ProductScreen,
};
