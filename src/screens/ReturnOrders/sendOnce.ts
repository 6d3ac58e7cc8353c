import { getOrderDetailByIdV2 } from '@/api/orders';
import type { OrderReturnData } from '@/api/records/orderDetails';
import { type Answer, type Id, recordsIn } from '@/api/reply';
import { createCXRTO, getRvpOrderDetails } from '@/api/returns';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';

/** Whether the service holds the request. Nothing when it could not be asked. */
type Look = () => Promise<boolean | undefined>;

/** The requests that got no answer. They outlive their form: the leader may open it anew. */
const unanswered = new Map<string, Look>();

/**
 * `ifAccepted` for a request that must not be booked twice. After a try without an answer it first
 * looks at what the service holds: a request found there counts as accepted, without a body.
 */
async function sendOnce<Body>(subject: string, send: () => Answer<Body>, look: Look) {
  const lookForEarlier = unanswered.get(subject);
  if (lookForEarlier) {
    const hasArrived = await lookForEarlier();
    if (hasArrived === undefined) return undefined;
    unanswered.delete(subject);
    if (hasArrived) return { body: undefined };
  }
  return ifAccepted(ifLost(send(), () => unanswered.set(subject, look)));
}

export const entryOf = (held: OrderReturnData | undefined, itemId: Id | null | undefined) =>
  recordsIn(held?.items).find((one) => String(one.order_item_id) === String(itemId));

type Product = { orderId: Id; itemId: Id | null | undefined; isReturnable: boolean };

/** A product's request has arrived when it could be returned before, and no longer can. */
export const requestOnce = <Body>(product: Product, send: () => Answer<Body>) =>
  sendOnce(`${product.orderId} ${product.itemId}`, send, async () => {
    if (!product.isReturnable) return false;
    const held = await ifAccepted(getRvpOrderDetails(product.orderId));
    const entry = entryOf(held?.body, product.itemId);
    return held && !!entry && !entry.enable_return;
  });

export const declareOnce = (orderId: Id) =>
  sendOnce(
    String(orderId),
    () => createCXRTO(orderId),
    async () => {
      const held = await ifAccepted(getOrderDetailByIdV2({ orderId }));
      return held && !!held.body?.cx_rto_details;
    },
  );
