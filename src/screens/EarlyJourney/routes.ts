/*
 * Maps each screen's name to a loader that imports its module when called, so a screen's script
 * isn't needed before it is opened.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const earlyJourneyRoutes: FamilyRoutes = {
  FullPageVideoModal: async () => (await import('./Welcome/FullPageVideoModal')).FullPageVideoModal,
  OnBoardingQuestionaire: async () =>
    (await import('./Quiz/OnBoardingQuestionaire')).OnBoardingQuestionaire,
  EnterShopName: async () => (await import('./ShopName/EnterShopName')).EnterShopName,
  EnterAddress: async () => (await import('./Address/EnterAddress')).EnterAddress,
};
