import type { Visits } from './types';

export const walletVisits: Visits = {
  WalletDynamicScreen: { givesWayTo: 'SavloMoney' },
};
