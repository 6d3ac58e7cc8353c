import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { getUserDetails } from '@/api/account';
import { isFormerSession } from '@/api/failure';
import { completeLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import type { OrderCompletion } from '@/api/records/payment';
import { isGivenUp, isPaidOnline, type StoredCompletion } from '@/components/payment/completions';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { availablePaymentMethods, yes } from '@/platform/paymentGateway/constants';
import { getData, removeData, setData } from '@/platform/storage';
import { getUserDetailsByTokenRequest } from '@/store/slices/auth';
import { silentRefresh } from '@/store/slices/refresh';
import { store } from '@/store/store';

import { isFeeDue, LEADER_STATES } from '../leaderStates';

type LastCompletion = StoredCompletion & { isAccepted: boolean };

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
export async function handleCompleteOrder(completion: OrderCompletion, earlier?: StoredCompletion) {
  const stored = { completion, storedAt: earlier?.storedAt ?? Date.now() };
  await remember({ ...stored, isAccepted: false });
  try {
    bodyOf(await completeLeaderPayment(completion));
  } catch (error) {
    if (isFormerSession(error)) throw error;
    // A fee in cash has cost nothing yet, so its repeat is judged like its first try.
    const isPaidRepeat = earlier !== undefined && isPaidOnline(completion);
    if (isGivenUp(error, stored, isPaidRepeat)) await forgetCompletion();
    trackCancelled(completion);
    throw error;
  }
  // The card offers its button until the new record arrives, and that load may fail.
  await remember({ ...stored, isAccepted: true });
  trackEvent('Payment Done');
  showNewState();
}

/** Sees an earlier payment through. False when there is none, so that a new one may begin. */
export async function settleEarlierPayment(): Promise<boolean> {
  const last = await getData<LastCompletion>('lastFeeCompletion');
  if (!last) return false;

  const { leader_state } = bodyOf(await getUserDetails());
  if (!isFeeDue(leader_state)) showNewState();
  else if (!last.isAccepted) await handleCompleteOrder(last.completion, last);
  else if (leader_state === LEADER_STATES.PAYMENT_REFUNDED) return false;
  else showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentStillProcessing'));
  return true;
}
