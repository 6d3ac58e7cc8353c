/*
 * Lists the orders a leader still has to hand over, a page at a time, and takes her report that
 * one could not be delivered. The list sends the allowed reasons along with the orders, and the
 * report accepts only a reason from that same table. A report names items rather than an order, so
 * the order is first found through its lines.
 */
import { format } from 'date-fns/format';

import type { getDeliveriesList, markOrderAsNotDelivered } from '../../src/api/deliveries';
import type { DeliveryListOrder } from '../../src/api/records/deliveryDay';
import type { Say, Words } from '../neighbourhood/language';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { ordersOf } from '../trade/books';
import { ordersToHandOver } from '../trade/deliveryDays';
import { sumOf } from '../trade/money';
import { type Order, payableOf } from '../trade/orders';
import { reportNotDelivered } from '../trade/steps/reports';
import { pageOf, textOf, textsOf } from './input';

/**
 * The keys travel to the app and come back in the report, so a renamed key is refused when an app
 * still sends the old one. The words stand in the order Hindi, English, as say takes them.
 */
const REASONS: Record<string, Words> = {
  CX_NOT_AT_HOME: ['ग्राहक घर पर नहीं थे', 'The customer was not at home'],
  CX_UNREACHABLE: ['ग्राहक का फ़ोन नहीं लगा', 'The customer did not pick up the phone'],
  CX_HAS_NO_CASH: ['ग्राहक के पास पैसे नहीं थे', 'The customer had no cash'],
  CX_WANTS_LATER: ['ग्राहक ने बाद में मँगाया है', 'The customer wants it later'],
  ADDRESS_NOT_FOUND: ['पता नहीं मिला', 'I could not find the address'],
};

/**
 * num_items counts lines and num_quantity counts pieces: lines of 2 and 3 pieces give 2 and 5. The
 * delivery day is read at noon local time, because a bare date would be read as midnight UTC and
 * could print as the day before in zones west of it.
 */
const rowOf = (order: Order, say: Say): DeliveryListOrder => ({
  order_id: order.id,
  user_name: order.buyer.name,
  user_phone: order.buyer.phone,
  num_items: order.lines.length,
  num_quantity: sumOf(order.lines, ({ quantity }) => quantity),
  payable_amount: payableOf(order),
  payment_mode: order.payment === 'cash' ? say('कैश', 'Cash') : say('ऑनलाइन', 'Online'),
  item_ids: order.lines.map(({ id }) => id),
  delivered_at: format(new Date(`${order.deliveryDay}T12:00`), 'd MMMM, yyyy'),
  undelivered_to_cx_reason: order.notDeliveredReason,
});

/** The orders that wait for their customers, and the report that one could not be handed over. */
export const deliveriesListRoutes: ApiRoute[] = [
  get<typeof getDeliveriesList>('/leader/deliveries-list').answer((call) => {
    const { leader, say } = readerOf(call);
    // The whole list is kept so that count gives the full number of orders, not the length of the
    // page.
    const orders = ordersToHandOver(call.ledger, leader.phone);
    return {
      orders: pageOf(orders, call.query).map((order) => rowOf(order, say)),
      count: orders.length,
      undeliveredReasons: Object.entries(REASONS).map(([value, words]) => ({
        value,
        label: say(...words),
      })),
    };
  }),
  post<typeof markOrderAsNotDelivered>('/leader/mark-cx-order-as-not-delivered').answer((call) => {
    const { leader, say } = readerOf(call);
    // Item ids are compared as text, which is why the order's own ids go through String below.
    const items = textsOf(call.body.item_ids);
    const reason = textOf(call.body.undelivered_reason);
    // One matching item is enough to pick the order, and the search covers only this leader's
    // orders. refuse must not return here, since order is used as found afterwards.
    const order =
      ordersOf(call.ledger, leader.phone).find(({ lines }) =>
        lines.some(({ id }) => items.includes(String(id))),
      ) ?? refuse(400, say('यह ऑर्डर नहीं मिला', 'This order was not found'));
    // hasOwn keeps out inherited names such as toString, which a plain lookup would find. Both
    // checks come before the report, so a refused call records nothing.
    if (!Object.hasOwn(REASONS, reason)) refuse(400, say('कोई वजह चुनें', 'Choose a reason'));
    reportNotDelivered(call.ledger, order, reason);
    return { success: true };
  }),
];
