import type { FamilyRoutes } from '@/routes/familyRoutes';

export const walletRoutes: FamilyRoutes = {
  'Sav lo': async () => (await import('./Landing/Landing')).Landing,
  SavloMoney: async () => (await import('./SavloMoney/SavloMoney')).SavloMoney,
  Passbook: async () => (await import('./lists/Passbook')).Passbook,
  WalletDynamicScreen: async () =>
    (await import('./lists/WalletDynamicScreen')).WalletDynamicScreen,
};
