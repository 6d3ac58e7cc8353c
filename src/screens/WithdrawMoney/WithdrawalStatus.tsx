import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { WithdrawalMode } from '@/api/records/wallet';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { STATE_STATUS } from '@/store/actionTypes';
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
  const [wasTold, setWasTold] = useState(isDone);
  const isTold = isDone && (wasTold || !isOnTop);
  if (isTold !== wasTold) setWasTold(isTold);

  const reset = () => dispatch(resetWithdrawMoney());

  function leave() {
    if (from === 'pcfp') dispatch(fetchPCFPSummary());
    else reset();
    navigate('Home');
  }

  return (
    <PaymentStatusModal
      from={from}
      status={isOnTop && !isTold ? status : undefined}
      resetWithdrawMoney={reset}
      onRequestClose={leave}
    />
  );
}
