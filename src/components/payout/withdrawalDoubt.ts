import type { Amount } from '@/api/records/money';
import type { WithdrawalMode } from '@/api/records/wallet';
import { getData, setData } from '@/platform/storage';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

const KEY = 'balancesBeforeDoubt';

/** By leader and mode. Null where the balance was not known. */
type Balances = Record<string, Amount | null | undefined>;

const readBalances = async () => (await getData<Balances>(KEY)) ?? {};

const ownKey = (mode: WithdrawalMode) => `${selectLeaderId(store.getState())}/${mode}`;

/** The balance from before a withdrawal whose end nobody has heard: the app, too, may have ended first. */
export const balanceBeforeDoubt = async (mode: WithdrawalMode) =>
  (await readBalances())[ownKey(mode)];

export const startDoubt = async (mode: WithdrawalMode, balance: Amount | null = null) =>
  setData(KEY, { ...(await readBalances()), [ownKey(mode)]: balance });

export const endDoubt = async (mode: WithdrawalMode) =>
  setData(KEY, { ...(await readBalances()), [ownKey(mode)]: undefined });
