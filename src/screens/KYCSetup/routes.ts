/*
 * Imports the KYC screen's module only when the route's loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const kycRoutes: FamilyRoutes = {
  KYCSetup: async () => (await import('./KYCSetup')).KYCSetup,
};
