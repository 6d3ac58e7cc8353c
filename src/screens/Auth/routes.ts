/*
 * Maps the route names of the sign-in steps to their screens, importing each module when its
 * loader is called, so that a step costs nothing before it is needed.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const authRoutes: FamilyRoutes = {
  EnterPhone: async () => (await import('./EnterPhone')).EnterPhone,
  EnterOTP: async () => (await import('./EnterOTP/EnterOTP')).EnterOTP,
  TwoFactorAuth: async () => (await import('./TwoFactorAuth/TwoFactorAuth')).TwoFactorAuth,
  EnterName: async () => (await import('./EnterName/EnterName')).EnterName,
  PrivilegeScreen: async () => (await import('./Privilege/PrivilegeScreen')).PrivilegeScreen,
  Walkthrough: async () => (await import('./WalkThrough/WalkThrough')).WalkThrough,
};
