import type { FamilyRoutes } from '@/routes/familyRoutes';

export const dynamicPageRoutes: FamilyRoutes = {
  DynamicCMSListing: async () => (await import('./DynamicCMSListing')).DynamicCMSListing,
};
