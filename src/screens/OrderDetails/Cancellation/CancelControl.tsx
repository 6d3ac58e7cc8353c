/*
 * Offers the cancelling of an open order and leads through its dialogs: choosing a reason, then
 * the result. The local step says which dialog is due, while a flag in the store must also be set
 * for the result to show. Sending goes through sendOnce, which is given a key for the order, the
 * request and a check at the service, and the order is refreshed afterwards whatever came of it.
 */
import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_ORDERS_EVENTS } from '@/analytics/eventGroups';
import { cancelOrder, getOrderDetailByIdV2 } from '@/api/orders';
import { recordOf } from '@/api/outcome';
import { type Id, recordsIn } from '@/api/reply';
import { sendOnce } from '@/behaviour/sendOnce';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  hideOrderCancelSuccessModal,
  selectMisc,
  showOrderCancelSuccessModal,
} from '@/store/slices/misc';
import { fetchCancellationReasonsRequest, selectCancellationReasons } from '@/store/slices/orders';

import type { OpenOrder } from '../useOrder';
import { OrderCancelReasonsModal } from './OrderCancelReasonsModal';
import { OrderCancelSuccessModal } from './OrderCancelSuccessModal';

/**
 * 'tooLate' stands for a request that came through without cancelling the order.
 */
type Step = 'none' | 'choosing' | 'cancelled' | 'tooLate';

/**
 * Counts an order as cancelled only if each of its items has a cancellation time. The length check
 * matters because `every` is true for an empty list, which would make an order without items look
 * cancelled.
 */
async function isCancelledAtService(orderId: Id) {
  const children = recordsIn(recordOf(await getOrderDetailByIdV2({ orderId })).itemLists);
  return children.length > 0 && children.every((child) => child.cancelled_at);
}

/** The header's "Cancel Order", with the dialogs that follow it. */
export function CancelControl({ open }: { open: OpenOrder }) {
  const t = useT();
  const dispatch = useDispatch();
  const ask = useLatestQuestion();
  const { run, isBusy } = useOneAtATime();
  const [step, setStep] = useState<Step>('none');
  const isResultDue = useAppSelector((state) => selectMisc(state).orderCancelSuccessModalVisible);
  const hasReasons = useAppSelector((state) => selectCancellationReasons(state).length > 0);
  const { data, isRefreshing, refresh } = open.load;
  // Empty until the order has loaded; the control is hidden then, so no cancel starts with it.
  const order_id = data?.order.order_id ?? '';
  // The control goes at once, also when the order then fails to load.
  const [isCancelled, setCancelled] = useState(false);
  const isCancellable = !!data?.order.cancellable && !isCancelled;

  // Fetches the reasons only while the store has none, so reopening the dialog reuses them.
  function askWhy() {
    if (!hasReasons) dispatch(fetchCancellationReasonsRequest());
    setStep('choosing');
  }

  async function cancel(cancellationReason: string) {
    // Taken before the request, so that the later check can tell whether this question is still
    // the current one.
    const isStillOpen = ask();
    const sending = sendOnce(
      `cancel ${order_id}`,
      () => cancelOrder({ orderId: order_id, cancellationReason }),
      () => isCancelledAtService(order_id),
    );
    // During a refresh no second cancel is offered.
    const sent = await sending.finally(refresh);
    if (!sent) return;
    trackEvent(MY_ORDERS_EVENTS.ORDER_CANCEL, { order_id });
    // The event above is tracked in any case; only the dialogs are skipped when the question is
    // out of date.
    if (!isStillOpen()) return;

    // A `found` of false counts as an answer and is not overridden by the body, because `??`
    // passes over only null and undefined.
    const hasWorked = !!(sent.found ?? sent.body?.cancelled);
    setCancelled(hasWorked);
    setStep(hasWorked ? 'cancelled' : 'tooLate');
    // The result dialog needs both this flag and the step set above; closeResult takes both back.
    dispatch(showOrderCancelSuccessModal());
  }

  function closeResult() {
    setStep('none');
    dispatch(hideOrderCancelSuccessModal());
  }

  return (
    <>
      {isCancellable && (
        <TextButton label={t('screens/OrderDetails/index/cancelOrder')} onPress={askWhy} />
      )}
      {isCancellable && step === 'choosing' && (
        <OrderCancelReasonsModal
          isBusy={isBusy || isRefreshing}
          onCancelOrder={(reason) => void run(() => cancel(reason))}
          onClose={() => setStep('none')}
        />
      )}
      {isResultDue && (step === 'cancelled' || step === 'tooLate') && (
        <OrderCancelSuccessModal hasOrderCancelled={step === 'cancelled'} onClose={closeResult} />
      )}
    </>
  );
}
