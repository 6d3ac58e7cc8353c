/*
 * Lets a signed-in leader pay online the cash still owed, in whole or in part. The amount due is
 * not stored: it is worked out on each call from the first-day dues less the leader's confirmed
 * payments. Making a payment adds an unconfirmed entry to the shared ledger book and returns its
 * id as the order id; confirming that id later sets the flag, and only then does the due go down.
 */
import type {
  payNowCompleteOnlinePayment,
  payNowMakeOnlinePayment,
  requestPayNowOnlinePayment,
} from '../../src/api/checkout';
import { roundToPaise, rupees } from '../../src/api/records/money';
import { defineBook, type Ledger } from '../ledger';
import { sayTo } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { askForPayment, newPaymentId } from '../neighbourhood/payments';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { sumOf } from '../trade/money';
import { requirePayment } from '../trade/steps/refusals';
import { textOf } from './input';

/** Cash from customers that a leader has still to hand in on the first day. */
const FIRST_DUES: Record<string, number> = {
  [leaderPhones.approved]: 1240,
  [leaderPhones.busy]: 3875.5,
};

type DuePayment = { id: number; leaderPhone: string; amount: number; isConfirmed: boolean };

export const duePayments = defineBook<DuePayment[]>('duePayments', () => []);

const paymentsOf = (ledger: Ledger, phone: string) =>
  ledger.open(duePayments).filter(({ leaderPhone }) => leaderPhone === phone);

/**
 * Unconfirmed payments count as 0. With first dues of 3875.5 and one confirmed payment of 875.5,
 * the result is 3000. A phone without first dues starts from 0, and the result does not go below 0
 * however much was paid.
 */
function amountDue(ledger: Ledger, phone: string) {
  const paid = sumOf(paymentsOf(ledger, phone), (one) => (one.isConfirmed ? one.amount : 0));
  return Math.max(0, roundToPaise((FIRST_DUES[phone] ?? 0) - paid));
}

function create(call: Call) {
  const { ledger, body } = call;
  const { phone, record } = signedInLeader(call);
  const say = sayTo(record);
  const typed = textOf(body.amount);
  // Only plain digits with at most two decimals pass, so "12.345", "1e2" and "-5" become 0 and are
  // refused below together with a typed 0.
  const amount = /^\d+(\.\d{1,2})?$/.test(typed) ? Number(typed) : 0;
  if (amount === 0) refuse(400, say('सही अमाउंट डालें', 'Enter a valid amount'));
  const due = amountDue(ledger, phone);
  if (amount > due) refuse(400, say(`सिर्फ़ ${rupees(due)} बाक़ी हैं`, `Only ${rupees(due)} is due`));

  const id = newPaymentId(ledger);
  // The entry starts unconfirmed, so asking for a payment and then abandoning it leaves the due as
  // it was.
  ledger.open(duePayments).push({ id, leaderPhone: phone, amount, isConfirmed: false });
  const description = say('बाक़ी रक़म', 'Amount due');
  return {
    order_id: id,
    amount,
    juspayProcessPayload: askForPayment(ledger, String(id), amount, description),
  };
}

function confirm(call: Call) {
  const { phone, record } = signedInLeader(call);
  // The search runs over the leader's own payments only, so the id of another leader's payment
  // gets the same answer as an unknown one. Ids are numbers in the book and are compared as text.
  const payment =
    paymentsOf(call.ledger, phone).find(({ id }) => String(id) === textOf(call.body.order_id)) ??
    refuse(400, sayTo(record)('यह पेमेंट नहीं मिली', 'This payment was not found'));
  // This has to come before the flag is set: a refusal here leaves the payment unconfirmed and the
  // due unchanged.
  requirePayment(call.ledger, payment);
  payment.isConfirmed = true;
  return { success: true };
}

export const payNowRoutes: ApiRoute[] = [
  get<typeof requestPayNowOnlinePayment>('/db/request-online-payment').answer((call) => ({
    amount: amountDue(call.ledger, signedInLeader(call).phone),
  })),
  post<typeof payNowMakeOnlinePayment>('/db/make-online-payment').answer(create),
  post<typeof payNowCompleteOnlinePayment>('/db/confirm-online-payment').answer(confirm),
];
