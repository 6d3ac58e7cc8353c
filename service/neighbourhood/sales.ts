/*
 * Puts together a leader's sales from two sources: a generated history and the errands in the
 * ledger. The history is worked out from customer ids, turn numbers and catalogue places, with no
 * random draw, and totalOf adds up each basket. salesOf keeps the history of the leader's own
 * customers and appends the errands, turned into sales by saleOf, without sorting the two by date.
 */
import { roundToPaise } from '../../src/api/records/money';
import { allSkus } from '../catalogue/shelves';
import { termsOf } from '../catalogue/terms';
import { defineBook, type Ledger } from '../ledger';
import { customers, customersOf } from './customers';
import { daysAgo } from './days';
import { errandsOf, type Errand } from './errands';

export type Sale = {
  customerId: number;
  at: string;
  amount: number;
  commission: number;
  state: 'delivered' | 'processing' | 'returned';
};

const DAYS_IN_TRADE = 180;
const USUAL_COMMISSION_RATE = 0.06;

export const totalOf = <Field extends string>(rows: Record<Field, number>[], field: Field) =>
  roundToPaise(rows.reduce((sum, row) => sum + row[field], 0));

/** Every customer who orders has done so every few days, each time from other shelves. */
const pastSales = defineBook<Sale[]>('pastSales', (ledger) =>
  ledger
    .open(customers)
    .filter(({ hasOrdered }) => hasOrdered)
    .flatMap(({ id }) => {
      // Customer 7 orders every 6 days, so 180 days give 30 turns, dated 3, 9, 15 and so on up to
      // 177 days ago.
      const pause = 4 + (id % 5);
      return Array.from({ length: Math.floor(DAYS_IN_TRADE / pause) }, (_, turn): Sale => {
        // For customer 7, turn 0 takes places 78, 205 and so on, and turn 1 takes 65, 192 and so
        // on.
        const basket = allSkus
          .filter((_sku, place) => (place + id * 7 + turn * 13) % 127 === 0)
          .map(termsOf);
        return {
          customerId: id,
          at: daysAgo(2 + (id % 3) + turn * pause),
          amount: totalOf(basket, 'price'),
          commission: totalOf(basket, 'commission'),
          state: 'delivered',
        };
      });
    }),
);

function saleOf({ kind, customerId, amount, doneAt }: Errand): Sale {
  const sale = { customerId, amount, at: doneAt ?? daysAgo(0) };
  // Any errand but a delivery counts as returned and earns nothing, whether or not it is done.
  if (kind !== 'delivery') return { ...sale, commission: 0, state: 'returned' };
  const commission = roundToPaise(amount * USUAL_COMMISSION_RATE);
  return { ...sale, commission, state: doneAt ? 'delivered' : 'processing' };
}

/** What the leader has sold, with what is on its way to a customer or back from one. */
export function salesOf(ledger: Ledger, leaderPhone: string): Sale[] {
  const ids = customersOf(ledger, leaderPhone).map(({ id }) => id);
  const past = ledger.open(pastSales).filter(({ customerId }) => ids.includes(customerId));
  return [...past, ...errandsOf(ledger, leaderPhone).map(saleOf)];
}
