import { allSkus } from '../catalogue/shelves';
import { stockOf, termsOf } from '../catalogue/terms';
import { defineBook } from '../ledger';

export type CartLine = { sku_id: string; quantity: number; price: number };

/** The customers who have left something in their cart on the first day. */
const WAITING = [70004, 70008, 70011];
const PLENTY = 20;

/** By the user id of the customer, or of the leader who orders for the own home. */
export const carts = defineBook<Record<string, CartLine[]>>('carts', (ledger) => {
  const inStock = allSkus.filter((sku) => stockOf(ledger, sku) > PLENTY);
  const cartOf = (turn: number) =>
    inStock
      .filter((_sku, place) => place % 37 === 5 + turn * 11)
      .slice(0, 4 - turn)
      .map((sku, line) => ({ sku_id: sku.id, quantity: line ? 1 : 2, price: termsOf(sku).price }));
  return Object.fromEntries(WAITING.map((userId, turn) => [userId, cartOf(turn)]));
});
