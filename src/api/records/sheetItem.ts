import type { Amount } from './money';

/** A line of a customer's cart or order, as shop updates, contests and daily tasks carry it. */
export type SheetItem = {
  product_name_en?: string | null;
  product_name_hi?: string | null;
  product_image?: string | null;
  quantity?: number | string | null;
  price?: Amount | null;
  /** Counts where `price` is missing or 0. */
  price_tl_single_buy?: Amount | null;
  mrp?: Amount | null;
};
