/*
 * Maps route names to loaders; each imports its screen's module only when called and resolves to
 * the component itself.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const referEarnRoutes: FamilyRoutes = {
  ReferEarnScreen: async () => (await import('./page/ReferEarnScreen')).ReferEarnScreen,
  ReferEarnStepsScreen: async () => (await import('./ReferEarnStepsScreen')).ReferEarnStepsScreen,
  ReferQRScreen: async () => (await import('./ReferQRScreen')).ReferQRScreen,
  ReferralList: async () => (await import('./ReferralList')).ReferralList,
};
