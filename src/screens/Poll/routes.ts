import type { FamilyRoutes } from '@/routes/familyRoutes';

export const pollRoutes: FamilyRoutes = {
  PollForm: async () => (await import('./PollForm')).PollForm,
};
