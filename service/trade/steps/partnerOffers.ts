/*
 * Records a leader's answer to a partner's offer and, on acceptance, turns the offer into an order
 * that is at the leader's door at once. An offer takes one decision, which is what keeps it from
 * becoming two orders.
 */
import type { Decision } from '../../../src/api/records/brownLogistics';
import type { Ledger } from '../../ledger';
import { dayFromToday, now } from '../../neighbourhood/days';
import { newPaymentId } from '../../neighbourhood/payments';
import { Answer } from '../../router';
import { orders } from '../books';
import { WAY_TO_LEADER } from '../orders';
import type { PartnerOffer } from '../partnerOffers';
import { placedOrder } from '../placedOrder';
import { enterState } from './orders';

/** The hub is round the corner: what is accepted lies with the leader at once. */
function handToLeader(ledger: Ledger, offer: PartnerOffer) {
  const { id, leaderPhone, buyer, payment, cashbackUsed } = offer;
  const lines = offer.lines.map((line) => ({ ...line, deliveryDay: dayFromToday(0) }));
  // The buyer is copied, so the order and the offer do not share one object.
  const terms = { id, leaderPhone, buyer: { ...buyer }, payment, cashbackUsed, lines };
  const order = { ...placedOrder(terms, now(), () => newPaymentId(ledger)), isPartnerOrder: true };
  ledger.open(orders).push(order);
  // Passes through each state in turn instead of jumping to the last, so that each gets its time
  // in reached.
  for (const state of WAY_TO_LEADER) enterState(ledger, order, state);
}

/** The refusals have no words: the app shows those of the programme's configuration. */
export function answerOffer(ledger: Ledger, offer: PartnerOffer, decision: Decision) {
  if (offer.decision) throw new Answer(400, { error: 'ALREADY_TOOK_ACTION' });
  if (offer.isTaken && decision === 'accept') {
    // This refusal leaves a mark on purpose: the offer counts as rejected, so the next answer
    // meets ALREADY_TOOK_ACTION.
    offer.decision = 'reject';
    throw new Answer(400, { error: 'ORDER_ALREADY_MAPPED' });
  }
  offer.decision = decision;
  if (decision === 'accept') handToLeader(ledger, offer);
}
