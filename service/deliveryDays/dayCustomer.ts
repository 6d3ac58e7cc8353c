import type { DayCustomer } from '../../src/api/records/deliveryDay';
import type { Reader } from '../neighbourhood/reader';
import { isFirstOfCustomer } from '../orders/details';
import type { Order } from '../trade/orders';

/** One record for each buyer among the rows: who it is, and what `workOf` makes of her rows. */
export function byCustomer<Row extends { order: Order }, Work>(
  rows: Row[],
  reader: Reader,
  workOf: (hers: Row[]) => Work,
): (DayCustomer & Work)[] {
  const oneOrderEach = new Map(rows.map(({ order }) => [order.buyer.id, order]));
  return [...oneOrderEach].map(([id, order]) => ({
    user_id: id,
    user_name: order.buyer.name,
    user_phone: order.buyer.phone,
    cx_formatted_address: order.buyer.address,
    new_user: isFirstOfCustomer(order, reader),
    ...workOf(rows.filter((row) => row.order.buyer.id === id)),
  }));
}
