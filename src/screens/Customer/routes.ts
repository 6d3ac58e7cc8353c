/*
 * Maps route names to their screens, each imported only when its loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const customerChoiceRoutes: FamilyRoutes = {
  Customer: async () => (await import('./Customer')).Customer,
  AddCustomer: async () => (await import('./AddCustomer/AddCustomer')).AddCustomer,
};
