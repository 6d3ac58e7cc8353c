/*
 * Serves the help tree and takes in new problems. The app walks the tree node by node through the
 * config route, collects answers on the way and posts them to open a ticket. Each route gets its
 * texts in the reader's language, and a request that cannot be met is refused with status 400.
 */
import type { TicketPayloadEntry } from '../../src/api/records/support';
import { recordsIn } from '../../src/api/reply';
import type {
  createNewSupportTicket,
  getSupportItemOrList,
  reportSupport,
} from '../../src/api/support';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { ROOT_LIST } from '../support/lists';
import { itemNodeOf, listNodeOf } from '../support/nodes';
import { raiseTicket } from '../support/raiseTicket';
import { ticketRecordOf, ticketsOf } from '../support/tickets';
import { askedOrder } from './asked';
import { requiredText, textOf } from './input';

const RECENT_TICKETS = 3;

export const supportRoutes: ApiRoute[] = [
  get<typeof getSupportItemOrList>('/support/v2/pl/config').answer((call) => {
    const reader = readerOf(call);
    const { say, ledger, leader } = reader;
    const { id = '', type, item_id } = call.query;
    // A function, so that the refusal happens only when the lookup on the left of ?? finds no
    // node.
    const missing = () => refuse(400, say('यह पेज नहीं मिला', 'This page was not found'));
    // Any type other than ITEM falls through and is looked up as a list.
    if (type === 'ITEM') return { config: itemNodeOf(id, textOf(item_id), reader) ?? missing() };

    // Only the root list shows recent tickets, at most three; every other list gets an empty
    // array.
    const recent = id === ROOT_LIST ? ticketsOf(ledger, leader.phone).slice(0, RECENT_TICKETS) : [];
    return {
      config: listNodeOf(id, reader) ?? missing(),
      tickets: recent.map((ticket) => ticketRecordOf(ticket, say)),
    };
  }),

  post<typeof reportSupport>('/support/v2/pl/report').answer((call) => {
    const { say } = readerOf(call);
    requiredText(call.body.reportType, say('समस्या चुनें', 'Choose a problem'));
    return { message: say('बताने के लिए धन्यवाद, हम जाँच करेंगे', 'Thank you, we will look into it') };
  }),

  post<typeof createNewSupportTicket, { response?: TicketPayloadEntry[] }>(
    '/support/pl/new',
  ).answer((call) => {
    const reader = readerOf(call);
    const answers = recordsIn(call.body.response);
    if (answers.length === 0) refuse(400, reader.say('समस्या चुनें', 'Choose a problem'));
    // Not every problem concerns an order. Without an ORDER_ITEMS answer the ticket is raised with
    // no order; with one, askedOrder has to accept the chosen value first.
    const choice = answers.find(({ render }) => render === 'ORDER_ITEMS');
    return raiseTicket(reader, answers, choice && askedOrder(call, choice.value));
  }),
];
