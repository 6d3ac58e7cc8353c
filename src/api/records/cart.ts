import type { Id, OpenRecord } from '../reply';

export type CartLine = OpenRecord & {
  sku_id: Id;
  quantity?: number;
  user_id?: Id;
  /** A line that came with an offer: its quantity can't be changed. */
  discounted_product?: boolean;
};

export type CartTotal = OpenRecord & { total?: number };

export type CartReply = { result?: CartLine[]; cartTotal?: CartTotal };
