import type { FamilyRoutes } from '@/routes/familyRoutes';

export const customerProfileRoutes: FamilyRoutes = {
  CustomerProfile: async () => (await import('./CustomerProfile')).CustomerProfile,
  UsersOrderList: async () => (await import('./UsersOrderList')).UsersOrderList,
};
