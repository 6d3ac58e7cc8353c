import type { FamilyRoutes } from '@/routes/familyRoutes';

export const tlAddressRoutes: FamilyRoutes = {
  TLAddress: async () => (await import('./TLAddress')).TLAddress,
};
