import type { CreatedOrder, OrderCompletion } from '@/api/records/payment';
import type { Answer, Id } from '@/api/reply';

import type { StoredCompletion } from './completions';

/** All that the end of an order needs: it may come after a restart. */
export type SentOrder<Details> = StoredCompletion & { details: Details };

/** `isOnView`: the page of the order's subject is the one on view. */
export type EndedOrder<Details> = SentOrder<Details> & { isOnView: boolean };

/** One kind of thing to pay for. It stands outside any screen, since an order outlives its page. */
export type Purchase<Details, Receipt> = {
  /** The operation that creates such an order. Stored completions are filed under it. */
  name: string;
  /** Throws unless the service has accepted the completion. */
  complete: (completion: OrderCompletion) => Promise<Receipt>;
  onCompleted: (receipt: Receipt, order: EndedOrder<Details>) => void;
  onRefused: (order: EndedOrder<Details>) => void;
  /** The gateway ended with an error, and nothing is completed. */
  onNotPaid: (status: unknown) => void;
  onGatewayOpen?: () => void;
  /** Cash chosen inside the gateway counts as not paid. */
  isOnlineOnly?: boolean;
};

export type OrderRequest<Details> = {
  method: string;
  /** Kept as JSON until the order ends. */
  details: Details;
  create: () => Answer<CreatedOrder>;
};

export type Ending =
  | { kind: 'notStarted' | 'notPaid' | 'unconfirmed' | 'completed' }
  | { kind: 'refused'; error: unknown };

/** Whom or what an order is for. An unconfirmed order blocks its own subject and no other. */
export const orderKey = (leaderId: string, { name }: { name: string }, subject: Id) =>
  `${leaderId}/${name}/${subject}`;
