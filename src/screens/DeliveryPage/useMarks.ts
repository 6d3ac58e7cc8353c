import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DELIVERY_PAGE_EVENTS } from '@/analytics/eventGroups';
import { markDelivery, markOrderAsNotDelivered } from '@/api/deliveries';
import type { DeliveryListOrder } from '@/api/records/deliveryDay';
import { type Id, listOf } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useMark } from '@/components/deliveries/useMark';

/** The dialog or sheet that is open, and the order that it is about. */
type Step = { kind: 'confirm' | 'success' | 'reason'; order: DeliveryListOrder };

/** Delivered and not delivered: one at a time, and its dialog stays until the call has ended. */
export function useMarks(drop: (order: DeliveryListOrder) => void) {
  const mark = useMark();
  const { run, isBusy } = useOneAtATime();
  const [step, setStep] = useState<Step>();

  function deliver(order: DeliveryListOrder) {
    const id = order.order_id ?? '';
    const delivery = { kind: 'delivery', action: 'confirmDelivery', id } as const;
    return mark({ ...delivery, send: markDelivery }, (outcome) => {
      if (outcome.kind !== 'accepted') return setStep(undefined);
      // It offers no marks while the list reloads, nor when that fails.
      drop(order);
      trackEvent(DELIVERY_PAGE_EVENTS.DELIVERY_SUCCESS, { order_id: id });
      setStep({ kind: 'success', order });
    });
  }

  async function report({ order_id, item_ids }: DeliveryListOrder, reason: Id) {
    const call = markOrderAsNotDelivered(order_id ?? '', {
      item_ids: listOf(item_ids),
      undelivered_reason: reason,
    });
    if (await ifAccepted(call)) {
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
