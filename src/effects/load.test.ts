/*
 * Puts the loading sagas of several slices through the same checks, driven by a table of requests.
 * Each row is run twice, once with a good reply and once with the service down, and its slice is
 * compared with what the row expects. Further tests cover refused and empty replies, and replies
 * that arrive after a sign-out. To cover another plain load, add a row to the table and, if need
 * be, its watchers to `afterSending`.
 */
import type { Action } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';
import * as categories from '@/store/slices/categories';
import { fetchDelayedData } from '@/store/slices/delayedDataReducer';
import { getHomePage } from '@/store/slices/home';
import { getAllUsers } from '@/store/slices/leader';
import * as orders from '@/store/slices/orders';
import * as products from '@/store/slices/products';
import { getSupportConfigs } from '@/store/slices/support';
import { resetRedux } from '@/store/storeActions';

import { withLocalService } from '../../testing/service';
import { stateAfter } from '../../testing/state';
import { startStore } from '../../testing/store';
import { categoriesWatchers } from './categories';
import { delayedDataWatchers } from './delayedData';
import { homePageWatchers } from './homePage';
import { leaderWatchers } from './leader';
import { ordersWatchers } from './orders';
import { productsWatchers } from './products';
import { supportConfigWatchers } from './supportConfig';

const remote = withLocalService();

type Load = {
  /**
   * Its type also names the row's group of tests.
   */
  request: Action;
  path: string;
  /**
   * The exact query, with values as text. A row that leaves it out expects a request with no query
   * at all.
   */
  query?: object;
  body: unknown;
  slice: keyof RootState;
  /**
   * Only the named fields are compared, so the rest of the slice may hold anything.
   */
  loaded: object;
  /** Without it, a failure leaves the slice as it was. */
  failed?: object;
};

/**
 * The queries show the defaults at work. Products are asked for from offset 10 when the request
 * names none, while the first page of orders starts at 0, the number of rows gathered so far. Some
 * replies change shape on the way in: `{ stock: 'Out of stock' }` becomes `{ key: 'stock', text:
 * 'Out of stock' }`, and the categories' `sharingLink` is copied into the category. The next page
 * of orders leaves `totalCount` at null although its reply says 12.
 */
const loads: Load[] = [
  {
    request: products.getProductRequest({ catName: 'oil' }),
    path: '/leader/products-by-category/oil',
    query: { offset: '10', limit: '10' },
    body: { result: [{ sku_id: 1 }], count: 31 },
    slice: 'products',
    loaded: {
      productList: { oil: [{ sku_id: 1 }] },
      numberOfProducts: { oil: 31 },
      offset: { oil: 10 },
      isFetchingProducts: false,
    },
  },
  {
    request: products.fetchRequestForProductRequest(),
    path: '/leader/request-product',
    body: [{ id: 1, request_product: 'Jaggery' }],
    slice: 'products',
    loaded: { productRequests: [{ id: 1 }], isFetchingProductRequests: false },
    failed: { productRequestsFailed: true },
  },
  {
    request: products.requestForOosSkus(),
    path: '/leader/get-oos-sku',
    body: { result: [{ sku_id: 4 }] },
    slice: 'products',
    loaded: { oosProducts: [{ sku_id: 4 }] },
  },
  {
    request: orders.getAllOrdersReq({ query: 'Ram', userId: 7 }),
    path: '/leader/orders-list',
    query: {
      offset: '0',
      limit: '10',
      searchTerm: 'Ram',
      userId: '7',
      date: '',
      vacationMode: 'false',
    },
    body: { orders: [{ id: 1 }], count: 12 },
    slice: 'orders',
    loaded: { allOrders: [{ id: 1 }], totalCount: 12, loading: false },
    failed: { loading: false, loadFailed: true, query: 'Ram' },
  },
  {
    request: orders.getMoreOrdersReq({ offset: 10 }),
    path: '/leader/orders-list',
    query: {
      offset: '10',
      limit: '10',
      searchTerm: '',
      userId: '',
      date: '',
      vacationMode: 'false',
    },
    body: { orders: [{ id: 11 }], count: 12 },
    slice: 'orders',
    loaded: { allOrders: [{ id: 11 }], totalCount: null },
    failed: { moreFailed: true },
  },
  {
    request: orders.fetchCancellationReasonsRequest(),
    path: '/leader/cancellation-reasons',
    body: { stock: 'Out of stock', late: 'Late' },
    slice: 'orders',
    loaded: {
      cancellationReasons: [
        { key: 'stock', text: 'Out of stock' },
        { key: 'late', text: 'Late' },
      ],
    },
  },
  {
    request: getAllUsers({ replace: true, isPulled: true }),
    path: '/leader/all-customers',
    body: [{ user_id: 7 }, { user_id: 8 }],
    slice: 'leader',
    loaded: { users: [{ user_id: 7 }, { user_id: 8 }], totalUsers: 2, isFetchingUsers: false },
    failed: { isFetchingUsers: false },
  },
  {
    request: categories.getAllCategories(),
    path: '/products/all-category-listing',
    body: { categories: [{ id: 1 }], sharingLink: 'shop' },
    slice: 'categories',
    loaded: { allCategories: [{ id: 1, sharingLink: 'shop' }] },
  },
  {
    request: categories.getAllPrimaryCategoriesWithProductTypesRequest(),
    path: '/products/get-category-list',
    body: {
      tags: [{ id: 'popular' }],
      input_placeholder: 'Search',
      no_products_found_message: 'None',
    },
    slice: 'categories',
    loaded: {
      categoriesWithProductTypes: [{ id: 'popular' }],
      searchInputPlaceholder: 'Search',
      searchNoProductFoundMessage: 'None',
    },
  },
  {
    request: fetchDelayedData(),
    path: '/leader/delayed-setup-3',
    body: { inAppRating: { show_app_rating_modal: true } },
    slice: 'delayedDataReducer',
    loaded: { status: 'FETCHED', inAppRating: { show_app_rating_modal: true } },
    failed: { status: 'FETCH_FAILED', error: expect.any(Error) },
  },
  {
    request: getSupportConfigs(),
    path: '/support/v2/pl/config',
    query: { id: 'PL_MAIN_LIST_V3', type: 'LIST', item_id: '' },
    body: { config: { children: [{ id: 1 }] }, tickets: [{ id: 2 }] },
    slice: 'support',
    loaded: { supportConfig: { children: [{ id: 1 }] }, supportTickets: [{ id: 2 }] },
  },
  {
    request: getHomePage(),
    path: '/cms/home-page',
    query: { limit: '10' },
    body: { title: 'Home' },
    slice: 'home',
    loaded: { data: { title: 'Home' } },
  },
];

