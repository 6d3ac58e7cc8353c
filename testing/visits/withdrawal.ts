/*
 * Opens the withdrawal screens on the leader's first fund account, fetched afresh for each visit;
 * with no accounts, `item` is undefined.
 */
import type { Scene, Visits } from './types';

const firstAccount = async ({ get }: Scene) =>
  (await get<object[]>('/leader/wallet/fund-accounts'))[0];

export const withdrawalVisits: Visits = {
  WithdrawFromAcc: { params: async (scene) => ({ item: await firstAccount(scene) }) },
  VerifyAccount: {
    holdsBackKey: true,
    params: async (scene) => ({ type: 'delete', item: await firstAccount(scene) }),
  },
};
