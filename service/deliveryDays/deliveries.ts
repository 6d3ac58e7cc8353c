/*
 * Sums up the orders of one delivery day, as a short card and as full lists of customers.
 * `progressOf` sorts the orders for both, so the card and the lists agree on which ones were
 * missed. For the lists, `dayDeliveriesOf` puts each order into one section, and `byCustomer` then
 * gathers a section's orders by buyer.
 */
import type {
  DayDeliveries,
  DeliveryBoyInfo,
  DeliveryDetails,
  DeliverySection,
  PaymentModeGroup,
} from '../../src/api/records/deliveryDay';
import type { Reader } from '../neighbourhood/reader';
import { isFirstOfCustomer, newCustomerTips } from '../orders/details';
import { DRIVER } from '../orders/stateBoxes';
import { cashOf, progressOf } from '../trade/deliveryDays';
import { sumOf } from '../trade/money';
import { type Order, payableOf } from '../trade/orders';
import { byCustomer } from './dayCustomer';

const HAND_OVER_CODE = '7305';

/**
 * An open order that has already reached the leader no longer counts as coming, though its
 * customer still waits for it.
 */
const isComing = (order: Order) => progressOf(order) === 'open' && !order.reached.withLeader;

/**
 * Splits by state alone, so each order falls on exactly one side. Whatever isn't delivered stands
 * under `toPay`, missed orders included.
 */
const dayCashOf = (orders: Order[]) => ({
  toPay: cashOf(orders.filter(({ state }) => state !== 'delivered')),
  paid: cashOf(orders.filter(({ state }) => state === 'delivered')),
});

/** A hub's delivery is done once its driver has brought the leader everything. */
export function deliveryDetailsOf(orders: Order[]): DeliveryDetails | undefined {
  if (orders.length === 0) return undefined;
  // One order still on its way is enough: with two at the leader's and a third awaited, the state
  // stays 'Delivery' and the amount is the one to pay.
  const isUnderWay = orders.some(isComing);
  return {
    state: isUnderWay ? 'Delivery' : 'Delivered',
    noOfOrders: orders.length,
    noOfShipments: orders.flatMap(({ shipments }) => shipments).length,
    // The card calls it "Cash Pay" while the driver is awaited, and "Paid" afterwards.
    totalPayableAmount: dayCashOf(orders)[isUnderWay ? 'toPay' : 'paid'],
    usersUnableToDeliver: orders.filter((order) => progressOf(order) === 'missed').length,
  };
}

/**
 * Gives a driver only while at least one order is on the way; otherwise the caller gets undefined
 * and has no one to show.
 */
export function driverOf(orders: Order[]): DeliveryBoyInfo | undefined {
  if (!orders.some(({ state }) => state === 'onTheWay')) return undefined;
  return {
    status: 'ON_THE_WAY',
    delivery_boy_name: DRIVER.full_name,
    delivery_boy_phone: DRIVER.phone_number,
    pl_cx_otp: HAND_OVER_CODE,
  };
}

/**
 * Covers one way of paying, or gives undefined when no order uses it. Orders and amount count in
 * full, but shipments are listed only once their order is packed, so `shipments_list` can be empty
 * beside a real amount.
 */
function paymentGroupOf(all: Order[], mode: Order['payment']): PaymentModeGroup | undefined {
  const orders = all.filter(({ payment }) => payment === mode);
  if (orders.length === 0) return undefined;
  return {
    orders_list: orders.map(({ id }) => id),
    shipments_list: orders.flatMap(({ reached, shipments }) => (reached.packed ? shipments : [])),
    amount: sumOf(orders, payableOf),
  };
}

/**
 * The order of the checks matters: a finished or missed order leaves the waiting sections even
 * when it is the customer's first.
 */
function sectionOf(order: Order, reader: Reader): DeliverySection {
  const progress = progressOf(order);
  if (progress === 'done') return 'usersDelivered';
  if (progress === 'missed') return 'usersUnableToDeliver';
  return isFirstOfCustomer(order, reader) ? 'usersToBeDeliveredFirstTime' : 'usersToBeDelivered';
}

/**
 * `dayDeliveriesOf` walks this list, so a section that `sectionOf` can return must stand here, or
 * its orders would drop out of the day.
 */
const SECTIONS: DeliverySection[] = [
  'usersToBeDeliveredFirstTime',
  'usersToBeDelivered',
  'usersUnableToDeliver',
  'usersDelivered',
];

export function dayDeliveriesOf(orders: Order[], reader: Reader): DayDeliveries {
  const day: DayDeliveries = {};
  const ordersCount: Record<string, number> = {};
  for (const section of SECTIONS) {
    const rows = orders
      .filter((order) => sectionOf(order, reader) === section)
      .map((order) => ({ order }));
    // Counts orders, not people: a buyer with two orders in the section adds 2 here but gets one
    // record below.
    ordersCount[section] = rows.length;
    day[section] = byCustomer(rows, reader, (her) => {
      const hers = her.map(({ order }) => order);
      return {
        orders_list: hers.map(({ id }) => id),
        COD: paymentGroupOf(hers, 'cash'),
        PREPAID: paymentGroupOf(hers, 'online'),
      };
    });
  }
  return {
    ...day,
    ordersCount,
    amount: dayCashOf(orders),
    metadata: { newCxPriorityInfo: newCustomerTips(reader) },
  };
}
