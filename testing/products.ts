import type { ProductRecord } from '@/api/records/product';

/** Product number `n`, in stock and in one size, with the fields laid over it. */
export const product = (n: number, fields: ProductRecord = {}): ProductRecord => ({
  sku_id: String(40000 + n),
  slug: `dal-${n}`,
  product_name_hi: `दाल ${n}`,
  short_name_hi: `छोटी दाल ${n}`,
  product_image: `https://pictures.example/${n}.png`,
  price_tl_single_buy: '199',
  mrp: '250',
  grammage: `${n} किलो`,
  price_tl_commission: 12,
  product_status: 'Active',
  variant_identifier: `dal ${n}`,
  ...fields,
});

export const soldOut = (n: number) => product(n, { product_status: 'OUT OF STOCK' });
