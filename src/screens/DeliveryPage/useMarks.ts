import { useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DELIVERY_PAGE_EVENTS } from '@/analytics/eventGroups';
import { markDelivery, markOrderAsNotDelivered } from '@/api/deliveries';
import { outcomeOf } from '@/api/outcome';
import type { DeliveryListOrder } from '@/api/records/deliveryDay';
import { type Id, listOf } from '@/api/reply';
import { ifAccepted, tellIfUntold } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { fetchRRDInfo } from '@/store/slices/rrd';

/** The dialog or sheet that is open, and the order that it is about. */
type Step = { kind: 'confirm' | 'success' | 'reason'; order: DeliveryListOrder };

/** Delivered and not delivered: one at a time, and its dialog stays until the call has ended. */
export function useMarks(reloadList: () => void, drop: (order: DeliveryListOrder) => void) {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const [step, setStep] = useState<Step>();
  const askedForCode = useRef(false);

  useOnReturn(() => {
    if (askedForCode.current) reloadList();
    askedForCode.current = false;
  });

  function reloadWork() {
    reloadList();
    dispatch(fetchRRDInfo());
  }

  async function deliver(order: DeliveryListOrder) {
    const id = order.order_id ?? '';
    const outcome = await ifLost(markDelivery(id), reloadWork).then(outcomeOf, tellIfUntold);
    if (outcome?.kind === 'needsCode') {
      const { otpLength, otpText } = outcome;
      askedForCode.current = true;
      setStep(undefined);
      navigate('OTPVerification', { action: 'confirmDelivery', id, otpLength, otpText });
    } else if (outcome?.kind === 'accepted') {
      // It offers no marks while the list reloads, nor when that fails.
      drop(order);
      reloadWork();
      trackEvent(DELIVERY_PAGE_EVENTS.DELIVERY_SUCCESS, { order_id: id });
      setStep({ kind: 'success', order });
    } else {
      setStep(undefined);
    }
  }

  async function report({ order_id, item_ids }: DeliveryListOrder, reason: Id) {
    const call = markOrderAsNotDelivered({
      item_ids: listOf(item_ids),
      undelivered_reason: reason,
    });
    if (await ifAccepted(ifLost(call, reloadList))) {
      reloadList();
      trackEvent(DELIVERY_PAGE_EVENTS.DELIVERY_FAIL, { order_id, reason });
    }
    setStep(undefined);
  }

  return {
    step,
    isBusy,
    begin: (next: Step) => setStep((now) => now ?? next),
    close: isBusy ? undefined : () => setStep(undefined),
    deliver: () => void run(() => step && deliver(step.order)),
    report: (reason: Id) => void run(() => step && report(step.order, reason)),
  };
}
