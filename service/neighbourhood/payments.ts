import { defineBook, type Ledger } from '../ledger';
import type { Row } from '../phone';

const MERCHANT = { merchantId: 'pelorin', environment: 'local' };

/** What the app warms the payment gateway up with. */
export const gatewayStart = {
  juspayPrefetchData: { action: 'prefetch', ...MERCHANT },
  juspayInitiateData: { action: 'initiate', ...MERCHANT },
};

/** By order id: what the gateway was asked to collect, and whether it did. */
const payments = defineBook<Record<string, { amount: number; isPaid: boolean }>>(
  'payments',
  () => ({}),
);

const paymentIds = defineBook('paymentIds', () => ({ last: 900_000 }));

/** Orders, fees and all else that can be paid take their ids from here, so that no two share one. */
export const newPaymentId = (ledger: Ledger) => ++ledger.open(paymentIds).last;

/** Returns the order's `juspayProcessPayload`. */
export function askForPayment(
  ledger: Ledger,
  order_id: string,
  amount: number,
  description: string,
) {
  ledger.open(payments)[order_id] = { amount, isPaid: false };
  return { action: 'paymentPage', ...MERCHANT, order_id, amount, description };
}

/** Takes note of what the gateway reports about an order. */
export function hearFromGateway(ledger: Ledger, { order_id, status }: Row) {
  if (status !== 'success' && status !== 'paid') return;
  for (const [id, payment] of Object.entries(ledger.open(payments))) {
    if (id === String(order_id)) payment.isPaid = true;
  }
}

export const isPaid = (ledger: Ledger, orderId: string) =>
  ledger.open(payments)[orderId]?.isPaid === true;
