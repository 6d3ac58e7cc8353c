/*
 * Loads orders and the reasons for cancelling them. A first page goes through `loadList`, which
 * may ask for several pages before it sends them on together; a next page is a single `load` that
 * ends when the list it belongs to is replaced.
 */
import { select } from 'typed-redux-saga';

import { getAllOrders, orderCancellationReasons } from '@/api/orders';
import * as orders from '@/store/slices/orders';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';
import { loadList } from './loadList';

export const ordersWatchers: EffectGroup = [
  latest(orders.getAllOrdersReq, function* ({ payload }) {
    yield* loadList({
      name: 'orders',
      held: yield* select(orders.selectOrders),
      // The offset comes after the payload so that it wins: it is the number of rows gathered so
      // far, 0 at first.
      askPage: (offset) => getAllOrders({ ...payload, offset }),
      rowsOf: (page) => page.orders,
      keyOf: orders.orderKeyOf,
      loaded: (rows, count) => orders.getAllOrdersSuccess({ orders: rows, count }),
      failed: () => orders.getAllOrdersFailure(),
    });
  }),
  latest(orders.getMoreOrdersReq, ({ payload }) =>
    load({
      ask: () => getAllOrders(payload),
      loaded: orders.getMoreOrdersSuccess,
      failed: () => orders.getMoreOrdersFailure(),
      // A page of the former list must not follow the first page of the new one.
      endsOn: ({ type }) =>
        type === orders.getAllOrdersReq.type || type === orders.getAllOrdersSuccess.type,
    }),
  ),
  latest(orders.fetchCancellationReasonsRequest, () =>
    load({
      ask: orderCancellationReasons,
      // The reply maps keys to texts; the slice takes a list of pairs, in the order of the reply's
      // entries.
      loaded: (texts) =>
        orders.fetchCancellationReasonsSuccess(
          Object.entries(texts).map(([key, text]) => ({ key, text })),
        ),
    }),
  ),
];
