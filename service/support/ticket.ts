import type { SupportTicketDetails, TicketConversationEntry } from '../../src/api/records/support';
import type { Words } from '../neighbourhood/language';
import type { Order } from '../trade/orders';

/** What somebody wrote, or words for a reader of either language. */
export type Wording = string | Words;

type Worded = 'subject' | 'description_new' | 'conversations';

/** Kept under the names that the API gives it, so that fields can be laid over it. */
export type Ticket = Omit<SupportTicketDetails, Worded | 'app_status'> & {
  ticket_id: number;
  leaderPhone: string;
  subject: Wording;
  description_new: Wording;
  /** The newest first. */
  conversations: (Omit<TicketConversationEntry, 'body'> & { body: Wording })[];
  /** The choices that led to it: the same choices are the same problem. */
  problem?: string;
  /** Given with a low rating. */
  reasons?: string[];
};

export const aboutOrder = (order: Order | undefined) =>
  order && {
    cf_order_id: String(order.id),
    cf_cx_name: order.buyer.name,
    cf_cx_phone_no: order.buyer.phone,
  };
