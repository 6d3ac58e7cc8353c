/*
 * Lets a leader list, read, answer, cancel and rate support tickets, and look up the order that a
 * ticket is about. Routes that take a ticket number find it through askedTicket, which searches
 * the leader's own tickets only, so another's ticket looks the same as none. The writing routes
 * then check the ticket's state and input before changing the ticket in place.
 */
import type { getOrderDetailById } from '../../src/api/orders';
import { listOf } from '../../src/api/reply';
import type {
  addTicketRating,
  cancelTicket,
  fetchOpenTicketsNew,
  fetchTicketDetails,
  sendReply,
} from '../../src/api/support';
import { now } from '../neighbourhood/days';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { DISSATISFACTION_REASONS } from '../support/lists';
import { ticketOrderOf } from '../support/nodes';
import { isOpen, stateOf, ticketDetailsOf, ticketRecordOf, ticketsOf } from '../support/tickets';
import { askedOrder } from './asked';
import { pageOf, requiredText, textOf } from './input';

/**
 * Ends the request, as refuse does not return. Callers rely on this: what follows a denied check
 * runs only if the check passed.
 */
const deny = (call: Call<unknown>, hindi: string, english: string) =>
  refuse(400, readerOf(call).say(hindi, english));

/** The signed-in leader's ticket with that number. */
const askedTicket = (call: Call<unknown>, id: unknown) =>
  ticketsOf(call.ledger, readerOf(call).leader.phone).find(
    ({ ticket_id }) => String(ticket_id) === textOf(id),
  ) ?? deny(call, 'यह टिकट नहीं मिला', 'This ticket was not found');

const denyClosed = (call: Call) => deny(call, 'यह टिकट बंद हो चुका है', 'This ticket is closed');

export const ticketRoutes: ApiRoute[] = [
  get<typeof fetchOpenTicketsNew>('/support/pl/get-new').answer((call) => {
    const { say, ledger, leader } = readerOf(call);
    const { filter = 'all' } = call.query;
    // The filter is compared with the state of each ticket; 'all', also the default, lets every
    // one through.
    const listed = ticketsOf(ledger, leader.phone).filter(
      (one) => filter === 'all' || filter === stateOf(one),
    );
    const list = pageOf(listed, call.query).map((ticket) => ticketRecordOf(ticket, say));
    // Counts all tickets that match the filter, not just those on this page.
    return { list, totalCount: { count: listed.length } };
  }),
  get<typeof fetchTicketDetails>('/support/pl/get-ticket').answer((call) =>
    ticketDetailsOf(askedTicket(call, call.query.id), readerOf(call).say),
  ),
  get<typeof getOrderDetailById>('/leader/order-details/:id').answer((call) =>
    ticketOrderOf(askedOrder(call, call.params.id), readerOf(call)),
  ),

  post<typeof sendReply>('/support/pl/send-reply').answer((call) => {
    const ticket = askedTicket(call, call.body.ticket_id);
    // A reply needs an open ticket, so solved and cancelled ones are both turned down.
    if (!isOpen(ticket)) denyClosed(call);
    const body = requiredText(call.body.reply, readerOf(call).say('मैसेज लिखें', 'Write a message'));
    // New messages go to the front, which keeps the latest one first.
    ticket.conversations.unshift({ created_at: now(), body, incoming: true });
    return { success: true };
  }),

  post<typeof cancelTicket>('/support/pl/cancel-ticket').answer((call) => {
    const ticket = askedTicket(call, call.body.ticket_id);
    // Only a solved ticket is refused. Cancelling twice succeeds, and ??= keeps the time of the
    // first cancellation.
    if (stateOf(ticket) === 'solved') denyClosed(call);
    ticket.cancelled_at ??= now();
    return { success: true };
  }),

  post<typeof addTicketRating, { ticket_id?: unknown; rating?: unknown; reasons?: unknown[] }>(
    '/support/pl/add-rating',
  ).answer((call) => {
    const ticket = askedTicket(call, call.body.ticket_id);
    const rating = Number(call.body.rating);
    // Unknown reasons are dropped before they are counted, so a low rating that gives only unknown
    // ones is refused as if it had none.
    const reasons = listOf(call.body.reasons)
      .map(textOf)
      .filter((one) => DISSATISFACTION_REASONS.has(one));
    if (stateOf(ticket) !== 'solved')
      deny(call, 'यह टिकट हल नहीं हुआ है', 'This ticket is not solved');
    // Only whole numbers from 1 to 5 pass. The text '5' has become 5 by now; a missing rating has
    // become NaN and is refused, as is 4.5.
    if (![1, 2, 3, 4, 5].includes(rating)) deny(call, 'रेटिंग चुनें', 'Choose a rating');
    // Ratings 1 to 3 need a reason, 4 and 5 do not.
    if (rating < 4 && reasons.length === 0) deny(call, 'कारण चुनें', 'Choose a reason');

    // Only a rating that is later than the resolution counts as its rating.
    const at = Math.max(Date.now(), Date.parse(ticket.resolved_at ?? '') + 1 || 0);
    // If the resolution lies ahead of the clock, the rating is dated one millisecond after it:
    // resolved at 5000 with the clock at 4000 gives 5001. A new rating overwrites the former one
    // and its reasons.
    Object.assign(ticket, { rating, reasons, rating_date: new Date(at).toISOString() });
    return { rating };
  }),
];
