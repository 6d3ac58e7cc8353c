import type { Id } from '../reply';
import type { Amount } from './money';

/** A record of which the service may leave out any field, or send it as null. */
export type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** The names that have a picture of their own. Any other gets a plain one. */
export type OrderStatusIconName =
  | 'OrderPlaced'
  | 'OrderDispatched'
  | 'OrderArrived'
  | 'OrderSuccessful'
  | 'OrderCancelled'
  | 'OrderReturned'
  | 'OrderDelayed';

/** What every kind of order card shows. */
export type OrderSummary = Sparse<{
  order_id: Id;
  /** Ready to show: two blanks, then "DD/MM/YY". */
  created_at: string;
  num_items: number;
  num_quantity: number;
  images: string[];
  user_name: string;
  user_phone: string;
  payable_amount: Amount;
  payment_mode: string;
  order_status: string;
  order_status_icon: string;
  order_status_color: string;
  /** The company delivered it, not the leader. */
  is_delivered_by_pzo: boolean;
  is_commission_received: boolean;
}>;

export type Order = OrderSummary &
  Sparse<{
    user_address: string;
    /** The bill, as it goes to WhatsApp. */
    share_message: string;
    /** Its first character or entry is the number of stars. */
    order_rating: string | (string | number)[];
    order_level: number;
  }>;

export const DELIVERED_LEVEL = 4;

export type OrderPage = { orders?: Order[]; count?: number };

/** An order of custom products, which the leader placed for the shop. */
export type CustomSkuOrder = OrderSummary & Sparse<{ juspay_order_id: Id }>;

export type GroupBuyOffer = Sparse<{
  id: Id;
  group_buy_image: string;
  group_buy_banner: string;
  pl_order_details_screen_title: string;
  pl_order_details_screen_message: string;
  homepage_card_color: string;
  homepage_text_color: string;
  pl_share_message: string;
  pl_share_link: string;
}>;
