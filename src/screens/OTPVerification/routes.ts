/*
 * Imports the screen's module when its route's loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const otpVerificationRoutes: FamilyRoutes = {
  OTPVerification: async () => (await import('./OTPVerification')).OTPVerification,
};
