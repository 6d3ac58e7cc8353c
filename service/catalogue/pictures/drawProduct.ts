import { skuBySlug } from '../shelves';
import { drawPack } from './packs';
import { PRODUCE } from './produce';

/** The attributes that the words on a pack expect around them. */
export const LETTERING =
  'font-family="Noto Sans Devanagari" font-weight="700" text-anchor="middle"';

/** A product in a square of 100; nothing for a slug that the shop doesn't sell. */
export function drawProduct(slug: string) {
  const sku = skuBySlug(slug);
  return sku && (drawPack(sku) ?? PRODUCE[sku.goods.look.shape]);
}
