/*
 * Asks the service for the leader's journey and hands its `nextLevelToShow` to the details screen.
 */
import type { LglData } from '../../src/api/records/ladder';
import type { Visits } from './types';

export const ladderVisits: Visits = {
  LeaderLadderDetails: {
    params: async ({ get }) => ({
      data: (await get<LglData>('/leader/lgl/my-journey')).nextLevelToShow,
    }),
  },
};
