/*
 * Keeps the cashback of customers in a book of the ledger and tests its expiry whenever the amount
 * is read.
 */
import { defineBook, type Ledger } from '../ledger';
import { dayFromToday, endOf, now } from '../neighbourhood/days';

export type Cashback = { amount: number; expiresAt: string };

const lasting = (amount: number, days: number) => ({
  amount,
  expiresAt: endOf(dayFromToday(days)),
});

/** By the customer's user id. */
export const cashback = defineBook<Record<string, Cashback>>('cashback', () => ({
  70005: lasting(40, 1),
  70007: lasting(25, 2),
  70009: lasting(60, 3),
  70006: lasting(15, 45),
  70008: lasting(30, -4),
}));

/** What the customer can spend now. */
export function cashbackOf(ledger: Ledger, userId: number) {
  const held = ledger.open(cashback)[userId];
  // An expired row stays in the book but counts as 0, as the 30 that ended four days ago does.
  return held && held.expiresAt > now() ? held.amount : 0;
}
