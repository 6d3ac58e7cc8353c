/*
 * Drives `useCart` on a rendered screen against the local service, and checks the requests sent,
 * the cart in the store, the events and the toasts. `CartRow` ties one product to a stepper and
 * also leaves the hook's value in the module variable `cart`, so that a test can call the hook
 * without the stepper. `openRow` has to come first, as it signs in and sets the stock before the
 * row is drawn.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { selectCartDetails, selectCartItems } from '@/store/slices/cart';

import { type Sku, skuBySlug } from '../../../service/catalogue/shelves';
import { stock, termsOf } from '../../../service/catalogue/terms';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { QuantityStepper } from './QuantityStepper';
import { useCart } from './useCart';

const remote = withLocalService();

const PATH = '/leader/set-cart-item';
const ASHA = 70001;
const tomato = skuBySlug('tomato-1kg') as Sku;

let cart: ReturnType<typeof useCart>;

function CartRow() {
  const own = useCart();
  // Without a dependency list the effect runs after every render, so `cart` holds the functions of
  // the latest one.
  useEffect(() => {
    cart = own;
  });
  const count = own.countOfItem(tomato.id) ?? 0;
  const setTo = (total: number) => () => own.addCart(tomato.id, ASHA, undefined, total);
  return (
    <QuantityStepper
      count={count}
      isCartValueLoading={own.isCartValueLoading}
      onPressPlus={setTo(count + 1)}
      onPressMinus={setTo(count - 1)}
    />
  );
}

async function openRow() {
  await remote.signIn({ language: 'en' });
  // Two in stock, so that the third press on plus goes over the limit.
  remote.ledger.open(stock)[tomato.id] = 2;
  return renderScreen('ConfirmOrder', { draw: CartRow });
}

/**
 * The spinner is looked for before anything is awaited, because the hook sets its loading state as
 * soon as the press starts the request. The count is read only after the service has gone quiet.
 */
async function step(label: string, count: number) {
  fireEvent.press(screen.getByLabelText(label));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await act(remote.quiet);
  expect(screen.getByText(String(count))).toBeOnTheScreen();
}

test('the stepper sends new totals, stops at the stock, and empties the line', async () => {
  const store = await openRow();
  await step('One more', 1);
  await step('One more', 2);
  // This press asks for 3. The reply brings a cart with 2 and an error text, so the count stays
  // and a toast appears.
  await step('One more', 2);
  expect(toasts()).toEqual(['Only 2 left in stock']);
  expect(selectCartDetails(store.getState()).total).toBe(2 * termsOf(tomato).price);

  await step('One less', 1);
  await step('One less', 0);
  expect(selectCartItems(store.getState())).toEqual([]);
  expect(await remote.bodies(PATH)).toEqual(
    [1, 2, 3, 1, 0].map((quantity) => ({ userId: ASHA, skuId: tomato.id, quantity })),
  );
  // The stepper's minus also goes through `addCart`, with a lower total, so even emptying the line
  // reports "Product Added".
  expect(outbox('event').at(-1)).toMatchObject({
    name: 'Product Added',
    payload: { items_in_cart: 0, screen_name: 'ConfirmOrder' },
  });
});

test("without a quantity one unit comes or goes; the caller's event fields win", async () => {
  await openRow();
  const done = jest.fn();
  await act(() => cart.addCart(tomato.id, ASHA, done));
  await act(() => cart.removeCart(tomato.id, ASHA, done, 0, { screen_name: 'Sheet' }));

  // The 0 given to `removeCart` counts as no quantity, since `quantity || -1` turns it into -1.
  expect(await remote.bodies(PATH)).toMatchObject([{ quantity: 1 }, { quantity: -1 }]);
  expect(done.mock.calls).toEqual([[expect.objectContaining({ quantityAdded: 1 })], []]);
  expect(outbox('event').at(-1)).toMatchObject({
    name: 'Product Removed',
    payload: { items_in_cart: 0, screen_name: 'Sheet' },
  });
});

test.each([
  ['a failure', 503, {}, []],
  ['a refusal', 403, {}, []],
  ['a reply without lines', 200, { error: 'Closed today' }, ['Closed today']],
])('%s changes and reports nothing', async (_, status, body, shown) => {
  await openRow();
  await step('One more', 1);
  // Two answers are set up, one for the add and one for the remove below.
  await remote.answer({ method: 'POST', path: PATH, status, body, times: 2 });
  const done = jest.fn();
  await act(() => cart.addCart(tomato.id, ASHA, done, 2));
  await act(() => cart.removeCart(tomato.id, ASHA, done));

  // The single call without arguments comes from `addCart`; `removeCart` stays silent when it
  // fails.
  expect(done.mock.calls).toEqual([[]]);
  expect(screen.getByText('1')).toBeOnTheScreen();
  // The one event belongs to the first step, which went through.
  expect(outbox('event')).toHaveLength(1);
  expect(toasts()).toEqual(shown);
});
