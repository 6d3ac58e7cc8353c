/*
 * Holds the data and actions behind one order's timeline and the context that passes them down.
 * The hook loads the states, keeps the open question and wraps each request with its follow-up:
 * events, reloads and a message. Reports and action calls share one runner and therefore one busy
 * flag, whereas marking a delivery uses the parent's marking object.
 */
import { createContext, use, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_TRACKING } from '@/analytics/eventGroups';
import { getOrderStates, postActionCall, reportRTO } from '@/api/orders';
import { recordOf } from '@/api/outcome';
import type { RtoModalInfo, RtoReport } from '@/api/records/orderStates';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { showSnackbarFor } from '@/behaviour/showSnackbarFor';
import { useLoad } from '@/behaviour/useLoad';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import type { Marking } from '../useMarking';

const MESSAGE_MS = 4000;

export type RtoQuestion = RtoModalInfo & { delivery_boy_username: string };

export type TimelineProps = { orderId: string; marking: Marking; reloadOrder: () => void };

/**
 * An absent or empty message shows no snackbar.
 */
function tell(message: string | undefined) {
  if (message) showSnackbarFor(MESSAGE_MS, { bottom: 0, message });
}

/** The states of one order, and what the leader can do about them. */
export function useTimeline({ orderId, marking, reloadOrder }: TimelineProps) {
  const leader = useAppSelector(selectUser);
  const ask = async () => ({ data: recordOf(await getOrderStates(orderId)) });
  const load = useLoad(ask, [orderId], { follows: ['orders'] });
  // One runner serves both kinds of request below, so isPosting is true for either and blocks the
  // buttons of both.
  const { run, isBusy } = useOneAtATime();
  const [modalData, setModalData] = useState<RtoQuestion>();

  const who = { orderId, id: leader.id ?? '' };
  const city = leader.city ?? '';
  // Until a reply has loaded, or if it has no total, events carry 0.
  const amount = load.data?.total_amount ?? 0;

  return {
    load,
    /** What the timeline's events are made of. */
    facts: { who, city, amount },
    isPosting: isBusy,
    markDeliveryLoading: marking.isBusy,
    modalData,
    setModalInformation: setModalData,
    hideModal: () => setModalData(undefined),

    // The callback sends the event, then refreshes both this timeline and the parent's order. The
    // second argument passes load.refresh on its own, without the event or the parent's reload.
    handleMarkDeliveryToCx: () =>
      void marking.mark(() => {
        trackEvent(ORDER_TRACKING.DELIVERY_MARKED_BY_PL, { ...who, city });
        load.refresh();
        reloadOrder();
      }, load.refresh),

    handleReportRTO: (report: Omit<RtoReport, 'order_id'>) =>
      void run(async () => {
        // The result is falsy unless the report was accepted. The event, the order reload and the
        // message depend on it, while closing the question and refreshing the states happen either
        // way.
        const accepted = await ifAccepted(reportRTO({ ...report, order_id: orderId }));
        const { REPORT_RTO_YES, REPORT_RTO_NO } = ORDER_TRACKING;
        const event = report.requested_redispatch ? REPORT_RTO_YES : REPORT_RTO_NO;
        if (accepted) trackEvent(event, { ...who, city, amount });
        // An order that goes out again is no longer a return.
        if (accepted && report.requested_redispatch) reloadOrder();
        setModalData(undefined);
        load.refresh();
        tell(accepted?.body?.message);
      }),

    handlePostActionCall: (url: string) =>
      void run(async () => {
        // The states are refreshed whether or not the call was accepted, but only an accepted
        // reply can bring a message.
        const accepted = await ifAccepted(postActionCall({ order_id: orderId }, url));
        load.refresh();
        tell(accepted?.body?.message);
      }),
  };
}

/**
 * The undefined default lets useTimeLineContext notice a missing provider and throw, instead of
 * handing out empty data.
 */
export const TimeLineContext = createContext<ReturnType<typeof useTimeline> | undefined>(undefined);

export function useTimeLineContext() {
  const timeline = use(TimeLineContext);
  if (!timeline) throw new Error('This part belongs inside OrderTrackingTimeline.');
  return timeline;
}
