/*
 * Derives price, commission and opening stock from a SKU's slug, so they need no storage of their
 * own. Renaming a product or size changes its slug, and with it possibly all three.
 */
import { roundToPaise } from '../../src/api/records/money';
import { defineBook, type Ledger } from '../ledger';
import { allSkus, type Sku } from './shelves';

/** Looks drawn by lot, and is the same on every start. */
function pick<Choice>(choices: [Choice, ...Choice[]], seed: string): Choice {
  let hash = 7;
  for (const letter of seed) hash = (hash * 131 + letter.charCodeAt(0)) % 1_000_003;
  return choices[hash % choices.length] ?? choices[0];
}

export function termsOf({ mrp, slug }: Sku) {
  const percentOff = pick([0, 6, 8, 10, 12, 15, 18, 20, 22, 25, 30], slug);
  // Cheap goods are rounded to half a rupee, others to a whole one: an MRP of 45 at 15 off is
  // 38.25 and becomes 38.5.
  const step = mrp < 60 ? 0.5 : 1;
  const price = Math.round((mrp * (100 - percentOff)) / 100 / step) * step;
  const commissionRate = pick([0.04, 0.05, 0.06, 0.08, 0.1], slug);
  const commission = Math.max(0.5, Math.round(price * commissionRate * 2) / 2);
  return { price, commission, saving: roundToPaise(mrp - price) };
}

/** The units in the warehouse, by SKU. */
export const stock = defineBook<Record<string, number>>('stock', () =>
  Object.fromEntries(
    allSkus.map(({ id, slug }) => [
      id,
      pick([0, 3, 24, 36, 40, 48, 60, 72, 80, 96, 120, 150, 200], slug),
    ]),
  ),
);

export const stockOf = (ledger: Ledger, sku: Sku) => ledger.open(stock)[sku.id] ?? 0;
