import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { tellChanged } from '@/store/changes';
import { resetCart, selectCartDetails, selectCartItems } from '@/store/slices/cart';
import { successSyncUser } from '@/store/slices/configReducer';
import { setSelectedContact } from '@/store/slices/customer';

import {
  ASHA,
  drawCart,
  ghee,
  IMRAN_WITH_CASHBACK,
  orderButton,
  smallGhee,
  withCart,
} from '../../../testing/cart';
import { lastAlert } from '../../../testing/feedback';
import { withLocalService } from '../../../testing/service';
import { tellEveryStore } from '../../../testing/store';

const remote = withLocalService();
const { choose, openCart, press } = withCart(remote);

const PAGE = '/leader/view-cart-cms';
const SET = '/leader/set-cart-item';
const EMPTY = /^Your cart is empty/;

const sum = () => screen.getByTestId('order-sum');
const tap = (label: string) => fireEvent.press(screen.getByLabelText(label));
const sent = (count: number) =>
  waitFor(async () => expect(await remote.bodies(SET)).toHaveLength(count));
const free = () => waitFor(() => expect(orderButton()).toBeEnabled());

async function reload() {
  act(() => tellChanged('cart'));
  await act(remote.quiet);
}

test('quick taps make one call, and nothing is ordered until the page shows it', async () => {
  await openCart();
  tap('One more');
  tap('One less');
  expect(orderButton()).toBeEnabled();

  await remote.fail('GET', PAGE);
  tap('One more');
  tap('One more');
  expect(orderButton()).toBeDisabled();
  await sent(1);
  await act(remote.quiet);
  expect(await remote.bodies(SET)).toEqual([{ userId: ASHA, skuId: ghee.id, quantity: 3 }]);
  expect(sum()).toHaveTextContent('₹304');
  expect(orderButton()).toBeDisabled();

  await reload();
  expect(sum()).toHaveTextContent('₹912');
  expect(orderButton()).toBeEnabled();
});

test('a tap counts that comes while the page reloads for the one before', async () => {
  await openCart();
  for (const earlier of [0, 1, 2, 3, 4]) {
    await sent(earlier);
    tap('One more');
  }
  await sent(5);
  await free();
  expect(await remote.bodies(SET)).toMatchObject([2, 3, 4, 5, 6].map((quantity) => ({ quantity })));
  expect(screen.getByText('6')).toBeVisible();
});

test('a tap counts that comes while the earlier ones wait for slow answers', async () => {
  await openCart();
  await remote.answer({ method: 'POST', path: SET, delayMs: 1200, times: 2 });
  for (const earlier of [0, 1, 2]) {
    await sent(earlier);
    tap('One more');
  }
  await sent(3);
  await free();
  expect(await remote.bodies(SET)).toMatchObject([2, 3, 4].map((quantity) => ({ quantity })));
});

test('a tap counts that comes just before the page is left', async () => {
  await openCart();
  tap('One more');
  screen.unmount();
  await sent(1);
  expect(await remote.bodies(SET)).toMatchObject([{ quantity: 2 }]);
});

test('a cart that the store lacks can be ordered from its page', async () => {
  await remote.signIn({ language: 'en' });
  choose(ASHA, [ghee]);
  tellEveryStore(resetCart());
  const store = await drawCart();
  expect(await waitFor(orderButton)).toBeEnabled();
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: ghee.id, quantity: 1 }]);
  expect(selectCartDetails(store.getState()).total).toBe(304);
});

test('a failed change is put back, and minus stops at 0', async () => {
  await openCart();
  await remote.fail('POST', SET);
  tap('One more');
  await free();
  expect(screen.getByText('1')).toBeVisible();

  tap('One less');
  tap('One less');
  expect(await screen.findByText(EMPTY)).toBeVisible();
  expect(await remote.bodies(SET)).toMatchObject([{ quantity: 2 }, { quantity: 0 }]);
});

