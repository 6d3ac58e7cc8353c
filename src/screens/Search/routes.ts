/*
 * Maps route names to loaders that import a screen's module only when called; the two request
 * lists share one module.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const searchRoutes: FamilyRoutes = {
  Search: async () => (await import('./Search')).Search,
  AddProductRequest: async () => (await import('./requests/AddProductRequest')).AddProductRequest,
  ProductRequests: async () => (await import('./requests/ProductRequests')).ProductRequests,
  ProfileProductRequests: async () =>
    (await import('./requests/ProductRequests')).ProfileProductRequests,
};
