import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { WithdrawalMode } from '@/api/records/wallet';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { type CreateStatus, STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { fetchPCFPSummary, selectPcfpWithdrawStatus } from '@/store/slices/pcfp';
import { resetWithdrawMoney, selectWithdrawStatus } from '@/store/slices/wallet';

import { PaymentStatusModal } from './PaymentStatusModal';

/** The status view of that mode's withdrawal. Both screens can be open: the one on top shows it. */
export function WithdrawalStatus({ from }: { from: WithdrawalMode }) {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const isOnTop = useIsFocused();
  const status = useAppSelector(from === 'pcfp' ? selectPcfpWithdrawStatus : selectWithdrawStatus);

  // A success from before the visit, or from under another screen, has been told already.
  const isDone = status === STATE_STATUS.CREATED;
  const [closed, setClosed] = useState<CreateStatus | undefined>(isDone ? status : undefined);
  const stillClosed = status === closed || (isDone && !isOnTop) ? status : undefined;
  if (stillClosed !== closed) setClosed(stillClosed);

  const reset = () => dispatch(resetWithdrawMoney());

  // The wallet's reset does not reach the plan's status: its view is closed here.
  function close() {
    setClosed(status);
    reset();
  }

  function leave() {
    if (from === 'pcfp') dispatch(fetchPCFPSummary());
    else reset();
    navigate('Home');
  }

  return (
    <PaymentStatusModal
      from={from}
      status={isOnTop && !stillClosed ? status : undefined}
      resetWithdrawMoney={close}
      onRequestClose={leave}
    />
  );
}
