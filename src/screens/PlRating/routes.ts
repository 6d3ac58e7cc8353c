/*
 * Maps the route of the rating tips to a loader that imports the screen.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const plRatingRoutes: FamilyRoutes = {
  PlRating: async () => (await import('./PlRating')).PlRating,
};
