import { get, post } from './client';
import type {
  SupportItemNode,
  SupportListNode,
  SupportTicketDetails,
  SupportTicketRecord,
  TicketPayloadEntry,
  TicketStatusFilter,
} from './records/support';
import type { Id, Page } from './reply';

export type HelpReply = { config?: SupportListNode | null; tickets?: SupportTicketRecord[] | null };

export type HelpItemReply = { config?: SupportItemNode | null };

type HelpReplies = { LIST: HelpReply; ITEM: HelpItemReply };

type HelpRequest<Type> = { id?: Id; type?: Type; item_id?: Id };

/** With `duplicate`, the problem was reported before and `id` is the earlier ticket's. */
export type RaisedTicket = { id?: Id; duplicate?: boolean };

export type TicketPage = { list?: SupportTicketRecord[]; totalCount?: { count?: number | string } };

type WhichTicket = { ticket_id: Id };

export const getSupportItemOrList = <Type extends keyof HelpReplies>({
  id,
  type,
  item_id,
}: HelpRequest<Type>) => get<HelpReplies[Type]>('support/v2/pl/config', { id, type, item_id });

export const createNewSupportTicket = (body: { response: TicketPayloadEntry[] }) =>
  post<RaisedTicket>('support/pl/new', { body, touches: ['tickets'] });

export const fetchOpenTicketsNew = ({
  filter = 'all',
  limit = 10,
  offset = 0,
}: Page & { filter?: TicketStatusFilter } = {}) =>
  get<TicketPage>('support/pl/get-new', { filter, limit, offset });

export const fetchTicketDetails = (id: Id) =>
  get<SupportTicketDetails>('support/pl/get-ticket', { id });

export const sendReply = (body: WhichTicket & { reply: string }) =>
  post('support/pl/send-reply', { body, touches: [], about: `ticket ${body.ticket_id}` });

export const addTicketRating = (body: WhichTicket & { rating: number; reasons: Id[] }) =>
  post<{ rating?: number }>('support/pl/add-rating', {
    body,
    touches: ['tickets'],
    about: `ticket ${body.ticket_id}`,
    countsOnce: true,
  });

export const cancelTicket = (ticket: WhichTicket) =>
  post('support/pl/cancel-ticket', {
    body: ticket,
    touches: ['tickets'],
    about: `ticket ${ticket.ticket_id}`,
    countsOnce: true,
  });

export const reopenTicket = (ticket: WhichTicket) =>
  post('support/pl/reopen-ticket', {
    body: ticket,
    touches: ['tickets'],
    about: `ticket ${ticket.ticket_id}`,
  });

export const reportSupport = (body: { reportType: string }) =>
  post<{ message?: string }>('/support/v2/pl/report', { body, touches: [] });
