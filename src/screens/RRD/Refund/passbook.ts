import { subDays } from 'date-fns/subDays';
import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import type { RrdEntry } from '@/api/records/delivery';
import { reportUnlessFromClient } from '@/effects/session';
import { loadWallet } from '@/effects/walletSummary';
import { writeDay } from '@/i18n/dates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectRrdOverview } from '@/store/slices/rrd';
import { setCurrentFilter } from '@/store/slices/wallet';

function lastTenDays() {
  const today = new Date();
  return { fromDate: writeDay(subDays(today, 10)), toDate: writeDay(today) };
}

const LONGEST_WAIT_MS = 5000;

/**
 * Readies the wallet for the passbook, anew with every reload of the work. True once it has ended,
 * or has taken too long to keep the refunds waiting.
 */
export function useWalletPreparation() {
  const dispatch = useDispatch();
  const { isFocused } = useAppNavigation();
  const overview = useAppSelector(selectRrdOverview);
  const [isPrepared, setIsPrepared] = useState(false);

  useEffect(() => {
    let isWanted = true;
    const prepared = loadWallet().catch(reportUnlessFromClient);
    void prepared.then(() => {
      // The passbook may be open by now, on days of the leader's own choice.
      if (isWanted && isFocused()) dispatch(setCurrentFilter('custom', lastTenDays()));
      setIsPrepared(true);
    });
    return () => {
      isWanted = false;
    };
  }, [overview, dispatch, isFocused]);

  useEffect(() => {
    const timer = setTimeout(() => setIsPrepared(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return isPrepared;
}

export function useViewRefund() {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();

  return function viewRefund({ return_req_id, wt_id }: RrdEntry) {
    trackEvent(RRD_EVENTS.VIEW_REFUND_IN_SAVLO, { return_request_id: return_req_id });
    // The leader may have chosen other days on the last visit to the passbook.
    dispatch(setCurrentFilter('custom', lastTenDays()));
    navigate('Passbook', { wt_ids: wt_id ?? undefined });
  };
}
