import type { Id } from '../reply';

export type CartLine = {
  sku_id: Id;
  quantity?: number;
  user_id?: Id;
  /** A line that came with an offer: its quantity can't be changed. */
  discounted_product?: boolean;
};

export type CartTotal = { total?: number };

export type CartReply = { result?: CartLine[]; cartTotal?: CartTotal };
