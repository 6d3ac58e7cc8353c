/*
 * Checks how a product page joins the list of its category, and when the spinner shows, for a next
 * page, a reload and a pull.
 */
import {
  getProductRequest,
  getProductSuccess,
  selectCategoryProducts,
} from '@/store/slices/products';

import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { productsWatchers } from './products';

const remote = withLocalService();

const [held, rice, fresh] = [{ sku_id: 1 }, { sku_id: 2 }, { sku_id: 3 }] as const;

test.each([
  ['a next page follows those held', {}, true, [held, fresh]],
  ['a reload replaces them without a spinner', { replace: true }, false, [fresh]],
  ['a pull replaces them under one', { replace: true, isPulled: true }, true, [fresh]],
])('%s', async (_rule, how, hasSpinner, list) => {
  const { store } = await startStore(productsWatchers);
  // The list is kept under 'hotdeals' while requests say 'hot deals', so the slice must find the
  // same list under both spellings.
  store.dispatch(getProductSuccess('hotdeals', { products: [held], offset: 0 }));
  store.dispatch(getProductSuccess('rice', { products: [rice], offset: 0 }));
  await remote.answer({
    path: '/leader/products-by-category/hot%20deals',
    body: { result: [fresh] },
  });

  store.dispatch(getProductRequest({ catName: 'hot deals', offsetValue: 20, ...how }));
  // Read before any reply can come: the spinner is decided by the request itself.
  expect(store.getState().products.isFetchingProducts).toBe(hasSpinner);
  await remote.quiet();

  // Rice is included to show that loading one category leaves the others alone.
  expect(store.getState().products.productList).toEqual({ hotdeals: list, rice: [rice] });
  expect(selectCategoryProducts(store.getState(), 'hot deals')).toEqual(list);
});
