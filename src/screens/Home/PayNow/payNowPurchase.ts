/*
 * Describes the payment of the amount due for usePayment: how an order is made and completed, and
 * what the user is told at each end. The handlers work on the store directly, as they run outside
 * any component.
 */
import { payNowCompleteOnlinePayment, payNowMakeOnlinePayment } from '@/api/checkout';
import { bodyOf } from '@/api/outcome';
import type { OrderRequest, Purchase } from '@/behaviour/payment/purchase';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { availablePaymentMethods } from '@/platform/paymentGateway/constants';
import { showLongToast } from '@/platform/toast';
import { hidePayModal, showPayModalSuccess } from '@/store/slices/payModal';
import { store } from '@/store/store';

const method = availablePaymentMethods.juspay;

/**
 * The text is looked up at each call, not when the module loads, so it follows the language in
 * use.
 */
const sayTransactionFailed = () => showAlert('', t('screens/Home/PayNowModal/transactionFailed'));

/** The amount goes as it was typed: what may be paid is the service's decision. */
export const paymentOf = (amount: string): OrderRequest<null> => ({
  method,
  details: null,
  // A function, so building the request sends nothing yet.
  create: () => payNowMakeOnlinePayment({ amount, payment_method: method }),
});

export const payNowPurchase: Purchase<null, unknown> = {
  name: 'make-online-payment',
  isOnlineOnly: true,
  countsEach: true,
  complete: async ({ order_id }, manner) =>
    bodyOf(await payNowCompleteOnlinePayment({ order_id }, manner)),
  // Hiding the sheet also makes useAmountDue ask for the amount anew at the next showing.
  onGatewayOpen: () => store.dispatch(hidePayModal()),
  // The payment just made gets the success dialog; an earlier one that turns out to be paid gets
  // only a toast.
  onCompleted(_receipt, { isUnasked }) {
    if (!isUnasked) {
      store.dispatch(showPayModalSuccess());
      return;
    }
    // If it is open, it still offers to pay the former amount.
    store.dispatch(hidePayModal());
    showLongToast(t('screens/Home/PayNowSuccessModal/paymentSuccessful'));
  },
  onRefused: sayTransactionFailed,
  onNotPaid: sayTransactionFailed,
};
