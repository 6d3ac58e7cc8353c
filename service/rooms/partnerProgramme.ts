/*
 * Runs the programme in which a leader takes on deliveries for other people's customers. Offers
 * wait in one book until she accepts or rejects them; accepted ones are read from her ordinary
 * orders, where a flag marks them. Both kinds are shown in the same request form. A further book
 * remembers which notices she has closed, written by the tracking route and read by the
 * configuration.
 */
import { brownLogisticsEvents } from '../../src/analytics/eventGroups';
import type {
  acceptRejectBrownLogisticsOrder,
  getAcceptedRequests,
  getPendingRequests,
  gteBrownLogisticsConfig,
  trackAction,
} from '../../src/api/brownLogistics';
import type { BrownLogisticsRequest, Decision } from '../../src/api/records/brownLogistics';
import { defineBook } from '../ledger';
import { dayFromToday } from '../neighbourhood/days';
import { readerOf } from '../neighbourhood/reader';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { ordersOf } from '../trade/books';
import { isOpen, type Order, payableOf } from '../trade/orders';
import { PARTNER_FEE, type PartnerOffer, partnerOffersOf } from '../trade/partnerOffers';
import { answerOffer } from '../trade/steps/partnerOffers';
import { textOf } from './input';
import { logisticsInfoOf } from './partnerProgrammeTexts';

/** By leader: the events with which she has closed the programme's notices. */
const partnerNotices = defineBook<Record<string, string[]>>('partnerNotices', () => ({}));

/**
 * Holds answered offers too, so callers that want the open ones must look at `decision`.
 */
const offersOf = (call: Call) => partnerOffersOf(call.ledger, signedInLeader(call).phone);

/**
 * Relies on the flag on the order and not on the offer's decision, so what has become of an order
 * since it was accepted is visible here.
 */
const acceptedOf = (call: Call) =>
  ordersOf(call.ledger, signedInLeader(call).phone).filter((order) => order.isPartnerOrder);

/**
 * Serves offers and accepted orders alike. A value with no delivery day of its own is shown as due
 * today, and each request counts as one packet.
 */
const requestOf = (order: PartnerOffer | Order): BrownLogisticsRequest => ({
  id: order.id,
  order_id: String(order.id),
  username: order.buyer.name,
  user_address: order.buyer.address,
  order_edd: 'deliveryDay' in order ? order.deliveryDay : dayFromToday(0),
  packet_count: 1,
  payable_amount: payableOf(order),
});

/**
 * Builds the route for one answer. The word is used both in the path and as the decision that is
 * passed on, so the two can't drift apart.
 */
const decide = (decision: Decision) =>
  post<typeof acceptRejectBrownLogisticsOrder>(`/leader/brown-logistics/${decision}`).answer(
    (call) => {
      // The search isn't limited to offers still waiting, so what a second answer does is decided
      // by `answerOffer`. Another leader's offer is not found, as the search covers only her own.
      const offer =
        offersOf(call).find(({ id }) => String(id) === textOf(call.body.order_id)) ??
        refuse(400, readerOf(call).say('यह ऑर्डर नहीं मिला', 'This order was not found'));
      answerOffer(call.ledger, offer, decision);
      return { success: true };
    },
  );

/** Orders of other people's customers, which a leader may take on for a fee. */
export const partnerProgrammeRoutes: ApiRoute[] = [
  get<typeof gteBrownLogisticsConfig>('/leader/brown-logistics/config').answer((call) => {
    const reader = readerOf(call);
    // A leader who has closed nothing has no entry yet; the empty list then makes both notices
    // show.
    const closed = call.ledger.open(partnerNotices)[reader.leader.phone] ?? [];
    // Each notice is shown until its own closing event is on the list. The earnings are the fee
    // times the accepted orders that pass `isOpen`, so three such orders give three fees.
    return {
      show_brown_logistics_info: !closed.includes(brownLogisticsEvents.info_page_btn_close),
      show_address_warning: !closed.includes(brownLogisticsEvents.address_confirm_btn_click),
      total_earnings: PARTNER_FEE * acceptedOf(call).filter(isOpen).length,
      metadata: { logistics_info: logisticsInfoOf(reader) },
    };
  }),
  get<typeof getPendingRequests>('/leader/brown-logistics/all-pending-requests').answer((call) => {
    // An offer leaves both lists as soon as it has a decision, whichever it is.
    const pending = offersOf(call).filter(({ decision }) => !decision);
    // The two filters are opposites, so each waiting offer stands in exactly one list.
    return {
      new_requests: pending.filter(({ isNew }) => isNew).map(requestOf),
      old_requests: pending.filter(({ isNew }) => !isNew).map(requestOf),
    };
  }),
  get<typeof getAcceptedRequests>('/leader/brown-logistics/accepted-requests').answer((call) => {
    const accepted = acceptedOf(call);
    // An accepted order that is neither open nor delivered would appear in neither list.
    return {
      to_be_delivered_orders: accepted.filter(isOpen).map(requestOf),
      delivered_orders: accepted.filter(({ state }) => state === 'delivered').map(requestOf),
    };
  }),
  decide('accept'),
  decide('reject'),
  post<typeof trackAction>('/leader/brown-logistics/track-action').answer((call) => {
    const { phone } = signedInLeader(call);
    const book = call.ledger.open(partnerNotices);
    // `new Set(undefined)` is empty, so the first event needs no preparation, and an event that is
    // reported again is kept once. Any event name is stored, but only the two that the
    // configuration asks for have an effect.
    book[phone] = [...new Set(book[phone]).add(textOf(call.body.event_name))];
    return { success: true };
  }),
];
