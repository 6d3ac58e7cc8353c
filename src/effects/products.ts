/*
 * Loads product pages, product requests and out-of-stock items. The product worker joins a new
 * page to the rows already held and sends the whole list, so its success action replaces rather
 * than appends.
 */
import { select } from 'typed-redux-saga';

import { getAllOosSkus, getAllProductRequests, getProductByCategory } from '@/api/catalogue';
import * as products from '@/store/slices/products';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

function* loadProductPage({ payload }: ReturnType<typeof products.getProductRequest>) {
  // With no offset given, the second page is asked for: rows 10 to 19.
  const { catName = '', offsetValue: offset = 10, limit = 10, replace } = payload;
  // For a replacing load the new page becomes the entire list, whatever was held.
  const held = replace ? [] : yield* select(products.selectCategoryProducts, catName);

  yield* load({
    ask: () => getProductByCategory({ category_url: catName, offset, limit }),
    // Without `result` the page counts as empty, so a next page then leaves the held rows as they
    // are.
    loaded: ({ result = [], count }) =>
      products.getProductSuccess(catName, { products: [...held, ...result], count, offset }),
    failed: () => products.getProductFailure(),
  });
}

export const productsWatchers: EffectGroup = [
  latest(products.getProductRequest, loadProductPage),
  latest(products.fetchRequestForProductRequest, () =>
    load({
      ask: getAllProductRequests,
      loaded: products.fetchRequestForProductSuccess,
      failed: () => products.fetchRequestForProductFailure(),
    }),
  ),
  latest(products.requestForOosSkus, () =>
    load({ ask: getAllOosSkus, loaded: ({ result }) => products.getOosSkusSuccess(result ?? []) }),
  ),
];
