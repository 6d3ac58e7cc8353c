/*
 * Maps the route name to a dynamic import, so the screen's module is loaded only when asked for.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const inviteFriendsRoutes: FamilyRoutes = {
  InviteFriends: async () => (await import('./InviteFriends')).InviteFriends,
};
