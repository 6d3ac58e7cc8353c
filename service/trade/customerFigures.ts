/*
 * Sums up what one customer has bought and compares her last thirty days with the thirty before.
 * The same two sums decide both the trend and the segment, and `salesWhen` is handed on so that
 * callers can sum other periods by the same rules.
 */
import type { Ledger } from '../ledger';
import type { Customer } from '../neighbourhood/customers';
import { dayFromToday, dayOf } from '../neighbourhood/days';
import type { Segment } from '../neighbourhood/segments';
import { ordersOf } from './books';
import { sumOf } from './money';
import { commissionOn, isSold, payableOf } from './orders';

/** A customer is new for this long, and each such span is compared with the one before. */
const SPAN_DAYS = 30;

function trendOf(recent: number, before: number) {
  if (recent === before) return 'NONE';
  return recent > before ? 'UP' : 'DOWN';
}

function segmentOf({ addedAt }: Customer, recent: number, before: number): Segment {
  // Comes before the test for no sales, so a customer added five days ago who has not ordered is
  // new, not inactive.
  if (dayOf(addedAt) > dayFromToday(-SPAN_DAYS)) return 'new';
  if (recent === 0) return 'inactive';
  // Equal sales in both spans count as champs, while the trend is NONE.
  return recent < before ? 'churning' : 'champs';
}

export function customerFigures(ledger: Ledger, customer: Customer) {
  const orders = ordersOf(ledger, customer.leaderPhone).filter(
    ({ buyer }) => buyer.id === customer.id,
  );
  const sold = orders.filter(isSold);
  const salesWhen = (counts: (placedAt: string) => boolean) =>
    sumOf(
      sold.filter(({ placedAt }) => counts(placedAt)),
      payableOf,
    );
  // The start days themselves are left out: the recent span runs from 29 days ago to today, the
  // former from 59 to 30 days ago, so no day counts twice.
  const [spanStart, formerStart] = [dayFromToday(-SPAN_DAYS), dayFromToday(-2 * SPAN_DAYS)];
  const recent = salesWhen((at) => dayOf(at) > spanStart);
  const before = salesWhen((at) => dayOf(at) > formerStart && dayOf(at) <= spanStart);

  return {
    /** The newest first, cancelled and refused ones too. They count in no sum. */
    orders,
    sales: sumOf(sold, payableOf),
    commission: sumOf(sold, ({ lines }) => commissionOn(lines)),
    salesWhen,
    trend: trendOf(recent, before),
    segment: segmentOf(customer, recent, before),
  };
}
