/*
 * Builds the texts and links with which a leader shares a product. There are two ways to a
 * message: a fixed wording with a computed percentage, or a caller's template filled with the
 * product's and the leader's values and followed by the link. Both take a finished link, such as
 * productLink makes.
 */
import type { LeaderUser } from '@/api/records/leader';
import { discountAmount, type ProductVariant } from '@/api/records/product';
import type { Id } from '@/api/reply';
import { fillTemplate } from '@/components/sharing/fillTemplate';

import { ProductTexts } from './hindi';

export type Sharer = { leaderName?: string | null; leaderId?: Id | null };

/** Opens the product in the customers' app, in this leader's shop. */
export const productLink = (shopLink: LeaderUser['app_share_app_link'], slug = '') =>
  `${shopLink ?? ''}?app_screen=ProductDetails&slug=${encodeURIComponent(slug)}&channel=pl_product_share`;

/** From whole rupees, and empty when it rounds to nothing. */
function percentOff(product: ProductVariant) {
  const mrp = parseInt(String(product.mrp), 10);
  // MRP 200 and price 171 give 29 × 100 / 200 = 14.5. A missing value parses to NaN.
  const exact = ((mrp - parseInt(String(product.price_tl_single_buy), 10)) * 100) / mrp;
  // Rounds halves away from zero: 14.5 becomes 15 and −14.5 becomes −15, where Math.round alone
  // would give −14.
  const percent = Math.sign(exact) * Math.round(Math.abs(exact));
  // 0 and NaN are falsy already; an MRP of 0 can give an infinite value, which needs the isFinite
  // check.
  return percent && Number.isFinite(percent) ? `(${percent}%) Off` : '';
}

/** For lists that bring no template. WhatsApp strikes through what stands between tildes. */
export function fixedShareMessage(product: ProductVariant, link: string) {
  const prices = `${product.price_tl_single_buy ?? ''} ~MRP~ - ~${product.mrp ?? ''}~`;
  // The blank first line, the indent and the spaces at the end are part of the message.
  return [
    '',
    `    ${product.product_name_hi ?? ''}`,
    `Pelorin Price - ${prices} ${percentOff(product)}`,
    '',
    `${ProductTexts.orderAt}${link}`,
    '    ',
  ].join('\n');
}

export function filledProductTemplate(
  product: ProductVariant,
  template: string | undefined,
  { leaderName, leaderId }: Sharer,
) {
  // These names are also the keys that templates use, such as `__mrp`, so renaming one would leave
  // its placeholder unfilled.
  const { mrp, price_tl_single_buy, product_name_hi, slug } = product;
  const discount_price = discountAmount(product);
  const values = {
    mrp,
    price_tl_single_buy,
    product_name_hi,
    discount_price,
    leaderName: leaderName ?? '',
    leaderId,
    slug,
  };
  return fillTemplate(template, values, '_');
}

export const templateShareMessage = (
  product: ProductVariant,
  template: string,
  link: string,
  sharer: Sharer,
) => `${filledProductTemplate(product, template, sharer)}\n${link}`;
