import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { roundToPaise } from '../../src/api/records/money';
import { type Sku, skuById } from '../catalogue/shelves';
import { termsOf } from '../catalogue/terms';
import type { Customer } from '../neighbourhood/customers';
import type { Day } from '../neighbourhood/days';
import type { Leader } from '../neighbourhood/leaders';
import type { Point } from '../neighbourhood/town';
import { sumOf } from './money';

/** From the warehouse, over the hub and its driver, to the leader's door. */
export const WAY_TO_LEADER = ['placed', 'packed', 'atHub', 'onTheWay', 'withLeader'] as const;

/** "returned": the customer refused the whole order at the door. */
export type OrderState = (typeof WAY_TO_LEADER)[number] | 'delivered' | 'cancelled' | 'returned';

export const HUBS = { main: 'Sector 37 Hub', second: 'Udyog Vihar Hub' };

export const RETURN_WINDOW_DAYS = 7;

/** As on the day of the order. `id` is the user id of a customer, or of the leader herself. */
export type Buyer = Point & {
  id: number;
  name: string;
  phone: string;
  address?: string;
  isLeader?: boolean;
};

/** Price, MRP and commission are those of one unit, on the day of the order. */
export type LineTerms = {
  skuId: string;
  quantity: number;
  price: number;
  mrp: number;
  commission: number;
};

export type OrderLine = LineTerms & { id: number; childId: number };

/** The lines that reach the leader on one day. The first child has the order's own id. */
export type ChildOrder = { id: number; deliveryDay: Day };

export type OrderTerms = {
  /** From `newPaymentId`. */
  id: number;
  leaderPhone: string;
  buyer: Buyer;
  payment: 'cash' | 'online';
  coupon?: { code: string; discount: number };
  cashbackUsed: number;
  /** The delivery is marked only with this code from the customer. */
  code?: string;
};

export type PreparedOrder = OrderTerms & { lines: (LineTerms & { deliveryDay: Day })[] };

export type Rating = { stars: number; reasons: string[] };

export type Order = OrderTerms & {
  lines: OrderLine[];
  children: ChildOrder[];
  state: OrderState;
  placedAt: string;
  /** When each state was reached. Undoing a mark takes its time away. */
  reached: Partial<Record<OrderState, string>>;
  hub: string;
  /** The order goes to the customer in one piece, on the day of its last child. */
  deliveryDay: Day;
  dueAt: string;
  shipments: string[];
  isDeliveredByCompany?: boolean;
  cancelReason?: string;
  complaint?: string;
  /** The reason's key, such as "CX_NOT_AT_HOME". */
  notDeliveredReason?: string;
  /** From the partner programme: the leader only delivers it, and it is no sale of hers. */
  isPartnerOrder?: boolean;
  /** The leader says that the driver never brought it. */
  isReportedMissing?: boolean;
  rating?: Rating;
};

export function lineTermsOf(sku: Sku, quantity: number): LineTerms {
  const { price, commission } = termsOf(sku);
  return { skuId: sku.id, quantity, price, mrp: sku.mrp, commission };
}

export function skuOf({ skuId }: Pick<LineTerms, 'skuId'>): Sku {
  const sku = skuById(skuId);
  if (!sku) throw new Error(`The catalogue no longer has the SKU ${skuId}.`);
  return sku;
}

export const customerAsBuyer = ({ id, name, phone, address, lat, lng }: Customer): Buyer => ({
  id,
  name,
  phone,
  address,
  lat,
  lng,
});

export const leaderAsBuyer = ({ phone, record }: Leader): Buyer => ({
  id: Number(record.user_id),
  name: record.name ?? '',
  phone,
  address: [record.address1, record.address2].filter(Boolean).join(', ') || undefined,
  lat: Number(record.lat),
  lng: Number(record.lng),
  isLeader: true,
});

type Bill = Pick<OrderTerms, 'coupon' | 'cashbackUsed'> & { lines: LineTerms[] };

export const goodsValueOf = (lines: LineTerms[]) =>
  sumOf(lines, ({ price, quantity }) => price * quantity);

export const commissionOn = (lines: LineTerms[]) =>
  sumOf(lines, ({ commission, quantity }) => commission * quantity);

/** What the buyer pays. It is also what the order counts for in the leader's sales. */
export const payableOf = ({ lines, coupon, cashbackUsed }: Bill) =>
  Math.max(0, roundToPaise(goodsValueOf(lines) - (coupon?.discount ?? 0) - cashbackUsed));

/** What was paid for these units, after their share of coupon and cashback. */
export const paidFor = (order: Bill, line: LineTerms, quantity = line.quantity) =>
  roundToPaise((line.price * quantity * payableOf(order)) / goodsValueOf(order.lines));

export const linesOf = (order: Order, child: ChildOrder) =>
  order.lines.filter(({ childId }) => childId === child.id);

export const isOpen = ({ state }: Order) => WAY_TO_LEADER.some((one) => one === state);

/** What these lines bring the leader: nothing, once the order was cancelled or refused. */
export const commissionFrom = (order: Order, lines: LineTerms[] = order.lines) =>
  isOpen(order) || order.state === 'delivered' ? commissionOn(lines) : 0;

/** It counts among the sales: it is hers, and was neither cancelled nor refused. */
export const isSold = (order: Order) =>
  !order.isPartnerOrder && (order.state === 'delivered' || isOpen(order));

export const canBeCancelled = ({ state }: Order) => state === 'placed' || state === 'packed';

export type ReturnWindow = { state: 'notBegun' | 'open' | 'closed'; daysLeft: number };

export function returnWindowOf(order: Order): ReturnWindow {
  const { delivered } = order.reached;
  if (!delivered) return { state: isOpen(order) ? 'notBegun' : 'closed', daysLeft: 0 };
  const daysLeft = RETURN_WINDOW_DAYS - differenceInCalendarDays(new Date(), new Date(delivered));
  return daysLeft > 0 ? { state: 'open', daysLeft } : { state: 'closed', daysLeft: 0 };
}
