import { get, post } from './client';
import type { SupportTreeNode } from './records/support';
import type { Id, OpenRecord, Page } from './reply';

export type HelpRequest = { id?: Id; type?: 'LIST' | 'ITEM'; item_id?: Id };

/** A "LIST" answers with `config` and `tickets`, an "ITEM" with one form item. */
export type HelpReply = OpenRecord & { config?: SupportTreeNode; tickets?: OpenRecord[] };

export type TicketPage = { list?: OpenRecord[]; totalCount?: { count?: number | string } };

type WhichTicket = { ticket_id: Id };

export const getSupportItemOrList = ({ id, type, item_id }: HelpRequest) =>
  get<HelpReply>('support/v2/pl/config', { id, type, item_id });

/** With `duplicate`, the problem was reported before and `id` is the earlier ticket's. */
export const createNewSupportTicket = (body: { response: unknown }) =>
  post<OpenRecord & { id?: Id; duplicate?: boolean }>('support/pl/new', body);

export const fetchOpenTicketsNew = ({
  filter = 'all',
  limit = 10,
  offset = 0,
}: Page & { filter?: string } = {}) =>
  get<TicketPage>('support/pl/get-new', { filter, limit, offset });

export const fetchTicketDetails = (id: Id) => get<OpenRecord>('support/pl/get-ticket', { id });

export const sendReply = (body: WhichTicket & { reply: string | OpenRecord }) =>
  post('support/pl/send-reply', body);

export const addTicketRating = (body: WhichTicket & { rating: number; reasons: Id[] }) =>
  post<{ rating?: number }>('support/pl/add-rating', body);

export const cancelTicket = (ticket: WhichTicket) => post('support/pl/cancel-ticket', ticket);

export const reopenTicket = (ticket: WhichTicket) => post('support/pl/reopen-ticket', ticket);

export const reportSupport = (body: { reportType: string }) =>
  post<{ message?: string }>('/support/v2/pl/report', body);
