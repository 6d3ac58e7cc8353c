/*
 * Maps the route name to a loader that imports the screen's module only when called.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const selfDeactivationRoutes: FamilyRoutes = {
  SelfDeactivation: async () => (await import('./SelfDeactivation')).SelfDeactivation,
};
