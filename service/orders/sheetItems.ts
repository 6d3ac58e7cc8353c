import type { SheetItem } from '../../src/api/records/sheetItem';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { nameWithSize } from '../catalogue/shelves';
import type { CartLine } from '../neighbourhood/carts';
import { type LineTerms, skuOf } from '../trade/orders';

/** A line of an order or of a cart, as the sheet of a customer's items shows it. */
export function sheetItemOf(origin: string, line: LineTerms | CartLine): SheetItem {
  const sku = skuOf({ skuId: 'skuId' in line ? line.skuId : line.sku_id });
  return {
    product_name_hi: nameWithSize(sku, 'hi'),
    product_name_en: nameWithSize(sku, 'en'),
    product_image: productPictureAddress(origin, sku),
    quantity: line.quantity,
    price: line.price,
    mrp: 'mrp' in line ? line.mrp : sku.mrp,
  };
}
