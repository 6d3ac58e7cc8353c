import { act, fireEvent, screen } from '@testing-library/react-native';

import { viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';

import { outbox } from '../../../../testing/outbox';
import { reachListEnd, renderEntity, withWidgets } from '../../../../testing/pages';
import { product } from '../../../../testing/products';
import { renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import type { WidgetProps } from '../types';

const remote = withLocalService();
withWidgets();

const PATH = '/cms/item';

const answerWith = (body: object) => remote.answer({ method: 'GET', path: PATH, body });
const offsets = async () => (await remote.requests(PATH)).map(({ query }) => query.offset);

async function openList(fields: WidgetProps = {}, leader = {}) {
  await remote.signIn({ language: 'en', ...leader });
  const list = { type: 'SKU_LIST', cms_item_id: 5, title_ref: 'Dal', products: [product(1)] };
  const store = await renderEntity({ ...list, ...fields }, { route: 'DynamicCMSListing' });
  await act(remote.quiet);
  return store;
}

async function scrollOn() {
  await reachListEnd();
  await act(remote.quiet);
}

test('pages come one at a time up to the count, and a repeated product stays', async () => {
  await remote.answer({ method: 'GET', path: PATH, body: { products: [product(1)] }, delayMs: 50 });
  await answerWith({ products: [product(2)] });
  await openList({ productCount: '3' });
  await reachListEnd();
  await scrollOn();
  await scrollOn();
  await scrollOn();

  expect(await offsets()).toEqual(['1', '2']);
  expect(screen.getAllByText(/^दाल/)).toHaveLength(3);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a withdrawn product draws nothing, and counts in the offset', async () => {
  await answerWith({ products: [null, product(2)] });
  await openList({ products: [product(1), null], productCount: 4 });
  await scrollOn();
  expect(await offsets()).toEqual(['2']);
  expect(screen.getAllByText(/^दाल/)).toHaveLength(2);
});

test('an empty page ends the spinner for good, but the next end signal still asks', async () => {
  await answerWith({ products: [] });
  await openList({ productCount: 9 });
  expect(await offsets()).toEqual(['1']);
  expect(screen.queryByRole('progressbar')).toBeNull();

  await answerWith({ products: [product(2)] });
  await remote.answer({ method: 'GET', path: PATH, body: { products: [] }, times: 5 });
  await scrollOn();
  // The new row brings an end signal of its own.
  await act(remote.quiet);
  expect(screen.getByText('दाल 2')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test.each([
  ['is refused', 403],
  ['holds no products', 200],
])('after a page that %s, only "try again" asks', async (_, status) => {
  await remote.answer({ method: 'GET', path: PATH, status, body: {} });
  await openList({ productCount: 2 });
  await scrollOn();
  await scrollOn();
  expect(await offsets()).toEqual(['1']);

  await answerWith({ products: [product(2)] });
  fireEvent.press(screen.getByText(/try again/i));
  expect(await screen.findByText('दाल 2')).toBeOnTheScreen();
});

test('a list without products leads to page-not-found', async () => {
  const params = { cms_item_id: 5, title_ref: 'Dal' };
  await remote.signIn();
  await answerWith({ type: 'SKU_LIST', products: null, ...params });
  await renderScreen('DynamicCMSListing', { params: { entityId: 5 } });
  await act(remote.quiet);
  expect(shownRoute()).toEqual({ name: 'PageNotFound', params });
  expect(outbox('event')).toMatchObject([
    { name: 'Product List Viewed', payload: { cms_item_id: 5, cms_list_title: 'Dal' } },
  ]);
});

async function chooseCustomer(leader = {}) {
  const store = await openList({ productCount: 1 }, leader);
  const result = [1, 2].map((n) => ({ sku_id: n, quantity: n }));
  act(() => {
    store.dispatch(setSelectedContact({ user_id: 70001, user_name: 'Asha' }));
    store.dispatch(viewCartLiteSuccess({ result, cartTotal: { total: 120.5 } }, 70001));
  });
}

test("the chosen customer's strip leads to the checkout", async () => {
  await chooseCustomer();
  expect(screen.getByText('2 Items • ₹120.5')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Place Order'));
  expect(shownRoute().name).toBe('ConfirmOrder');
  expect(outbox('event').at(-1)).toMatchObject({
    name: 'Checkout Started',
    payload: { screen: 'SKU_LIST', cart_value: 120.5, cart_quantity: 3 },
  });
});

test('a leader without an address gives it first', async () => {
  await chooseCustomer({ address1: null });
  fireEvent.press(screen.getByText('Place Order'));
  expect(shownRoute()).toMatchObject({ name: 'TLAddress', params: { fromPlaceOrder: true } });
});

test('the cross lets the customer go', async () => {
  await chooseCustomer();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Asha')).toBeNull();
});
