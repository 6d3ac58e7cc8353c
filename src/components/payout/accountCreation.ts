import { useEffect, useEffectEvent } from 'react';

import type { AccountRefusal } from '@/api/wallet';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import {
  fetchFundAccounts,
  resetFundAccountBank,
  selectAccountCreationStatus,
  selectWallet,
} from '@/store/slices/wallet';
import { store } from '@/store/store';

type Watch = { onCreated?: () => void; onFailed?: (refusal?: AccountRefusal | null) => void };

/** For a press: what was drawn can be a moment behind. */
export const isCreatingAccount = () =>
  selectAccountCreationStatus(store.getState()) === STATE_STATUS.CREATING;

export function takeInNewAccount() {
  store.dispatch(fetchFundAccounts());
  store.dispatch(resetFundAccountBank());
}

/** Hears how a creation ended: at the first showing, when that can be an old one, and on a new status. */
export function useAccountCreation({ onCreated, onFailed }: Watch) {
  const status = useAppSelector(selectAccountCreationStatus);
  const refusal = useAppSelector((state) => selectWallet(state).createFundAccountError);

  const hear = useEffectEvent(() => {
    if (status === STATE_STATUS.CREATED) onCreated?.();
    if (status === STATE_STATUS.CREATE_FAILED) onFailed?.(refusal);
  });
  useEffect(() => hear(), [status]);

  return { isCreating: status === STATE_STATUS.CREATING };
}
