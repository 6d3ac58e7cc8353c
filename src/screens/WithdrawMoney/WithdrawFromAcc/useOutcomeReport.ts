import { useEffect, useRef } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SAVLO_EVENTS } from '@/analytics/eventGroups';
import type { WithdrawalMode } from '@/api/records/wallet';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectPcfp } from '@/store/slices/pcfp';
import { selectWithdrawStatus } from '@/store/slices/wallet';

/** Gives the function to call on sending: the status that follows is then reported, once. */
export function useOutcomeReport(mode: WithdrawalMode, method: 'bank' | 'upi') {
  const isDue = useRef(false);
  const status = useAppSelector((state) =>
    mode === 'pcfp' ? selectPcfp(state).withdrawStatus : selectWithdrawStatus(state),
  );

  useEffect(() => {
    // The plan has no status when a summary came in meanwhile: the outcome is still to come.
    if (!isDue.current || !status || status === STATE_STATUS.CREATING) return;
    isDue.current = false;
    const isPaid = status === STATE_STATUS.CREATED;
    trackEvent(isPaid ? SAVLO_EVENTS.TRANSACTION_SUCCESSFUL : SAVLO_EVENTS.TRANSACTION_FAILED, {
      method,
    });
  }, [status, method]);

  return function reportOutcome() {
    isDue.current = true;
  };
}
