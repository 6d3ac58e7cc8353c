import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { WithdrawalMode } from '@/api/records/wallet';
import { takeInNewAccount, useAccountCreation } from '@/components/payout/accountCreation';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { fetchPCFPSummary, selectPcfp, selectPcfpBalance } from '@/store/slices/pcfp';
import {
  fetchFundAccounts,
  selectFundAccounts,
  selectFundAccountStatus,
} from '@/store/slices/wallet';
import { store } from '@/store/store';

/** What both withdrawal screens load on opening, unless the store has it: the accounts, the plan's fund. */
export function usePayoutAccounts(mode: WithdrawalMode) {
  const dispatch = useDispatch();
  const isOnTop = useIsFocused();
  const accounts = useAppSelector(selectFundAccounts);
  const status = useAppSelector(selectFundAccountStatus);

  useEffect(() => {
    const isLoaded = selectFundAccountStatus(store.getState()) === STATE_STATUS.FETCHED;
    if (!isLoaded) dispatch(fetchFundAccounts());
  }, [dispatch]);

  useEffect(() => {
    const state = store.getState();
    // When a load fails, the last figure stays: it can be from before a withdrawal.
    const isCurrent = selectPcfpBalance(state) != null && !selectPcfp(state).error;
    if (mode === 'pcfp' && !isCurrent) dispatch(fetchPCFPSummary());
  }, [dispatch, mode]);

  // An account can be added after its form was left.
  useAccountCreation({ onCreated: () => isOnTop && takeInNewAccount() });

  return {
    accounts,
    isLoaded: status === STATE_STATUS.FETCHED,
    isLoading: isOnTop && status === STATE_STATUS.FETCHING,
    hasFailed: status === STATE_STATUS.FETCH_FAILED,
    reload: () => dispatch(fetchFundAccounts()),
  };
}
