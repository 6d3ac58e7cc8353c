import type { FamilyRoutes } from '@/routes/familyRoutes';

export const addBankDetailsRoutes: FamilyRoutes = {
  AddBankDetails: async () => (await import('./AddBankDetails')).AddBankDetails,
};
