/*
 * Turns SKUs into the product records that the shop's client receives. `variantOf` joins the fixed
 * terms of a SKU with the stock in the shopper's ledger and words it in the shopper's language;
 * `productRecord` adds the sibling sizes to that, and `productRecords` does so for the first SKU
 * of each product. Prices leave here as formatted text, while the commission stays a number.
 */
import { formatMoney } from '../../src/api/records/money';
import type { ProductRecord, ProductVariant } from '../../src/api/records/product';
import type { Ledger } from '../ledger';
import type { Say } from '../neighbourhood/language';
import { offerSymbolAddress, productPictureAddress } from './pictures/routes';
import { fullName, type Goods, nameWithSize, type Sku } from './shelves';
import { pricePerUnit } from './sizes';
import { stockOf, termsOf } from './terms';

export type Shopper = { say: Say; origin: string; ledger: Ledger };

const FEW_LEFT = 5;
const BEST_DEAL_PERCENT = 28;
const FLAT_OFF_FROM = 50;

/**
 * A saving of 50 or more is shown as an amount, whatever its percentage; 20 off 100 is shown as 20
 * percent. Without either it returns false, which adds no fields when spread.
 */
function badgeOf(saving: number, percent: number) {
  if (saving >= FLAT_OFF_FROM) return { discount: formatMoney(saving), discount_type: 'flat_off' };
  return percent > 0 && { discount: String(percent), discount_type: 'percent_off' };
}

/**
 * Low stock goes before a good price, as there is room for one line. The undefined or false of the
 * other cases spreads to nothing.
 */
function offerLineOf(left: number, percent: number, { say, origin }: Shopper) {
  const line = (symbol: 'clock' | 'tag', custom_text: string) => ({
    custom_symbol: offerSymbolAddress(origin, symbol),
    custom_text,
  });
  if (left === 0) return undefined;
  if (left <= FEW_LEFT) return line('clock', say(`सिर्फ़ ${left} बचे हैं`, `Only ${left} left`));
  return (
    percent >= BEST_DEAL_PERCENT &&
    line('tag', say('इस महीने का सबसे कम दाम', 'Lowest price this month'))
  );
}

export function variantOf(sku: Sku, shopper: Shopper): ProductVariant {
  const { goods, size, mrp } = sku;
  const { price, commission, saving } = termsOf(sku);
  const left = stockOf(shopper.ledger, sku);
  // Worked out from the rounded price, so it can differ from the percentage drawn in `termsOf`: an
  // MRP of 10 at 6 off sells for 9.5 and shows 5.
  const percent = Math.round((saving / mrp) * 100);
  return {
    sku_id: sku.id,
    slug: sku.slug,
    product_name_hi: nameWithSize(sku, 'hi'),
    product_name_en: nameWithSize(sku, 'en'),
    short_name_hi: fullName(goods, 'hi'),
    product_image: productPictureAddress(shopper.origin, sku),
    price_tl_single_buy: formatMoney(price),
    mrp: formatMoney(mrp),
    price_per_unit: pricePerUnit(size, price, shopper.say),
    grammage: shopper.say(size.hi, size.en),
    price_tl_commission: commission,
    product_status: left > 0 ? 'Active' : 'OUT OF STOCK',
    variant_identifier: fullName(goods, 'hi'),
    ...badgeOf(saving, percent),
    ...offerLineOf(left, percent, shopper),
  };
}

/** A share message, up to where the product's link follows. */
export const productTemplate = (say: Say) =>
  say(
    '*__product_name_hi*\nसिर्फ़ ₹__price_tl_single_buy में (MRP ₹__mrp)\n__leaderName की दुकान से मंगाएं:',
    '*__product_name_hi*\nOnly ₹__price_tl_single_buy (MRP ₹__mrp)\nOrder from the shop of __leaderName:',
  );

/**
 * The children include the SKU itself and have no children of their own.
 */
export const productRecord = (sku: Sku, shopper: Shopper): ProductRecord => ({
  ...variantOf(sku, shopper),
  children: sku.goods.skus.map((sibling) => variantOf(sibling, shopper)),
});

/** A row for each product, in its smallest size. */
export const productRecords = (goods: Goods[], shopper: Shopper) =>
  goods.flatMap(({ skus }) => skus.slice(0, 1)).map((sku) => productRecord(sku, shopper));
