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
export type CreatedOrder = OpenRecord & { order_id?: Id; juspayProcessPayload?: OpenRecord };

/** After an online payment it also carries the fields of the gateway's result. */
export type OrderCompletion = OpenRecord & { is_cod: 'YES' | 'NO'; order_id: Id };
