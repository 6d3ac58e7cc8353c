import type { FamilyRoutes } from '@/routes/familyRoutes';

export const brownLogisticsRoutes: FamilyRoutes = {
  BrownLogistics: async () => (await import('./BrownLogistics')).BrownLogistics,
};
