/*
 * Defines how a fee order is completed and what the leader is told about each ending. Accepted
 * orders stay in storage under the leader's key, and isAcceptedAlready reads them before a new
 * order is created. Where the phone's record may be behind, the service is asked for the leader's
 * state, and that answer decides between reloading, waiting and paying again.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { getUserDetails } from '@/api/account';
import type { Manner } from '@/api/client';
import { completeLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import { sayFailedUnlessLeft, sayPaymentFailed, sayTryAgain } from '@/behaviour/payment/alerts';
import { isBeingPaid, isPaidOnline } from '@/behaviour/payment/completions';
import type { EndedOrder, Purchase } from '@/behaviour/payment/purchase';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { availablePaymentMethods } from '@/platform/paymentGateway/constants';
import { showLongToast } from '@/platform/toast';
import { getUserDetailsByTokenRequest, selectLeaderId } from '@/store/slices/auth';
import { silentRefresh } from '@/store/slices/refresh';
import { store } from '@/store/store';
import { FEE, forgetOrder, orderKey, storedOrdersOf, storeOrder } from '@/store/storedOrders';

import { isFeeDue, LEADER_STATES } from '../leaderStates';

/**
 * Worked out at each call, since another leader may have signed in, and each has a separate entry.
 */
const feeKey = () => orderKey(selectLeaderId(store.getState()), FEE, FEE.subject);

export const forgetFee = () => forgetOrder(feeKey());

/** As the service has it: the record on the phone may be older than the last payment. */
const askState = async (manner?: Manner) =>
  bodyOf(await getUserDetails(false, manner)).leader_state;

function showNewState() {
  store.dispatch(getUserDetailsByTokenRequest({ reDir: false }));
  store.dispatch(silentRefresh());
}

const sayStillProcessing = () =>
  showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentStillProcessing'));

/**
 * The card offers its button until the new record arrives, and that load may fail. After a refund the
 * fee may be paid again.
 */
export async function isAcceptedAlready() {
  const stored = await storedOrdersOf(feeKey());
  // With no accepted order stored, the answer is false without a request, so a first payment does
  // not depend on the state being readable.
  if (!stored.some(({ stage }) => stage === 'accepted')) return false;

  const state = await askState();
  // The refund has to be checked first, as both branches below end in true and would block the new
  // payment. PAYMENT_PENDING, for example, is still due and gives the alert, while PAYMENT_DONE
  // reloads the record.
  if (state === LEADER_STATES.PAYMENT_REFUNDED) return false;
  if (isFeeDue(state)) sayStillProcessing();
  else showNewState();
  return true;
}

/**
 * 'known' means that the service had moved on before the repeat was sent. Such an order is neither
 * stored nor tracked as done, but the record is reloaded in both cases.
 */
function onCompleted(receipt: 'accepted' | 'known', order: EndedOrder<null>) {
  if (receipt === 'accepted') {
    const { completion, details, storedAt } = order;
    void storeOrder(feeKey(), { completion, details, storedAt, stage: 'accepted' });
    trackEvent('Payment Done');
    if (order.isUnasked) showLongToast(t('screens/Home/Payment/PaymentRecieved/recieved'));
  }
  showNewState();
}

function onRefused({ completion, isUnasked }: EndedOrder<null>) {
  const payment_method = availablePaymentMethods[isPaidOnline(completion) ? 'juspay' : 'cod'];
  trackEvent(ORDER_FLOW_EVENTS.ORDER_CANCELLED, {
    payload: { payment_method, total_quantity: 1, total_items: 1 },
  });
  if (isUnasked) sayPaymentFailed();
  else sayTryAgain();
}

export const feePurchase: Purchase<null, 'accepted' | 'known'> = {
  name: FEE.name,
  async complete(completion, { isRepeat, ...manner }) {
    // The answer to an earlier try may have been lost after the service accepted it. Asking first
    // avoids a second completion, and if asking fails, the error leaves here with nothing sent.
    if (isRepeat && !isFeeDue(await askState(manner))) return 'known';
    bodyOf(await completeLeaderPayment(completion, manner));
    return 'accepted';
  },
  onCompleted,
  onRefused,
  onNotPaid: sayFailedUnlessLeft,
  // An order that is still being paid is no failure, so the leader is asked to wait and not to try
  // again.
  onUnconfirmed: (order) => (isBeingPaid(order) ? sayStillProcessing() : sayTryAgain()),
};
