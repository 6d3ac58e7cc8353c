/*
 * Creates the registration fee's orders and settles them, either when the app completes one or
 * when the fee details are next asked for. An order shares its id with the payment, so the ledger
 * can tell whether it was paid. Both ways end in complete, which moves the leader on at most once
 * per order.
 */
import type { getLeaderPaymentDetails } from '../../src/api/leaderPayments';
import type { CreatedOrder } from '../../src/api/records/payment';
import { defineBook, type Ledger } from '../ledger';
import { sayTo } from '../neighbourhood/language';
import { isFeeDue, type Leader } from '../neighbourhood/leaders';
import { askForPayment, isPaid, newPaymentId } from '../neighbourhood/payments';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, post } from '../operation';
import { refuse } from '../router';
import { requirePayment } from '../trade/steps/refusals';

/**
 * Used for the text, the amount shown and the payment asked for, so the three agree.
 */
const FEE_RUPEES = 199;

type FeeOrder = { id: string; leaderPhone: string; isCompleted: boolean };

export const feeOrders = defineBook<FeeOrder[]>('feeOrders', () => []);

/**
 * Filtering by phone here keeps one leader from completing another's order.
 */
const ordersOf = (ledger: Ledger, { phone }: Leader) =>
  ledger.open(feeOrders).filter(({ leaderPhone }) => leaderPhone === phone);

/**
 * A repeated call changes nothing, even if the fee has become due again. The state moves only
 * while the fee is due, so a leader who is already further on is not set back.
 */
function complete(order: FeeOrder, { record }: Leader) {
  if (order.isCompleted) return;
  order.isCompleted = true;
  if (isFeeDue(record)) record.leader_state = 'PAYMENT_DONE';
}

export function createFeeOrder(ledger: Ledger, { phone, record }: Leader): CreatedOrder {
  const say = sayTo(record);
  if (!isFeeDue(record)) refuse(400, say('आपकी कोई फ़ीस बाक़ी नहीं है', 'You have no fee to pay'));

  // Kept as text, because completeFeeOrder compares it strictly with a text id.
  const id = String(newPaymentId(ledger));
  ledger.open(feeOrders).push({ id, leaderPhone: phone, isCompleted: false });
  const description = say('रजिस्ट्रेशन फ़ीस', 'Registration fee');
  return { order_id: id, juspayProcessPayload: askForPayment(ledger, id, FEE_RUPEES, description) };
}

/** False when the leader has no fee order of that id. */
export function completeFeeOrder(ledger: Ledger, leader: Leader, id: string, isCash: boolean) {
  const order = ordersOf(ledger, leader).find((one) => one.id === id);
  if (!order) return false;
  // Cash has no online payment to check, and a completed order was checked before. requirePayment
  // must throw when the payment is missing, since its result is not used.
  if (!order.isCompleted && !isCash) requirePayment(ledger, order);
  complete(order, leader);
  return true;
}

export const feeRoutes: ApiRoute[] = [
  post<typeof getLeaderPaymentDetails>('/leader/get-leader-payment-details').answer((call) => {
    // Paid orders are settled before the answer is built, so refresh is already true in the call
    // that finds the payment.
    const leader = signedInLeader(call);
    // The app may have been closed between paying and completing: nobody is asked to pay twice.
    for (const order of ordersOf(call.ledger, leader)) {
      if (isPaid(call.ledger, order.id)) complete(order, leader);
    }
    const custom_message = sayTo(leader.record)(
      `₹${FEE_RUPEES} की रजिस्ट्रेशन फ़ीस भरें और आज से कमाई शुरू करें`,
      `Pay the ₹${FEE_RUPEES} registration fee and start earning today`,
    );
    return {
      orderItem: { payable_amount: FEE_RUPEES, custom_message },
      refresh: !isFeeDue(leader.record),
    };
  }),
];
