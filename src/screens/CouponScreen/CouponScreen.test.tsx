/*
 * Walks the coupon page in the rendered app, against a local service that can be told to fail or
 * to answer late. The helpers reach the page by way of an opened cart, type a code into the field,
 * and pick the "Coupon Selected" events out of the outbox. The tests then compare three things
 * after each action: what the service was sent, what the events say, and what page and cart the
 * user is left with.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { NavigationService } from '@/routes/NavigationService';
import { selectCartItems } from '@/store/slices/cart';

import { ASHA, IMRAN_WITH_CASHBACK, smallGhee, withCart } from '../../../testing/cart';
import { outbox } from '../../../testing/outbox';
import { openRoutes } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const { choose, openCart, press } = withCart(remote);

const APPLY = '/leader/apply-coupon';

const selected = () => outbox('event').filter(({ name }) => name === 'Coupon Selected');

async function openCoupons() {
  await openCart();
  await press(screen.getByText('Apply a coupon'));
}

/**
 * The first "Apply" on the page belongs to the typed field, because the page renders that field
 * above the tickets.
 */
async function type(code: string) {
  fireEvent.changeText(screen.getByLabelText('Enter coupon code'), code);
  await press(screen.getAllByText('Apply')[0]!);
}

test('a coupon is read, applied, shown on the cart and removed', async () => {
  await openCoupons();
  const [first, , last] = screen.getAllByTestId('coupon');
  expect(first).toHaveTextContent(/₹ 50 OFFPELO50/);
  expect(last).toHaveTextContent(/15% OFFRASHAN15Coupon not available.*Add ₹1195 more/);

  // The details button is looked up inside the first ticket, and "Apply" inside the sheet, because
  // both texts occur elsewhere on the page too.
  await press(within(first!).getByText('View details'));
  await press(within(screen.getByTestId('coupon-details')).getByText('Apply'));
  expect(openRoutes()).toEqual(['Home', 'ConfirmOrder']);
  expect(selected()).toMatchObject([{ payload: { coupon: 'PELO50', source: 'Selection' } }]);
  expect(screen.getByTestId('order-sum')).toHaveTextContent('₹254');

  // The cart is back at its full sum: 254 + 50 = 304.
  await press(screen.getByLabelText('Remove coupon'));
  expect(screen.getByTestId('order-sum')).toHaveTextContent('₹304');
});

test('a typed code stays when it is refused, and goes out as it was typed', async () => {
  await openCoupons();
  await remote.fail('POST', APPLY, 403);
  await type('pelo50 ');
  expect(screen.getByDisplayValue('pelo50 ')).toBeVisible();
  expect(selected()).toEqual([]);

  await type('pelo50 ');
  // Index 1 is the second request, as the refused one was recorded too. Neither the small letters
  // nor the trailing space may be altered on the way.
  expect((await remote.bodies(APPLY))[1]).toEqual({ couponCode: 'pelo50 ', user_id: ASHA });
  expect(selected()).toMatchObject([{ payload: { coupon_name: 'pelo50 ', cart_value: 304 } }]);
  expect(screen.getByText('This coupon saves ₹50')).toBeVisible();
});

test('a coupon that is answered late leaves the next customer’s cart alone', async () => {
  const store = await openCart();
  await press(screen.getByText('Apply a coupon'));
  // The delay leaves time to go back and choose another customer before the answer arrives.
  await remote.answer({ method: 'POST', path: APPLY, delayMs: 100 });
  fireEvent.changeText(screen.getByLabelText('Enter coupon code'), 'PELO50');
  await act(async () => fireEvent.press(screen.getAllByText('Apply')[0]!));
  await act(async () => void NavigationService.goBack());
  act(() => choose(IMRAN_WITH_CASHBACK, [smallGhee]));
  await act(remote.quiet);

  expect(await remote.bodies(APPLY)).toEqual([{ couponCode: 'PELO50', user_id: ASHA }]);
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: smallGhee.id }]);
  // The late answer still ends in a call to go back, which must not take the cart page away as
  // well.
  expect(openRoutes()).toEqual(['Home', 'ConfirmOrder']);
});

test.each([
  [200, 'There is no coupon available for your store.'],
  [500, 'Try again'],
])('a reply of %i without coupons says "%s"', async (status, text) => {
  // A 200 without coupons counts as an empty list, a 500 as a failed load that can be tried again.
  await remote.fail('GET', '/leader/get-coupons', status);
  await openCoupons();
  expect(screen.getByText(text)).toBeVisible();
});
