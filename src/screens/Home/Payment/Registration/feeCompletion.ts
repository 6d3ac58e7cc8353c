import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { getUserDetails } from '@/api/account';
import { failureStatus, isFormerSession, isNoAnswer } from '@/api/failure';
import { completeLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import type { OrderCompletion } from '@/api/records/payment';
import { availablePaymentMethods, yes } from '@/platform/paymentGateway/constants';
import { getData, removeData, setData } from '@/platform/storage';
import { getUserDetailsByTokenRequest } from '@/store/slices/auth';
import { silentRefresh } from '@/store/slices/refresh';
import { store } from '@/store/store';

import { isFeeDue } from '../leaderStates';

/** On the device from before it is sent, so that not even a killed app asks for the fee again. */
type LastCompletion = { completion: OrderCompletion; isAccepted: boolean };

const remember = (last: LastCompletion) => setData('lastFeeCompletion', last);

export const forgetCompletion = () => removeData('lastFeeCompletion');

function showNewState() {
  store.dispatch(getUserDetailsByTokenRequest({ reDir: false }));
  store.dispatch(silentRefresh());
}

function trackCancelled({ is_cod }: OrderCompletion) {
  const payment_method = availablePaymentMethods[is_cod === yes ? 'cod' : 'juspay'];
  trackEvent(ORDER_FLOW_EVENTS.ORDER_CANCELLED, {
    payload: { payment_method, total_quantity: 1, total_items: 1 },
  });
}

/** Fails unless the service has accepted the completion. */
export async function handleCompleteOrder(completion: OrderCompletion) {
  await remember({ completion, isAccepted: false });
  try {
    bodyOf(await completeLeaderPayment(completion));
  } catch (error) {
    if (isFormerSession(error)) throw error;
    // An expired session says nothing about the order either.
    if (!isNoAnswer(error) && failureStatus(error) !== 401) await forgetCompletion();
    trackCancelled(completion);
    throw error;
  }
  // The card offers its button until the new record arrives, and that load may fail.
  await remember({ completion, isAccepted: true });
  trackEvent('Payment Done');
  showNewState();
}

/** Sees an earlier payment through. False when there is none, so that a new one may begin. */
export async function settleEarlierPayment(): Promise<boolean> {
  const last = await getData<LastCompletion>('lastFeeCompletion');
  if (!last) return false;

  const { leader_state } = bodyOf(await getUserDetails());
  if (!isFeeDue(leader_state)) showNewState();
  else if (last.isAccepted) return false;
  else await handleCompleteOrder(last.completion);
  return true;
}
