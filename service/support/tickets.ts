import {
  type SupportTicketDetails,
  type SupportTicketRecord,
  TICKET_STATUS_WORDS,
  type TicketConversationEntry,
} from '../../src/api/records/support';
import { defineBook, type Ledger } from '../ledger';
import type { Say } from '../neighbourhood/language';
import { firstTickets } from './firstTickets';
import type { Ticket, Wording } from './ticket';

export const tickets = defineBook<Ticket[]>('tickets', firstTickets);

/** The newest first. */
export const ticketsOf = (ledger: Ledger, phone: string) =>
  ledger
    .open(tickets)
    .filter(({ leaderPhone }) => leaderPhone === phone)
    .reverse();

export function stateOf({ cancelled_at, resolved_at }: Ticket) {
  if (cancelled_at) return 'cancelled';
  return resolved_at ? 'solved' : 'processing';
}

export const isOpen = (ticket: Ticket) => stateOf(ticket) === 'processing';

export const read = (wording: Wording | undefined, say: Say) =>
  typeof wording === 'string' || !wording ? wording : say(...wording);

export const ticketRecordOf = (ticket: Ticket, say: Say): SupportTicketRecord => ({
  ticket_id: ticket.ticket_id,
  subject: read(ticket.subject, say),
  created_at: ticket.created_at,
  cancelled_at: ticket.cancelled_at ?? null,
  resolved_at: ticket.resolved_at ?? null,
  app_status: TICKET_STATUS_WORDS[stateOf(ticket)],
  rating: ticket.rating ?? null,
  rating_date: ticket.rating_date ?? null,
  edit_ticket: ticket.edit_ticket ?? (stateOf(ticket) === 'solved' && !!ticket.rating),
  cf_issue_level_1: ticket.cf_issue_level_1,
});

export const ticketDetailsOf = (ticket: Ticket, say: Say): SupportTicketDetails => ({
  ...ticketRecordOf(ticket, say),
  cf_order_id: ticket.cf_order_id ?? null,
  cf_cx_name: ticket.cf_cx_name ?? null,
  cf_cx_phone_no: ticket.cf_cx_phone_no ?? null,
  description_new: read(ticket.description_new, say),
  conversations: ticket.conversations.map((message): TicketConversationEntry => ({
    ...message,
    body: read(message.body, say),
  })),
});
