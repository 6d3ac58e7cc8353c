/*
 * Maps two profile routes to loaders that import each screen when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const profileRoutes: FamilyRoutes = {
  EditBasicInfo: async () => (await import('./BasicInfo/BasicInfo')).BasicInfo,
  EditProfile: async () => (await import('./EditProfile/EditProfile')).EditProfile,
};
