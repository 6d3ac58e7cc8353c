/*
 * Sums up the goods that go back on one day, as a short card and as lists of customers. Each row
 * is sorted twice: by progress, through `only`, and by where its money goes, through
 * `destinationOf`. `byDestination` does the second grouping for both views and takes the function
 * that makes a group's value, which is a plain sum or a full `RefundGroup`.
 */
import type {
  DayReturns,
  RefundDestination,
  RefundGroup,
  ReturnDetails,
} from '../../src/api/records/deliveryDay';
import { productPictureAddress } from '../catalogue/pictures/routes';
import type { Reader } from '../neighbourhood/reader';
import { nameOf } from '../orders/bill';
import type { DayReturn, Progress } from '../trade/deliveryDays';
import { sumOf } from '../trade/money';
import { paidFor, skuOf } from '../trade/orders';
import { returnedLinesOf } from '../trade/returns';
import { byCustomer } from './dayCustomer';

/** Goods for which nothing is owed stand with the customer's, for ₹0. */
function destinationOf({ returned, progress }: DayReturn): RefundDestination {
  // Only 'done' picks the names in the past tense; a missed return keeps the same destination as
  // an open one.
  const isDone = progress === 'done';
  if (returned.moneyTo === 'wallet') return isDone ? 'cashRefundedToPlSavlo' : 'cashToPlSavlo';
  return isDone ? 'cashRefundedToCustomer' : 'cashToCustomer';
}

const itemsIn = (rows: DayReturn[]) => sumOf(rows, ({ returned }) => returned.quantity);

/**
 * A return without `moneyTo` adds 0 whatever its `amount` says, while `itemsIn` still counts its
 * pieces.
 */
const refundOn = (rows: DayReturn[]) =>
  sumOf(rows, ({ returned }) => (returned.moneyTo ? returned.amount : 0));

const only = (rows: DayReturn[], ...wanted: Progress[]) =>
  rows.filter(({ progress }) => wanted.includes(progress));

/**
 * Only destinations that occur get a key, so a caller that needs a number for an absent one must
 * supply it.
 */
function byDestination<Value>(rows: DayReturn[], valueOf: (rows: DayReturn[]) => Value) {
  const values: Partial<Record<RefundDestination, Value>> = {};
  for (const destination of new Set(rows.map(destinationOf))) {
    values[destination] = valueOf(rows.filter((row) => destinationOf(row) === destination));
  }
  return values;
}

export function returnDetailsOf(rows: DayReturn[]): ReturnDetails | undefined {
  if (rows.length === 0) return undefined;
  // Missed returns are left out as long as another row counts. With 120 open and 80 missed the
  // card shows 120; with the 80 alone it shows 80.
  const counted = only(rows, 'open', 'done');
  // When nothing came back, the amounts say where the money would have gone.
  const amount = byDestination(counted.length > 0 ? counted : rows, refundOn);
  // Without an open row the state is 'Returned', even if every row was missed; `itemsNotReturned`
  // then tells the difference.
  return {
    state: only(rows, 'open').length > 0 ? 'Return' : 'Returned',
    noOfProducts: itemsIn(rows),
    itemsNotReturned: itemsIn(only(rows, 'missed')),
    amount,
    amountToBeReturnedToSavlo: amount.cashToPlSavlo ?? 0,
  };
}

/**
 * The price is asked for a quantity of 1, whereas `refundAmount` covers all the group's pieces, so
 * the two are not meant to match.
 */
const refundGroupOf = (rows: DayReturn[], { say, origin }: Reader): RefundGroup => ({
  returnItemsCount: itemsIn(rows),
  refundAmount: refundOn(rows),
  returnItemsList: rows.flatMap(({ order, returned }) =>
    returnedLinesOf(order, returned).map((line) => ({
      product_image: productPictureAddress(origin, skuOf(line)),
      short_name: nameOf(line, say),
      price_after_discount: paidFor(order, line, 1),
      quantity: line.quantity,
    })),
  ),
});

export function dayReturnsOf(rows: DayReturn[], reader: Reader): DayReturns {
  const customers = (progress: Progress) =>
    byCustomer(only(rows, progress), reader, (hers) =>
      byDestination(hers, (group) => refundGroupOf(group, reader)),
    );
  // The counts add up pieces, not customers or rows. `cashToPlSavlo` starts at 0 so that the key
  // is there on a day without such returns, and the spread after it puts the real sum in its
  // place.
  return {
    itemsToBeReturned: customers('open'),
    itemsNotReturned: customers('missed'),
    itemsReturned: customers('done'),
    returnsCount: {
      itemsToBeReturned: itemsIn(only(rows, 'open')),
      itemsNotReturned: itemsIn(only(rows, 'missed')),
      itemsReturned: itemsIn(only(rows, 'done')),
    },
    amount: { cashToPlSavlo: 0, ...byDestination(only(rows, 'open', 'done'), refundOn) },
  };
}
