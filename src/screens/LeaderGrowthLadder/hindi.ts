/** The same in both languages. */
export const LeaderGrowthLadderTexts = {
  until: 'तक',
};
