import { useIsFocused } from '@react-navigation/native';

import type { WithdrawalMode } from '@/api/records/wallet';
import { loadWallet } from '@/effects/walletSummary';
import { useAppNavigation } from '@/routes/useAppNavigation';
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

  function resetWallet() {
    dispatch(resetWithdrawMoney());
    void loadWallet();
  }

  function leave() {
    if (from === 'pcfp') dispatch(fetchPCFPSummary());
    else resetWallet();
    navigate('Home');
  }

  return (
    <PaymentStatusModal
      from={from}
      status={isOnTop ? status : undefined}
      resetWithdrawMoney={resetWallet}
      onRequestClose={leave}
    />
  );
}
