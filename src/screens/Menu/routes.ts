/*
 * Maps the drawer's route to a loader that imports its component on demand.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const menuRoutes: FamilyRoutes = {
  WalletDrawer: async () => (await import('./WalletDrawer')).WalletDrawer,
};
