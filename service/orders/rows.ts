/*
 * Turns orders into the flat records that the app reads. orderRowOf serves a customer's order, and
 * customOrderRowOf serves a leader's own order of shop supplies. Wording, dates and colours come
 * from wording.ts, in the reader's language where there is a choice. The customer's row takes its
 * look from statusOf, so lateness counts there, while the other looks its status up in a fixed
 * table.
 */
import {
  type CustomSkuOrder,
  DELIVERED_LEVEL,
  type Order as Row,
} from '../../src/api/records/order';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { shopSupplies } from '../catalogue/shopSupplies';
import type { Reader } from '../neighbourhood/reader';
import type { CustomOrder } from '../trade/customOrders';
import { sumOf } from '../trade/money';
import { type Order, type OrderState, payableOf, skuOf } from '../trade/orders';
import { billOf } from './bill';
import { createdAtText, paymentText, STATUSES, statusOf } from './wording';

/**
 * Several states share a level, so a state can't be read back from it. Cancelled and returned both
 * drop to 0.
 */
const LEVELS: Record<OrderState, number> = {
  cancelled: 0,
  returned: 0,
  placed: 1,
  packed: 1,
  atHub: 2,
  onTheWay: 2,
  withLeader: 3,
  delivered: DELIVERED_LEVEL,
};

/**
 * Lines of 3 and 1 pieces give num_items 2 and num_quantity 4. A late order changes its words and
 * icon through statusOf, but order_level follows the stored state and stays 3.
 */
export function orderRowOf(order: Order, { say, origin }: Reader): Row {
  const { buyer, lines, rating } = order;
  const { words, icon, color } = statusOf(order);
  return {
    order_id: String(order.id),
    created_at: createdAtText(order.placedAt),
    num_items: lines.length,
    num_quantity: sumOf(lines, ({ quantity }) => quantity),
    images: lines.map((line) => productPictureAddress(origin, skuOf(line))),
    user_name: buyer.name,
    user_phone: buyer.phone,
    user_address: buyer.address ?? '',
    payable_amount: payableOf(order),
    payment_mode: paymentText(order.payment, say),
    order_status: say(...words),
    order_status_icon: icon,
    order_status_color: color,
    order_level: LEVELS[order.state],
    order_rating: rating ? String(rating.stars) : null,
    share_message: billOf(order, say),
    is_delivered_by_pzo: !!order.isDeliveredByCompany,
    is_commission_received: order.state === 'delivered',
  };
}

const CUSTOM_LOOKS = {
  PAID: STATUSES.placed,
  DELIVERED: STATUSES.delivered,
  CANCELLED: STATUSES.cancelled,
};

/**
 * images stays undefined when no supply has the order's skuId.
 */
export const customOrderRowOf = (order: CustomOrder, reader: Reader): CustomSkuOrder => ({
  order_id: order.id,
  juspay_order_id: String(order.id),
  created_at: createdAtText(order.placedAt),
  num_items: 1,
  num_quantity: order.quantity,
  images: shopSupplies(reader).find(({ sku_id }) => sku_id === order.skuId)?.product_images,
  user_name: reader.leader.record.name,
  user_phone: order.leaderPhone,
  payable_amount: order.price * order.quantity,
  payment_mode: paymentText(order.payment, reader.say),
  order_status: order.status,
  order_status_icon: CUSTOM_LOOKS[order.status].icon,
  order_status_color: CUSTOM_LOOKS[order.status].color,
});
