/*
 * Maps each ladder route to a function that imports its screen only when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const ladderRoutes: FamilyRoutes = {
  LeaderGrowthLadder: async () => (await import('./LeaderGrowthLadder')).LeaderGrowthLadder,
  LeaderLadderDetails: async () =>
    (await import('./details/LeaderLadderDetails')).LeaderLadderDetails,
};
