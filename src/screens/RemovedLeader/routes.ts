/*
 * Ties two route names to loaders that import their screens when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const removedLeaderRoutes: FamilyRoutes = {
  Reject: async () => (await import('./Reject')).Reject,
  RaiseTicket: async () => (await import('./RaiseTicket')).RaiseTicket,
};
