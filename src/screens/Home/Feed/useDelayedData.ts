import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { HOMEPAGE_LOADED, ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import type { DelayedData } from '@/api/records/boot';
import { STATE_STATUS } from '@/store/actionTypes';
import type { RootState } from '@/store/rootReducer';
import { fetchDelayedData, selectDelayedData } from '@/store/slices/delayedDataReducer';

import { useInAppReview } from './useInAppReview';

const { FETCHING, FETCHED } = STATE_STATUS;

/** Asks for the data that can wait, and acts on it. Gives nothing until a fresh reply is here. */
export function useDelayedData() {
  const store = useStore<RootState>();
  const [arrived, setArrived] = useState<DelayedData>();
  const askForReview = useInAppReview();

  const receive = useEffectEvent((data: DelayedData) => {
    setArrived(data);
    trackEvent(HOMEPAGE_LOADED);
    if (data.checkOrderRating) trackEvent(ORDER_FLOW_EVENTS.DELIVERY_RATING_STARTED, {});
    if (data.inAppRating?.show_app_rating_modal) askForReview();
  });

  useEffect(() => {
    store.dispatch(fetchDelayedData());
    let lastStatus = selectDelayedData(store.getState()).status;
    return store.subscribe(() => {
      const data = selectDelayedData(store.getState());
      const hasArrived = lastStatus === FETCHING && data.status === FETCHED;
      lastStatus = data.status;
      if (hasArrived) receive(data);
    });
  }, [store]);

  return arrived;
}
