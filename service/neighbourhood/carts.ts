import { defineBook } from '../ledger';

export type CartLine = { sku_id: string; quantity: number; price: number };

/** By the user id of the customer, or of the leader who orders for the own home. */
export const carts = defineBook<Record<string, CartLine[]>>('carts', () => ({}));
