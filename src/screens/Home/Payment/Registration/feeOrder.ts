/*
 * Builds the order request for the registration fee: create() makes the order at the service, and
 * openGateway() opens the payment page and waits for its result. The result arrives through
 * handleProcessResult, which the card registers with the gateway, and a module variable joins the
 * two.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { isFormerSession } from '@/api/failure';
import { createLeaderPayment } from '@/api/leaderPayments';
import { sayTryAgain } from '@/behaviour/payment/alerts';
import type { ProcessEvent } from '@/behaviour/payment/gatewayEvents';
import type { OrderRequest } from '@/behaviour/payment/purchase';
import type { ProcessPayment } from '@/behaviour/payment/useJuspay';
import { reportUnlessFromClient } from '@/effects/session';
import { availablePaymentMethods } from '@/platform/paymentGateway/constants';
import { registrationFeeSkuId } from '@/platform/settings';

import { isAcceptedAlready } from './feePurchase';

/**
 * The language is fixed and does not follow the app: the tests sign in with 'en' and still expect
 * 'hi'.
 */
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

/** Unlike other pages, the card tells of every failure itself. */
async function createFeeOrder() {
  // An error of a former session goes on to the caller without an alert here. After any other
  // error the reply is undefined, which leads to the alert below.
  const reply = await createLeaderPayment(FEE_ORDER).catch((error) => {
    if (isFormerSession(error)) throw error;
    reportUnlessFromClient(error);
  });
  if (!reply) sayTryAgain();
  return reply ?? undefined;
}

/**
 * Does nothing until a gateway is opened, so an event that comes before then is dropped.
 */
let takeResult = (_event: ProcessEvent) => {};

/** It may reach another card than the one that began: Home is built anew when it is stale. */
export const handleProcessResult = (event: ProcessEvent) => takeResult(event);

export const feeOrder = (
  amount: number | undefined,
  processPayment: ProcessPayment,
): OrderRequest<null> => ({
  method: availablePaymentMethods.juspay,
  details: null,
  // Undefined means that there is no order to pay, either because an earlier completion was
  // accepted or because creating the order failed.
  async create() {
    trackEvent('Payment Widget Clicked', { amount, source: 'homepage' });
    return (await isAcceptedAlready()) ? undefined : createFeeOrder();
  },
  async openGateway(order) {
    // The receiver must be in place before processPayment runs, or a quick result would go to the
    // previous one and this promise would never resolve.
    const result = new Promise<ProcessEvent>((resolve) => (takeResult = resolve));
    return (await processPayment(order)) ? result : undefined;
  },
});
