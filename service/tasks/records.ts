/*
 * Turns the tasks of the book into the records that the API types describe. The cart and the
 * cashback records both start from `customerRecordOf`, which joins what was stored with the task
 * to what the ledger says now: whether the goal is reached and whether the customer still belongs
 * to the leader. Each then adds its own view of the cart and the best coupon for it. Promotion
 * tasks take a separate path and draw their texts from `POSTS` by position.
 */
import { roundToPaise, rupees } from '../../src/api/records/money';
import type { PromotionItem, SubTaskRecord } from '../../src/api/records/task';
import { variantOf } from '../catalogue/records';
import { linesInCart } from '../checkout/bill';
import { COUPONS, discountOn } from '../checkout/coupons';
import { pictureAddress, videoAddress } from '../media/addresses';
import { shopLinkOf } from '../neighbourhood/appLinks';
import type { Reader } from '../neighbourhood/reader';
import { sumOf } from '../trade/money';
import { goodsValueOf, type LineTerms, type Order, payableOf, skuOf } from '../trade/orders';
import { type CustomerTask, goalOf, isConnected, type PromotionTask } from './book';
import { MESSAGES, POSTS } from './wording';

function itemOf(reader: Reader, line: LineTerms) {
  const { product_name_en, product_name_hi, product_image } = variantOf(skuOf(line), reader);
  const { quantity, price, mrp } = line;
  return { product_name_en, product_name_hi, product_image, quantity, price, mrp };
}

/** In whole rupees, so that they still add up when the app has cut off each one's paise. */
function wholeParts(amounts: number[]) {
  // Running totals are cut to whole rupees, and each part is the step from one total to the next.
  // Three amounts of 10.60 run to 10.60, 21.20 and 31.80, cut to 10, 21 and 31, so the parts are
  // 10, 11 and 10. Cutting each amount alone would give 30 instead of 31.
  const upTo = (count: number) => Math.trunc(sumOf(amounts.slice(0, count), Number));
  return amounts.map((_, place) => upTo(place + 1) - upTo(place));
}

/** With what was paid and earned: the app adds these up without their quantities. */
function orderedItemsOf(reader: Reader, { lines, ...bill }: Order) {
  // Spreads the difference between the goods value and the payable sum evenly over the lines. With
  // goods of 500 and 450 payable the share is 0.9, so two units at 100 show as 180. The goods
  // value must not be zero, as it is the divisor.
  const paidShare = payableOf({ lines, ...bill }) / goodsValueOf(lines);
  const paid = wholeParts(lines.map(({ price, quantity }) => price * quantity * paidShare));
  const earned = wholeParts(lines.map(({ commission, quantity }) => commission * quantity));
  // `itemOf` is spread first, so that the totals of the line replace its price and mrp for one
  // unit.
  return lines.map((line, place) => ({
    ...itemOf(reader, line),
    price: paid[place],
    mrp: roundToPaise(line.mrp * line.quantity),
    commission: earned[place],
  }));
}

/** The cart as it is now; once it is empty, as it was. */
export function cartOf({ ledger }: Reader, task: CustomerTask): LineTerms[] {
  // The stored copy keeps an abandoned cart's task from losing its lines once the customer has
  // ordered or emptied the cart.
  const lines = linesInCart(ledger, task.customer.id);
  return lines.length > 0 ? lines : task.cart;
}

function bestCouponFor(lines: LineTerms[]) {
  const offers = COUPONS.map((coupon) => ({
    code: coupon.code,
    off: discountOn(goodsValueOf(lines), coupon),
  }));
  // Sorting is stable, so of two coupons with the same discount the one listed first in `COUPONS`
  // wins.
  const [best] = offers.toSorted((one, other) => other.off - one.off);
  // A best discount of 0 gives no coupon at all. The title rounds down, so 74.85 off is announced
  // as 74 and promises no more than is given.
  return best?.off ? { title: rupees(Math.floor(best.off)), coupon: best.code } : undefined;
}

function customerRecordOf(reader: Reader, task: CustomerTask): SubTaskRecord {
  const { ledger, leader } = reader;
  // Looked up on each call and not stored, so if that order is cancelled later, the goal fields go
  // back to null unless another order of hers counts. A time marked on the task itself comes
  // before the time of the order.
  const goal = goalOf(ledger, task);
  return {
    id: task.id,
    entity_id: task.customer.id,
    user_name: task.customer.name,
    user_phone: task.customer.phone,
    new_user: !task.customer.hasOrdered,
    is_customer_connected: isConnected(ledger, leader, task),
    task_done_at: task.doneAt ?? goal?.placedAt ?? null,
    comment: task.comment ?? null,
    cashback_amount: task.cashback?.amount ?? null,
    goal_achieved: goal ? true : null,
    goal_achieved_data: goal ? orderedItemsOf(reader, goal) : null,
    goal_achieved_view: goal && task.isGoalSeen ? true : null,
  };
}

export function cartRecordsOf(reader: Reader, task: CustomerTask): SubTaskRecord[] {
  const lines = cartOf(reader, task);
  const common = {
    ...customerRecordOf(reader, task),
    coupon: bestCouponFor(lines),
    whatsAppTemplate: reader.say(...MESSAGES[task.type]),
  };
  // One record for each cart line, all with the same task id: a cart of three lines gives three
  // records that differ only in their item fields.
  return lines.map((line) => ({ ...common, ...itemOf(reader, line) }));
}

/**
 * Reads only the present cart, without the fallback of `cartOf`, because the value and the coupon
 * must fit what she could order now.
 */
export function cashbackRecordOf(reader: Reader, task: CustomerTask): SubTaskRecord {
  const lines = linesInCart(reader.ledger, task.customer.id);
  const offer = bestCouponFor(lines);
  return {
    ...customerRecordOf(reader, task),
    expires_at: task.cashback?.expiresAt,
    cartvalue: goodsValueOf(lines),
    couponcode: offer?.coupon,
    coupon_discount: offer?.title,
  };
}

export function promotionItemOf(
  { leader, say, origin }: Reader,
  task: PromotionTask,
): PromotionItem {
  // `task.post` is a position in `POSTS`, stored with the task.
  const { title, message, motif, colours, isVideo } = POSTS[task.post]!;
  return {
    id: task.id,
    banner_image: pictureAddress(origin, { title: say(...title), motif, colours, height: 340 }),
    video_link: isVideo ? videoAddress(origin, 'landscape') : null,
    share_message: say(...message),
    link: shopLinkOf(Number(leader.record.id)),
    task_done_at: task.doneAt ?? null,
  };
}
