import type { FamilyRoutes } from '@/routes/familyRoutes';

export const dynamicPageRoutes: FamilyRoutes = {
  DailyGreetings: async () => (await import('./DailyGreetings')).DailyGreetings,
  DynamicCMSListing: async () => (await import('./DynamicCMSListing')).DynamicCMSListing,
};
