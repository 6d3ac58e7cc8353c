/*
 * Checks that overlapping order requests neither add a page twice nor mix the rows of two lists.
 */
import { getAllOrdersReq, getAllOrdersSuccess, getMoreOrdersReq } from '@/store/slices/orders';

import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { ordersWatchers } from './orders';

const remote = withLocalService();

const [held, fresh] = [{ order_id: 1 }, { order_id: 2 }];
const nextPage = getMoreOrdersReq({ offset: 1 });

test.each([
  ['a next page that is asked for twice is added once', nextPage, [held, fresh]],
  ['a new search ends the next page of the former one', getAllOrdersReq({ query: 'Ram' }), [fresh]],
])('%s', async (_rule, second, allOrders) => {
  const { store } = await startStore(ordersWatchers);
  store.dispatch(getAllOrdersSuccess({ orders: [held], count: 12 }));
  const reply = { path: '/leader/orders-list', body: { orders: [fresh] } };
  // The first request gets the slow answer. If its run outlived the second action, `fresh` would
  // be added once more, 100 ms later.
  await remote.answer({ ...reply, delayMs: 100 });
  await remote.answer(reply);

  store.dispatch(nextPage);
  // The same action again cancels the former run; a new search ends it through `endsOn`.
  store.dispatch(second);
  await remote.quiet();

  expect(store.getState().orders.allOrders).toEqual(allOrders);
});
