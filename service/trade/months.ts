/*
 * Works out a leader's sales, commission and bonus for one month from her orders, returns and
 * wallet. Delivered and open orders make up the total; refused and returned sales are reported
 * beside it and not subtracted.
 */
import type { Ledger } from '../ledger';
import { dayOf } from '../neighbourhood/days';
import { ordersOf, returnsOf, walletOf } from './books';
import { sumOf } from './money';
import { commissionOn, isOpen, type Order, payableOf } from './orders';

/** "2024-05" */
export const monthOf = (moment: Date | string) => dayOf(moment).slice(0, 7);

/** An order counts in the month in which it was placed, and so does what came back of it. */
export function monthFigures(ledger: Ledger, phone: string, month: string) {
  const orders = ordersOf(ledger, phone).filter(
    ({ placedAt, isPartnerOrder }) => !isPartnerOrder && monthOf(placedAt) === month,
  );
  const delivered = orders.filter(({ state }) => state === 'delivered');
  const open = orders.filter(isOpen);
  // Matched through the month's orders, so a pickup in June counts in May if the order was placed
  // in May. Whole-order returns are left out, as refusedSales covers those orders.
  const takenBack = returnsOf(ledger, phone).filter(
    ({ kind, reached, orderId }) =>
      kind === 'refund' && reached.pickedUp && orders.some(({ id }) => id === orderId),
  );
  // Bonuses belong to no order, so the time of the wallet row decides their month.
  const bonuses = walletOf(ledger, phone).filter(
    ({ type, status, at }) =>
      type === 'bonus-commission-credit' && status === 'processed' && monthOf(at) === month,
  );
  const commission = ({ lines }: Order) => commissionOn(lines);

  return {
    /** Cancelled and refused ones too. */
    orders,
    totalSales: sumOf([...delivered, ...open], payableOf),
    deliveredSales: sumOf(delivered, payableOf),
    pendingSales: sumOf(open, payableOf),
    refusedSales: sumOf(
      orders.filter(({ state }) => state === 'returned'),
      payableOf,
    ),
    returnedSales: sumOf(takenBack, ({ amount }) => amount),
    earnedCommission: sumOf(delivered, commission),
    pendingCommission: sumOf(open, commission),
    bonus: sumOf(bonuses, ({ amount }) => amount),
  };
}
