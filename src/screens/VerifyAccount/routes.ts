import type { FamilyRoutes } from '@/routes/familyRoutes';

export const verifyAccountRoutes: FamilyRoutes = {
  VerifyAccount: async () => (await import('./VerifyAccount')).VerifyAccount,
};