async function afterSending(...actions: Action[]) {
  await remote.signIn();
  // All the groups run together, so one helper serves every row, and a request that two groups
  // answered would show up as a second call.
  const { store } = await startStore(
    productsWatchers,
    ordersWatchers,
    leaderWatchers,
    categoriesWatchers,
    delayedDataWatchers,
    supportConfigWatchers,
    homePageWatchers,
  );
  // Sent without a pause, which lets the sign-out test below overtake a reply.
  actions.forEach((action) => store.dispatch(action));
  await remote.quiet();
  return store.getState();
}

describe.each(loads)(
  '$request.type',
  ({ request, path, query = {}, body, slice, loaded, failed }) => {
    test('brings the reply into its slice', async () => {
      await remote.answer({ path, body });
      expect((await afterSending(request))[slice]).toMatchObject(loaded);
      // Comparing the whole list also proves that the request went out exactly once.
      expect((await remote.requests(path)).map((sent) => sent.query)).toEqual([query]);
    });

    test('ends its spinner when the service is down', async () => {
      // Failing only GET is enough because each request in the table is one.
      await remote.fail('GET', path);
      // Stricter than the check for a good reply: the whole slice must equal the untouched state
      // with `failed` laid over it. A spinner left on, or a stray field, fails here even when the
      // row names no `failed`.
      expect((await afterSending(request))[slice]).toEqual({ ...stateAfter()[slice], ...failed });
    });
  },
);

// The connection works in both rows: the first changes just the status, the second just the body.
// Neither may pass for a successful load.
test.each([
  ['a refusal', { status: 404 }],
  ['a reply without a body', { body: null }],
])('%s is a failure too', async (_what, answer) => {
  await remote.answer({ path: '/leader/delayed-setup-3', ...answer });
  expect((await afterSending(fetchDelayedData())).delayedDataReducer.status).toBe('FETCH_FAILED');
});

// Both outcomes matter: a late 200 must not bring orders in, and a late 404 must not set
// `loadFailed` for whoever comes next.
test.each([200, 404])(
  'a reply of status %i that follows a sign-out leaves no trace',
  async (status) => {
    await remote.answer({ path: '/leader/orders-list', status, body: { orders: [{ id: 1 }] } });
    // The reset is sent before the reply can arrive. It wins the race in `load`, which then sends
    // neither its success nor its failure, and `loadList` stops asking for pages.
    expect((await afterSending(orders.getAllOrdersReq(), resetRedux())).orders).toEqual(
      stateAfter().orders,
    );
  },
);
