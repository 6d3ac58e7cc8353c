import { getAllOrders, orderCancellationReasons } from '@/api/orders';
import * as orders from '@/store/slices/orders';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

export const ordersWatchers: EffectGroup = [
  latest(orders.getAllOrdersReq, ({ payload }) =>
    load({
      ask: () => getAllOrders(payload),
      loaded: orders.getAllOrdersSuccess,
      failed: () => orders.getAllOrdersFailure(),
    }),
  ),
  latest(orders.getMoreOrdersReq, ({ payload }) =>
    load({
      ask: () => getAllOrders(payload),
      loaded: orders.getMoreOrdersSuccess,
      failed: () => orders.getMoreOrdersFailure(),
      // A page of the former search must not follow the first page of the new one.
      endsOn: orders.getAllOrdersReq.match,
    }),
  ),
  latest(orders.fetchCancellationReasonsRequest, () =>
    load({
      ask: orderCancellationReasons,
      loaded: (texts) =>
        orders.fetchCancellationReasonsSuccess(
          Object.entries(texts).map(([key, text]) => ({ key, text })),
        ),
    }),
  ),
];
