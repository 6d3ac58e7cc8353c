/*
 * Ties two route names to their screens, importing each screen's module when its loader is called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const yourStoreRoutes: FamilyRoutes = {
  Customers: async () => (await import('./CustomerList')).CustomerList,
  CustomerSegmentList: async () => (await import('./CustomerSegmentList')).CustomerSegmentList,
};
