/*
 * Maps the questionnaire's route to a loader that imports the screen when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const plProfileRoutes: FamilyRoutes = {
  PlProfile: async () => (await import('./PlProfile')).PlProfile,
};
