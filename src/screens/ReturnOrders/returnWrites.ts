/*
 * Pairs each of the two return writes with a key and with a look at the service that tells whether
 * an earlier try arrived. The product request also hands over its input, so that a changed ticket
 * can be told from the same one.
 */
import { getOrderDetailByIdV2 } from '@/api/orders';
import { bodyOf } from '@/api/outcome';
import type { OrderReturnData } from '@/api/records/orderDetails';
import { type Answer, type Id, recordsIn } from '@/api/reply';
import { createCXRTO, getRvpOrderDetails } from '@/api/returns';
import { sendOnce } from '@/behaviour/sendOnce';

/**
 * Ids are compared as text, so 12 and '12' match.
 */
export const entryOf = (held: OrderReturnData | undefined, itemId: Id | null | undefined) =>
  recordsIn(held?.items).find((one) => String(one.order_item_id) === String(itemId));

type Product = { orderId: Id; itemId: Id | null | undefined; isReturnable: boolean };

/** A product's request has arrived when it could be returned before, and no longer can. */
export const requestOnce = <Body>(product: Product, input: object, send: () => Answer<Body>) =>
  sendOnce(
    `return ${product.orderId} ${product.itemId}`,
    send,
    async () => {
      // An item that wasn't returnable to begin with would look the same after a lost request, so
      // its state proves nothing.
      if (!product.isReturnable) return false;
      const entry = entryOf(bodyOf(await getRvpOrderDetails(product.orderId)), product.itemId);
      return !!entry && !entry.enable_return;
    },
    { input, standsAlone: true },
  );

/**
 * An order that carries cx_rto_details already has its declaration.
 */
export const declareOnce = (orderId: Id) =>
  sendOnce(
    `whole return ${orderId}`,
    () => createCXRTO(orderId),
    async () => !!bodyOf(await getOrderDetailByIdV2({ orderId }))?.cx_rto_details,
  );
