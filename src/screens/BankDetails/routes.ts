import type { FamilyRoutes } from '@/routes/familyRoutes';

export const bankDetailsRoutes: FamilyRoutes = {
  BankDetails: async () => (await import('./BankDetails')).BankDetails,
  BankDetailsForm: async () => (await import('./BankDetailsForm')).BankDetailsForm,
};
