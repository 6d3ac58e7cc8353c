import type { Manner } from '@/api/client';
import type { CreatedOrder, OrderCompletion } from '@/api/records/payment';
import type { Answer, Id } from '@/api/reply';
import type { StoredOrder } from '@/store/storedOrders';

import type { payAtGateway } from './payAtGateway';

export type EndedOrder<Details> = StoredOrder<Details> & {
  customerId?: Id;
  /** The page of the order's subject is the one on view. */
  isOnView: boolean;
  /** The app sent it again by itself: she may be on any screen, busy with something else. */
  isUnasked: boolean;
};

/** How a completion is sent. A repeat may find that the service has taken it already. */
export type Sending = Manner & { isRepeat: boolean };

/** One kind of thing to pay for. It stands outside any screen, since an order outlives its page. */
export type Purchase<Details, Receipt> = {
  /** Its orders are stored under it, so it never changes. */
  name: string;
  /** Whom messages on other screens name. */
  customerOf?(details: Details): Id;
  /** Throws unless the service has accepted the completion. */
  complete(completion: OrderCompletion, sending: Sending): Promise<Receipt>;
  onCompleted(receipt: Receipt, order: EndedOrder<Details>): void;
  onRefused(order: EndedOrder<Details>): void;
  /** The gateway ended with an error, and nothing is completed. */
  onNotPaid(status: unknown, order: EndedOrder<Details>): void;
  onGatewayOpen?(): void;
  /** For a page that goes on offering its button instead of showing `UnconfirmedOrder`. */
  onUnconfirmed?(order: StoredOrder): void;
  /** Cash chosen inside the gateway counts as not paid. */
  isOnlineOnly?: boolean;
  /** After the gateway's time-out, too, the bank may take the money: the order is kept, to be sent again. */
  outlastsTimeOut?: boolean;
  /** Each payment counts by itself: when one is completed, the others under its key are still sent. */
  countsEach?: boolean;
};

export type OrderRequest<Details> = {
  method: string;
  /** Kept as JSON until the order ends. */
  details: Details;
  create: () => Answer<CreatedOrder>;
  /** For a page with a gateway access of its own. */
  openGateway?: typeof payAtGateway;
};

export type Ending =
  | { kind: 'notStarted' | 'notPaid' | 'unconfirmed' | 'completed' }
  | { kind: 'refused'; error: unknown };
