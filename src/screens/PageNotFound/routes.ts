/*
 * Maps the not-found route to a loader of the screen among the shared components.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const pageNotFoundRoutes: FamilyRoutes = {
  PageNotFound: async () => (await import('@/components/pageNotFound/PageNotFound')).PageNotFound,
};
