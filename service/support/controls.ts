import { get, put, refuse, type Route } from '../router';
import { isOpen, read, tickets } from './tickets';

/** The support desk's side of the tickets, for the phone page and for tests. */
export const ticketControls: Route[] = [
  get('/_local/tickets', ({ ledger }) =>
    ledger
      .open(tickets)
      .filter(isOpen)
      .map((ticket) => ({ ...ticket, subject: read(ticket.subject, (_, english) => english) }))
      .reverse(),
  ),
  put('/_local/tickets/:id', ({ ledger, params, body }) => {
    const ticket =
      ledger.open(tickets).find(({ ticket_id }) => String(ticket_id) === params.id) ??
      refuse(404, 'There is no such ticket.');
    return Object.assign(ticket, body);
  }),
];
