/*
 * Builds the answer to a booking: sums for the whole order, an entry for each of its child orders,
 * the rows of the bill and the commission. The sums are worked out from the order, while the
 * billing rows come from the bill, so the caller must pass two that belong together.
 */
import type { CompletedOrder } from '../../src/api/checkout';
import { productPictureAddress } from '../catalogue/pictures/routes';
import type { Reader } from '../neighbourhood/reader';
import { sumOf } from '../trade/money';
import { commissionOn, goodsValueOf, linesOf, type Order, payableOf, skuOf } from '../trade/orders';
import { type Bill, billRows, sayDay } from './bill';

/** What the app is told about an order that has just been booked from that bill. */
export function receiptOf(order: Order, bill: Bill, { say, origin }: Reader): CompletedOrder {
  // An order that isn't paid in cash has 0 left to collect, yet `amount_after_discount` still
  // shows its full payable sum.
  const isCash = order.payment === 'cash';
  return {
    eventPayload: {
      order_id: order.id,
      payment_method: isCash ? 'COD' : 'PAID',
      cart_value: goodsValueOf(order.lines),
      amount_after_discount: payableOf(order),
      collectible_amount: isCash ? payableOf(order) : 0,
      cart_items: order.lines.map(({ skuId, quantity, price }) => ({
        sku_id: skuId,
        quantity,
        price,
      })),
    },
    orders: order.children.map((child) => {
      // Lines and pieces are counted apart: a child with lines of 3 and 1 pieces has 2 items, a
      // quantity of 4 and 2 photos.
      const lines = linesOf(order, child);
      return {
        order_id: child.id,
        edd: sayDay(say, child.deliveryDay),
        num_items: lines.length,
        num_quantity: sumOf(lines, ({ quantity }) => quantity),
        item_photos: lines.map((line) => productPictureAddress(origin, skuOf(line))),
      };
    }),
    billingDetails: billRows(bill, say).map(({ text, amount, amountGreen, borderTop }) => ({
      text,
      value: amount,
      amountGreen,
      bold: borderTop,
    })),
    commission: commissionOn(order.lines),
  };
}
