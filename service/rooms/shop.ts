import { differenceInCalendarDays } from 'date-fns';

import type { ShopCustomer, ShopStats } from '../../src/api/records/shop';
import type { getShopStats, getUpdates } from '../../src/api/shop';
import type { Ledger } from '../ledger';
import { type Customer, customersOf } from '../neighbourhood/customers';
import { dayFromToday, dayOf } from '../neighbourhood/days';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import type { Call } from '../router';
import { updatesOf } from '../shop/updates';
import { ordersOf } from '../trade/books';
import { cashbackOf } from '../trade/cashback';
import { customerFigures } from '../trade/customerFigures';
import { sumOf } from '../trade/money';
import { isSold, type Order, payableOf } from '../trade/orders';
import { pageOf } from './input';

function shopCustomer(ledger: Ledger, customer: Customer, ownToday: Order[]): ShopCustomer {
  const { orders, segment } = customerFigures(ledger, customer);
  const last = orders.find(isSold)?.placedAt;
  return {
    user_id: customer.id,
    name: customer.name,
    user_phone: customer.phone,
    total_orders: { total_orders: ownToday.length, total_sales: sumOf(ownToday, payableOf) },
    is_connected_by_pz: customer.isFromCompany,
    isNew: segment === 'new',
    last_order_date: last ?? null,
    lastOrdered: last ? differenceInCalendarDays(new Date(), new Date(last)) : null,
    wallet_balance: cashbackOf(ledger, customer.id),
  };
}

/** The day's customers are those who ordered, or opened the customers' app. */
function statsOfDay(call: Call): ShopStats {
  const { ledger, query } = call;
  const { phone } = signedInLeader(call);
  const isThatDay = (moment?: string) =>
    !!moment && dayOf(moment) === (query.aggDate ?? dayFromToday(0));
  const sold = ordersOf(ledger, phone).filter(
    (order) => isSold(order) && isThatDay(order.placedAt),
  );
  const rows = customersOf(ledger, phone).flatMap((customer) => {
    const own = sold.filter(({ buyer }) => buyer.id === customer.id);
    const wasHere = own.length > 0 || isThatDay(customer.openedAppAt);
    return wasHere ? shopCustomer(ledger, customer, own) : [];
  });
  return {
    totalSales: sumOf(sold, payableOf),
    noOfOrders: sold.length,
    totalCustomers: rows.map(({ user_id }) => user_id),
    orderedCustomers: rows.filter(({ total_orders }) => total_orders?.total_orders),
    notOrderedCustomers: rows.filter(({ total_orders }) => !total_orders?.total_orders),
  };
}

export const shopRoutes: ApiRoute[] = [
  get<typeof getShopStats>('/us/my-shop/get-sales-overview').answer(statsOfDay),
  get<typeof getUpdates>('/us/my-shop/get-real-time-data-v2').answer((call) => {
    const { phone, record } = signedInLeader(call);
    const reader = { say: sayTo(record), origin: call.origin, ledger: call.ledger };
    return pageOf(updatesOf(reader, phone), call.query);
  }),
];