test('the cashback turns with the page, and holds the order off until then', async () => {
  await openCart({ userId: IMRAN_WITH_CASHBACK });
  fireEvent.press(screen.getByRole('checkbox'));
  expect(orderButton()).toBeDisabled();
  await free();
  expect(screen.getByRole('checkbox')).toBeChecked();
  expect(sum()).toHaveTextContent('₹264');
});

test('the page loads again every ten seconds, and the first default way to pay stays', async () => {
  const intervals = jest.spyOn(globalThis, 'setInterval');
  await openCart();
  const items = [
    { payment_method: 'COD', partner_name: 'Cash' },
    { payment_method: 'JUSPAY', partner_name: 'UPI' },
  ];
  await remote.fail('GET', PAGE, 200, {
    cartPage: [
      { type: 'cartItemsByEdd', items: [{}] },
      { type: 'paymentOptionsV2', default_method: 'JUSPAY', items },
    ],
  });
  const [tick] = intervals.mock.calls.findLast(([, delay]) => delay === 10_000) ?? [];
  act(() => tick?.());
  expect(await screen.findByRole('radio', { name: 'Cash' })).toBeChecked();
});

test('the title stays when a sync brings new settings', async () => {
  const store = await openCart();
  act(() => void store.dispatch(successSyncUser({ appSettings: {} })));
  expect(screen.getByText('Asha’s cart')).toBeVisible();
});

test('on a new day nothing is ordered until the page has come again', async () => {
  await openCart();
  act(() => tellChanged('day'));
  expect(orderButton()).toBeDisabled();
  await free();
});

test('an overtaken page is dropped', async () => {
  await openCart();
  const body = { cartPage: [{ type: 'cartItemsByEdd', items: [] }] };
  await remote.answer({ method: 'GET', path: PAGE, status: 200, body, delayMs: 600 });
  const asked = (await remote.requests(PAGE)).length;
  act(() => tellChanged('cart'));
  await waitFor(async () => expect(await remote.requests(PAGE)).toHaveLength(asked + 1));
  await reload();
  expect(screen.queryByText(EMPTY)).toBeNull();
  expect(orderButton()).toBeEnabled();
});

test("the former customer's cart leaves at once, and its late reply is not stored", async () => {
  const store = await openCart();
  await remote.answer({ method: 'POST', path: SET, delayMs: 1000 });
  tap('One more');
  await screen.findByRole('progressbar');
  act(() => choose(IMRAN_WITH_CASHBACK, [smallGhee]));
  expect(screen.queryByText('₹304')).toBeNull();

  await act(remote.quiet);
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: smallGhee.id }]);
  act(() => void store.dispatch(setSelectedContact(false)));
  expect(screen.getByText(EMPTY)).toBeVisible();
});

test.each([500, 200])(
  'a first load that brings %i and no page can be tried again',
  async (status) => {
    await remote.signIn({ language: 'en' });
    choose(ASHA, [ghee]);
    await remote.fail('GET', PAGE, status);
    await drawCart();
    await press(await screen.findByText('Try again'));
    await act(remote.quiet);
    expect(sum()).toHaveTextContent('₹304');
  },
);

test('a page full of holes stands, and asks for a way to pay', async () => {
  await remote.fail('GET', PAGE, 200, {
    cartPage: [
      null,
      { type: 'paymentOptions', title: 'An older section' },
      { type: 'cartItemsByEdd', items: [{ items: [null, { mrp: null }] }] },
      ...['applyCouponCode', 'paymentOptionsV2', 'billingDetails', 'redBottomStrip'].map(
        (type) => ({ type, items: null }),
      ),
    ],
  });
  await openCart();
  expect(screen.queryByText(/undefined|null|NaN|older/)).toBeNull();
  await press(orderButton());
  expect(lastAlert()?.message).toBe('कृपया पेमेंट मेथड चुने');
});
