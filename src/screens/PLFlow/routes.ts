import type { FamilyRoutes } from '@/routes/familyRoutes';

export const plFlowRoutes: FamilyRoutes = {
  PLFlow: async () => (await import('./PLFlow')).PLFlow,
};
