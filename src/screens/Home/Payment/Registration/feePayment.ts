import { trackEvent } from '@/analytics/AnalyticsTracker';
import { isFormerSession } from '@/api/failure';
import { createLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import type { ProcessEvent } from '@/components/payment/gatewayEvents';
import type { ProcessPayment } from '@/components/payment/useJuspay';
import { reportUnlessFromClient } from '@/effects/session';
import { holdUpdates } from '@/effects/updates/holdUpdates';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import {
  availablePaymentMethods,
  juspayStatus,
  no,
  yes,
} from '@/platform/paymentGateway/constants';
import { registrationFeeSkuId } from '@/platform/settings';

import { handleCompleteOrder, settleEarlierPayment } from './feeCompletion';
import { isPaying, markPaying } from './paying';

const FEE_ORDER = {
  sku_id: registrationFeeSkuId,
  sku_type: 'LEADER_PAYMENT',
  language: 'hi',
  paymentMethod: availablePaymentMethods.juspay,
  groupBuy: false,
  fromCart: true,
  removeUnavailable: false,
  trackingInfo: {},
};

const sayTryAgain = () => showAlert('', t('screens/PlaceOrder/PlaceOrderView/tryAgain'));

/** Runs a step of the payment. The attempt ends with it, unless the gateway has taken over. */
async function runStep(step: () => Promise<'inGateway' | void>) {
  const endAttempt = markPaying();
  const releaseUpdates = holdUpdates();
  try {
    if ((await step()) !== 'inGateway') endAttempt();
  } catch (error) {
    endAttempt();
    reportUnlessFromClient(error);
    if (!isFormerSession(error)) sayTryAgain();
  } finally {
    releaseUpdates();
  }
}

export function handlePlaceOrder(amount: number | undefined, processPayment: ProcessPayment) {
  if (isPaying()) return;
  void runStep(async () => {
    trackEvent('Payment Widget Clicked', { amount, source: 'homepage' });
    if (await settleEarlierPayment()) return;

    const order = bodyOf(await createLeaderPayment(FEE_ORDER));
    // Money taken for an order without an id could never be completed.
    if (!order.order_id) throw new Error('create-custom-order did not return an Order Id');
    return (await processPayment(order)) ? 'inGateway' : sayTryAgain();
  });
}

export function handleProcessResult({ result, payload: { status }, order }: ProcessEvent) {
  void runStep(async () => {
    if (!result.error) {
      const is_cod = status === juspayStatus.cod_initiated ? yes : no;
      await handleCompleteOrder({ is_cod, order_id: order.order_id ?? '' });
    } else if (status !== juspayStatus.backpressed) {
      showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentFailed'));
    }
  });
}
