import type { Id, OpenRecord } from '../reply';

export type OrderTerms = {
  language?: string;
  paymentMethod?: string;
  groupBuy?: boolean;
  fromCart?: boolean;
  removeUnavailable?: boolean;
  trackingInfo?: OpenRecord;
};

/** An order that waits to be completed. The payload comes with an online payment only. */
export type CreatedOrder = { order_id?: Id; juspayProcessPayload?: OpenRecord };

/** After an online payment it also carries the fields of the gateway's result. */
export type OrderCompletion = OpenRecord & { is_cod: 'YES' | 'NO'; order_id: Id };

/** One of the orders that a cart was split into. */
export type SplitOrder = {
  order_id?: Id;
  /** The expected delivery date, as it is shown. */
  edd?: string | null;
  num_items?: number;
  num_quantity?: number;
  item_photos?: string[] | null;
};

export type BillingLine = { text?: string; value?: string; bold?: boolean; amountGreen?: boolean };
