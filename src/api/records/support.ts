import type { Id } from '../reply';
import type { Amount } from './money';
import type { OrderSummary, Sparse } from './order';

export type SupportNextAction =
  | 'GOTO_ITEM'
  | 'GOTO_LIST'
  | 'GOTO_SUPPORT_TICKETS'
  | 'ORDER_DETAILS'
  | 'REPORT'
  | 'CHANGE_ADDRESS'
  | 'UPDATE_BANK_DETAILS'
  | 'CHANGE_KYC'
  | 'EXIT';

/** A place in the help tree, and what follows it. A list's row is no more than this. */
export type SupportTreeNode = Sparse<{
  title: string;
  render: string;
  nextAction: SupportNextAction;
  nextId: string;
  dataKey: string;
  dataValue: string;
  /** "EXIT" ends the walk as soon as the node is reached. */
  item_type: string;
  /** Whether a walk that ends here raises a ticket. */
  createTicket: boolean;
  query_item_id: Id;
}>;

export type SupportSection = Sparse<{ title: string; render: string; data: SupportTreeNode[] }>;

export type DissatisfactionReason = { label: string; value: Id };

export type SupportListNode = SupportTreeNode &
  Sparse<{ children: SupportSection[]; plTicketDisSatisfactionReasons: DissatisfactionReason[] }>;

export type SupportInputType =
  | 'input'
  | 'textarea'
  | 'textarea_number'
  | 'images'
  | 'plain_text'
  | 'submit'
  | 'button'
  | 'button_link'
  | 'voice';

export type SupportFormItem = Sparse<{
  inputType: SupportInputType;
  dataKey: string;
  label: string;
  content: string;
}>;

export type SupportOrderRecord = Sparse<{
  order_id: Id;
  /** A date-time. */
  created_at: string;
  items: Sparse<{ product_image: string }>[];
  num_items: number;
  num_quantity: number;
  user_name: string;
  user_phone: string;
  collectible_amount: Amount;
  payment_status: string;
  order_status: string;
  order_status_color: string;
}>;

export type SupportItemNode = SupportTreeNode &
  (
    | { render: 'FORM'; children?: SupportFormItem[] | null }
    | { render: 'ORDER_ITEMS'; children?: SupportOrderRecord[] | null }
    | { render?: null }
  );

/** Texts and photo addresses by field. Under "inputType": the kind of the field changed last. */
export type FormAnswers = Record<string, string | string[]>;

/** What a row says, the id of a chosen order, or a form's answers. */
export type TicketAnswer = Id | FormAnswers;

/** One answer on the way to a ticket: the question, the kind of control, and what was given. */
export type TicketPayloadEntry = { dataKey: string; render?: string; value: TicketAnswer };

/** The service's words for a ticket's state, Hindi for every leader. */
export const TICKET_STATUS_WORDS = {
  processing: 'प्रोसेसिंग',
  solved: 'साल्व्ड',
  cancelled: 'कैंसिल्ड',
} as const;

export type TicketStatusFilter = 'all' | keyof typeof TICKET_STATUS_WORDS;

export type SupportTicketRecord = { ticket_id: Id } & Sparse<{
  subject: string;
  created_at: string;
  cancelled_at: string;
  /** The latest resolution. */
  resolved_at: string;
  app_status: string;
  rating: number | string;
  rating_date: string;
  /** The rating may be changed. */
  edit_ticket: boolean;
  cf_issue_level_1: string;
}>;

export type TicketConversationEntry = Sparse<{
  created_at: string;
  /** HTML, like `body_new`, which takes its place. */
  body: string;
  body_new: string;
  /** It came in to the support desk: the leader wrote it. */
  incoming: boolean;
}>;

export type SupportTicketDetails = SupportTicketRecord &
  Sparse<{
    cf_order_id: Id;
    cf_cx_name: string;
    cf_cx_phone_no: string;
    /** HTML. */
    description_new: string;
    /** The newest first. */
    conversations: TicketConversationEntry[];
  }>;

type ItemList = Sparse<{
  items: Sparse<{ product_image: string }>[];
  item_list_status: string;
  item_list_status_icon: string;
  item_list_status_color: string;
}>;

/** The older form of an order, which a ticket shows. */
export type TicketOrder = OrderSummary & Sparse<{ user_address: string; itemLists: ItemList[] }>;
