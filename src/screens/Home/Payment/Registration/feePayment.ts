/*
 * Runs the fee payment in two guarded steps. handlePlaceOrder settles an earlier payment or
 * creates an order and opens the gateway; handleProcessResult takes the gateway's event and
 * completes the order. Between them the paying mark stays set, which is what turns away further
 * presses, while updates are held just during each step.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { isFormerSession } from '@/api/failure';
import { createLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import {
  sayFailedUnlessLeft,
  sayGatewayDidNotOpen,
  sayTryAgain,
} from '@/components/payment/alerts';
import { completionAfter } from '@/components/payment/completions';
import type { ProcessEvent } from '@/components/payment/gatewayEvents';
import { isPaying, markPaying } from '@/components/payment/paying';
import type { ProcessPayment } from '@/components/payment/useJuspay';
import { reportUnlessFromClient } from '@/effects/session';
import { holdUpdates } from '@/effects/updates/holdUpdates';
import { availablePaymentMethods } from '@/platform/paymentGateway/constants';
import { registrationFeeSkuId } from '@/platform/settings';

import { handleCompleteOrder, settleEarlierPayment } from './feeCompletion';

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

/** Runs a step of the payment. The attempt ends with it, unless the gateway has taken over. */
async function runStep(step: () => Promise<'inGateway' | void>) {
  // Runs before the first await, so a second press in the same tick already finds isPaying() true.
  const endAttempt = markPaying();
  const releaseUpdates = holdUpdates();
  try {
    if ((await step()) !== 'inGateway') endAttempt();
  } catch (error) {
    // An error ends the attempt in either step, or the button would stay busy. An error of a
    // former session brings no alert.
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
    // True means that the earlier payment took up this press, perhaps with no more than an alert,
    // so no second order may follow.
    if (await settleEarlierPayment()) return;

    const order = bodyOf(await createLeaderPayment(FEE_ORDER));
    // Money taken for an order without an id could never be completed.
    if (!order.order_id) throw new Error('create-custom-order did not return an Order Id');
    // Without a gateway no event will ever come to end the attempt, so this branch must not return
    // 'inGateway'.
    return (await processPayment(order)) ? 'inGateway' : sayGatewayDidNotOpen();
  });
}

export function handleProcessResult(event: ProcessEvent) {
  void runStep(async () => {
    if (event.result.error) sayFailedUnlessLeft(event.payload.status);
    else await handleCompleteOrder(completionAfter(event, event.order.order_id ?? ''));
  });
}
