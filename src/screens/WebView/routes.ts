/*
 * Maps the route to a loader that imports the screen when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const webViewRoutes: FamilyRoutes = {
  WebView: async () => (await import('./WebView')).WebView,
};
