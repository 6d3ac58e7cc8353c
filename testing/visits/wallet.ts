import type { Visits } from './types';

/**
 * There are no params here: the screen is reached by a press on `SavloMoney`, on a control whose
 * name starts with either label and a colon.
 */
export const walletVisits: Visits = {
  WalletDynamicScreen: {
    chosenOn: { route: 'SavloMoney', control: /^(Order commission|ऑर्डर कमीशन): / },
  },
};
