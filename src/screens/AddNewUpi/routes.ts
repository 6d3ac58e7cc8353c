import type { FamilyRoutes } from '@/routes/familyRoutes';

export const addNewUpiRoutes: FamilyRoutes = {
  AddNewUpi: async () => (await import('./AddNewUpi')).AddNewUpi,
};
