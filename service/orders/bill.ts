/*
 * Writes the money side of an order as rows of text and amount: the price rows, the refund rows
 * and the bill for WhatsApp. All three share totalOf, and the price rows and the bill share
 * rebatesOf, so a change to either shows in each place that uses it. Amounts are worked out as
 * numbers and become text through rupees only when a row is made.
 */
import { rupees } from '../../src/api/records/money';
import type { PriceRow } from '../../src/api/records/orderDetails';
import { nameWithSize } from '../catalogue/shelves';
import type { Say } from '../neighbourhood/language';
import { sumOf } from '../trade/money';
import { goodsValueOf, type Order, type OrderLine, payableOf, skuOf } from '../trade/orders';
import { paymentText } from './wording';

export function nameOf(line: OrderLine, say: Say) {
  const sku = skuOf(line);
  return say(nameWithSize(sku, 'hi'), nameWithSize(sku, 'en'));
}

/**
 * Returns a list so that callers can spread it: a saving of 0 or less adds no row. rebatesOf leans
 * on this, for without a coupon its text would read 'undefined', but the discount of 0 drops the
 * row.
 */
const saving = (text: string, amount: number): PriceRow[] =>
  amount > 0 ? [{ text, amount: rupees(-amount), amountGreen: true }] : [];

/** What was taken off the prices of the lines. */
const rebatesOf = ({ coupon, cashbackUsed }: Order, say: Say) => [
  ...saving(`${say('कूपन', 'Coupon')} ${coupon?.code}`, coupon?.discount ?? 0),
  ...saving(say('कैशबैक', 'Cashback'), cashbackUsed),
];

const totalOf = (order: Order, say: Say): PriceRow => ({
  text: `${say('कुल रकम', 'Total')} (${paymentText(order.payment, say)})`,
  amount: rupees(payableOf(order)),
  bold: true,
});

/**
 * With an MRP of 500 and goods worth 420, the discount row takes off 80; with equal sums it is
 * left out. The total is asked of payableOf, not added up from these rows, so a new kind of
 * deduction has to be made in both.
 */
export function priceRowsOf(order: Order, say: Say): PriceRow[] {
  const mrp = sumOf(order.lines, (line) => line.mrp * line.quantity);
  return [
    { text: say('कुल MRP', 'Total MRP'), amount: rupees(mrp) },
    ...saving(say('छूट', 'Discount'), mrp - goodsValueOf(order.lines)),
    ...rebatesOf(order, say),
    { text: say('डिलीवरी चार्ज', 'Delivery charge'), amount: 'FREE', amountGreen: true },
    totalOf(order, say),
  ];
}

/** What an order that was called off owes its buyer. Cash was never collected. */
export const refundOf = (order: Order) =>
  order.payment === 'online' && ['cancelled', 'returned'].includes(order.state)
    ? payableOf(order)
    : 0;

/**
 * The total loses its bold type here so that the refund stands out. An order that is owed nothing
 * still gets the refund row, with an amount of zero.
 */
export const refundRowsOf = (order: Order, say: Say): PriceRow[] => [
  { ...totalOf(order, say), bold: false },
  {
    text: say('ग्राहक को रिफ़ंड', 'Refund to the customer'),
    amount: rupees(refundOf(order)),
    bold: true,
  },
];

/** The bill as a WhatsApp message. */
export const billOf = (order: Order, say: Say) =>
  [
    say(`नमस्ते ${order.buyer.name},`, `Hello ${order.buyer.name},`),
    say(`आपके ऑर्डर ${order.id} का बिल:`, `Here is the bill of your order ${order.id}:`),
    '',
    ...order.lines.map(
      (line) => `${line.quantity} × ${nameOf(line, say)}: ${rupees(goodsValueOf([line]))}`,
    ),
    '',
    ...[...rebatesOf(order, say), totalOf(order, say)].map((row) => `${row.text}: ${row.amount}`),
  ].join('\n');
