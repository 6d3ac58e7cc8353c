import { type Id, recordsIn } from '../reply';
import type { CartLine } from './cart';
import { type Amount, formatMoney, roundToPaise } from './money';

/** One pack of a product in one size. The catalogue shows the Hindi fields in both languages. */
export type ProductVariant = {
  sku_id?: Id;
  slug?: string;
  product_name_hi?: string;
  product_name_en?: string;
  short_name_hi?: string;
  product_image?: string | null;
  /** What the customer pays for one unit. */
  price_tl_single_buy?: Amount;
  mrp?: Amount;
  price_per_unit?: string | null;
  grammage?: string | null;
  /** Rupees or per cent, as `discount_type` says: "flat_off" or "percent_off". */
  discount?: Amount | null;
  discount_type?: string | null;
  price_tl_commission?: Amount | null;
  product_status?: string;
  /** The offer line: shown only with both its text and its symbol. */
  custom_text?: string | null;
  custom_symbol?: string | null;
  custom_text_border?: string;
  custom_text_background?: string;
  /** The same on every variant of one product. */
  variant_identifier?: string;
  /** On some lists: the units in the chosen customer's cart. */
  quantity?: number;
  discounted_product?: boolean;
};

export type ProductRecord = ProductVariant & {
  /** As a rule the record's own SKU is among them. */
  children?: (ProductVariant | null)[] | null;
};

export type ProductDetails = ProductRecord & {
  images?: { url?: string }[];
  /** Lines end with a backslash and an "n"; a line that begins with "*" is a bullet. */
  product_description_hi?: string;
  product_policy_hi?: string;
  attributes?: { id?: Id; icon?: string; text?: string; sub_text?: string }[];
  deliverySchedule?: {
    show?: boolean;
    deliveryText?: string;
    deliveryDate?: string;
    ifOrderedSchedule?: string;
  };
  shareSkuTemplate?: string;
};

/** What a leader buys for the own shop, outside every cart. */
export type CustomSkuRecord = Pick<
  ProductDetails,
  | 'sku_id'
  | 'slug'
  | 'product_name_hi'
  | 'product_name_en'
  | 'short_name_hi'
  | 'mrp'
  | 'price_per_unit'
  | 'product_status'
  | 'custom_text'
  | 'custom_symbol'
  | 'product_description_hi'
> & {
  sku_type?: string;
  payable_amount?: Amount;
  /** The most units that one order may hold. */
  moq?: number;
  product_images?: string[] | null;
  sku_cta_text?: string;
};

export const isAvailable = (product: ProductVariant) => product.product_status === 'Active';

export const isOutOfStock = (product: ProductVariant) => product.product_status === 'OUT OF STOCK';

export const variantsOf = (product: ProductRecord) => recordsIn(product.children);

export const isSameSku = (one?: Id, other?: Id) =>
  one !== undefined && String(one) === String(other);

export const mrpDiffers = (mrp?: Amount, price?: Amount) =>
  roundToPaise(mrp) !== roundToPaise(price);

export const discountAmount = ({ mrp, price_tl_single_buy }: ProductVariant) =>
  formatMoney(Number(mrp) - Number(price_tl_single_buy));

/** A line that came with an offer never counts. */
export const countInCart = (lines: CartLine[] | undefined, skuId?: Id) =>
  lines?.find((line) => isSameSku(line.sku_id, skuId) && !line.discounted_product)?.quantity;
