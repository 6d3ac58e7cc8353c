/*
 * Maps each training route to a function that imports its screen when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const trainingRoutes: FamilyRoutes = {
  LeaderTraining: async () => (await import('./LeaderTraining')).LeaderTraining,
  TrainingVideoListing: async () => (await import('./TrainingVideoListing')).TrainingVideoListing,
};
