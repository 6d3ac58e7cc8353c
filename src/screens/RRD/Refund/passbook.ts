import { subDays } from 'date-fns/subDays';
import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import type { RrdEntry } from '@/api/records/delivery';
import { loadWallet, loadWalletSummary } from '@/effects/walletSummary';
import { writeDay } from '@/i18n/dates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectRrdOverview } from '@/store/slices/rrd';
import { setCurrentFilter } from '@/store/slices/wallet';

function lastTenDays() {
  const today = new Date();
  return { fromDate: writeDay(subDays(today, 10)), toDate: writeDay(today) };
}

/** Readies the wallet for the passbook, anew with every reload of the work. True once it has ended. */
export function useWalletPreparation() {
  const dispatch = useDispatch();
  const overview = useAppSelector(selectRrdOverview);
  const [isPrepared, setIsPrepared] = useState(false);

  useEffect(() => {
    let isWanted = true;
    void loadWallet().then(() => {
      if (isWanted) dispatch(setCurrentFilter('custom', lastTenDays()));
      setIsPrepared(true);
    });
    return () => {
      isWanted = false;
    };
  }, [overview, dispatch]);

  return isPrepared;
}

export function useViewRefund() {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();

  return function viewRefund({ return_req_id, wt_id }: RrdEntry) {
    trackEvent(RRD_EVENTS.VIEW_REFUND_IN_SAVLO, { return_request_id: return_req_id });
    // The leader may have chosen other days on the last visit to the passbook.
    dispatch(setCurrentFilter('custom', lastTenDays()));
    void loadWalletSummary(lastTenDays());
    navigate('Passbook', { wt_ids: wt_id ?? undefined });
  };
}
