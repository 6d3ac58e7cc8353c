import { roundToPaise } from '@/api/records/money';
import type { SheetItem } from '@/api/records/sheetItem';

const read = (figure: SheetItem['price']) => parseFloat(String(figure)) || 0;

/** Whole numbers, but the discount in paise: 0 without a price, or unless the MRP is higher. */
export function itemFigures(item: SheetItem) {
  const price = read(item.price) || read(item.price_tl_single_buy);
  const mrp = read(item.mrp);
  return {
    quantity: Math.trunc(read(item.quantity)),
    price: Math.trunc(price),
    mrp: Math.trunc(mrp),
    discount: price > 0 && mrp > price ? roundToPaise(mrp - price) : 0,
  };
}
