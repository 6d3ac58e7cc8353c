/*
 * Prices a cart and lays the result out as rows. `linesInCart` takes quantities from the ledger
 * and looks up terms and delivery days afresh, `billFor` applies the buyer's stored coupon and
 * cashback choices, and `billRows` words the bill. `billFor` takes its lines as an argument, so
 * that a part of the cart can be billed as well.
 */
import { roundToPaise, rupees } from '../../src/api/records/money';
import type { Sku } from '../catalogue/shelves';
import { stockOf } from '../catalogue/terms';
import { defineBook, type Ledger } from '../ledger';
import { carts } from '../neighbourhood/carts';
import { type Day, dayFromToday } from '../neighbourhood/days';
import type { Say } from '../neighbourhood/language';
import { cashbackOf } from '../trade/cashback';
import { sumOf } from '../trade/money';
import {
  goodsValueOf,
  type LineTerms,
  lineTermsOf,
  payableOf,
  type PreparedOrder,
  skuOf,
} from '../trade/orders';
import { couponByCode, discountOn } from './coupons';

export type Bill = Pick<PreparedOrder, 'lines' | 'coupon' | 'cashbackUsed'>;

/** What was chosen on the cart page for the next order. */
export type CartChoices = { couponCode?: string; usesCashback?: boolean };

/** By the buyer's user id. */
export const cartChoices = defineBook<Record<string, CartChoices>>('cartChoices', () => ({}));

/** The biggest sacks come on a van of their own, two days after the rest. */
export const isLarge = ({ size }: Sku) => size.unit.en === 'kg' && size.amount >= 10;

/** For an order placed today. */
export const deliveryDayOf = (sku: Sku) => dayFromToday(isLarge(sku) ? 3 : 1);

/** The cart at today's prices. */
export const linesInCart = (ledger: Ledger, buyerId: number): Bill['lines'] =>
  (ledger.open(carts)[buyerId] ?? []).map(({ sku_id, quantity }) => {
    const sku = skuOf({ skuId: sku_id });
    return { ...lineTermsOf(sku, quantity), deliveryDay: deliveryDayOf(sku) };
  });

/**
 * Asking for exactly what is left still counts as in stock.
 */
export const isInStock = (ledger: Ledger, line: LineTerms) =>
  line.quantity <= stockOf(ledger, skuOf(line));

/** The coupon comes off first, then the cashback. */
export function billFor(ledger: Ledger, buyerId: number, lines: Bill['lines']): Bill {
  const { couponCode, usesCashback } = ledger.open(cartChoices)[buyerId] ?? {};
  // The choice stays stored even when the coupon earns nothing on these lines; the bill then
  // simply leaves the coupon out.
  const coupon = couponByCode(couponCode);
  const goodsValue = goodsValueOf(lines);
  const discount = coupon ? discountOn(goodsValue, coupon) : 0;
  const cashback = usesCashback ? cashbackOf(ledger, buyerId) : 0;
  // Cashback is capped at what remains to be paid, so the bill can't fall below zero: with goods
  // for 300, a discount of 50 and cashback of 400, it uses 250.
  return {
    lines,
    coupon: coupon && discount > 0 ? { code: coupon.code, discount } : undefined,
    cashbackUsed: Math.min(cashback, roundToPaise(goodsValue - discount)),
  };
}

export const mrpValueOf = (lines: LineTerms[]) => sumOf(lines, (line) => line.mrp * line.quantity);

/** The same rows stand on the cart page and on the success screen. */
export function billRows(bill: Bill, say: Say) {
  const { lines, coupon, cashbackUsed } = bill;
  // Gives a list of one row or none, so that spreading it drops a reduction of zero. A missing
  // coupon has no discount and falls back to 0, which also keeps its undefined code from being
  // shown.
  const off = (text: string, amount = 0) =>
    amount > 0 ? [{ text, amount: rupees(-amount), amountGreen: true }] : [];
  const rows: { text: string; amount: string; amountGreen?: boolean; borderTop?: boolean }[] = [
    { text: say('कुल MRP', 'Total MRP'), amount: rupees(mrpValueOf(lines)) },
    ...off(say('छूट', 'Discount'), mrpValueOf(lines) - goodsValueOf(lines)),
    ...off(`${say('कूपन', 'Coupon')} ${coupon?.code}`, coupon?.discount),
    ...off(say('कैशबैक', 'Cashback'), cashbackUsed),
    { text: say('डिलीवरी', 'Delivery'), amount: say('मुफ़्त', 'Free'), amountGreen: true },
    { text: say('कुल रकम', 'Total amount'), amount: rupees(payableOf(bill)), borderTop: true },
  ];
  return rows;
}

/**
 * Noon is read as local time. A bare date would be read as midnight UTC and could show the day
 * before in zones behind it.
 */
export const sayDay = (say: Say, day: Day) =>
  new Date(`${day}T12:00`).toLocaleDateString(say('hi-IN', 'en-IN'), {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  });
