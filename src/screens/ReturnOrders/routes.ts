/*
 * Maps the return routes to their screens, importing each screen's module only when its loader is
 * called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const returnRoutes: FamilyRoutes = {
  SelectProduct: async () => (await import('./SelectProduct/SelectProduct')).SelectProduct,
  OrderSupport: async () => (await import('./OrderSupport')).OrderSupport,
  ReturnCompleteOrder: async () =>
    (await import('./WholeOrder/ReturnCompleteOrder')).ReturnCompleteOrder,
};
