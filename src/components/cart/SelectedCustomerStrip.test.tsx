/*
 * Tests the chosen customer's strip: what it shows for an unknown, an empty and a filled cart,
 * that an unconfirmed order keeps the checkout within reach, and that late answers leave the cart
 * whole. The first tests put the cart into the store by actions alone. The last table runs
 * leaderWatchers against the local service, with one answer held back.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { useCart } from '@/components/product/useCart';
import { leaderWatchers } from '@/effects/leader';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { selectCartItems, viewCartLiteRequest, viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';
import { orderKey, storeOrder } from '@/store/storedOrders';

import { ASHA, ghee, smallGhee } from '../../../testing/cart';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { CART_ORDERS } from './cartOrders';
import { SelectedCustomerStrip } from './SelectedCustomerStrip';

const remote = withLocalService();

/**
 * The total is 90 whatever the lines, so an empty cart has one too and the strip must leave it out
 * by itself. The 7 is the customer whom drawStrip chooses.
 */
const cartOf = (...skuIds: number[]) =>
  viewCartLiteSuccess(
    { result: skuIds.map((sku_id) => ({ sku_id, quantity: 1 })), cartTotal: { total: 90 } },
    7,
  );

const drawStrip = (...after: Action[]) =>
  renderScreen('Home', {
    draw: () => <SelectedCustomerStrip screen="HOME" />,
    after: [setSelectedContact({ user_id: 7, user_name: 'Asha' }), ...after],
  });

test.each([
  ['has not come', [], undefined, true],
  ['is empty', [cartOf()], /^0 \S+$/, false],
  ['has two lines', [cartOf(1, 2)], /^2 \S+ • ₹90$/, true],
])('a cart that %s', async (_how, after, count, leadsOn) => {
  await drawStrip(...after);
  // For an unknown cart this looks for any digit and expects none, since showing 0 would call the
  // cart empty.
  expect(screen.queryAllByText(count ?? /\d/)).toHaveLength(count ? 1 : 0);
  const button = screen.getByTestId('order_kre_bottom_strip');
  if (leadsOn) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test('an order without an answer has emptied the cart, and its page can still be reached', async () => {
  // The strip builds its key from the same three parts: the leader's id, CART_ORDERS and the
  // customer's id. If one differed, the order would not be found.
  await storeOrder(orderKey('1', CART_ORDERS, 7), {
    completion: { is_cod: 'YES', order_id: 5 },
    details: {},
    storedAt: 1,
  });
  // The address keeps the press from being turned aside to the address form.
  await drawStrip(setTeamLeaderDetails({ id: 1, address1: 'House 4' }), cartOf());
  fireEvent.press(await screen.findByText('ऑर्डर कन्फर्म करें'));
  expect(shownRoute().name).toBe('ConfirmOrder');
  // The value is the total that cartOf gives; the quantity is 0 because the cart has no lines.
  expect(outbox('event')).toMatchObject([
    { name: 'Checkout Started', payload: { screen: 'HOME', cart_value: 90, cart_quantity: 0 } },
  ]);
});

// Each case holds an answer back for 300 ms, the cart's own or that of a change, so that it can
// arrive after something newer.
test.each([
  [
    'that was asked for before she added',
    { path: '/leader/view-cart-light', delayMs: 300 },
    [ghee],
  ],
  [
    'whose first change is answered last',
    { method: 'POST', path: '/leader/set-cart-item', delayMs: 300 },
    [ghee, smallGhee],
  ],
])('a cart %s ends whole', async (_how, answer, added) => {
  await remote.signIn({ language: 'en' });
  const asha = { user_id: ASHA, user_name: 'Asha' };
  // Draw hands the hook's result out to the test, which can then add products without drawing
  // their cards.
  let cart: ReturnType<typeof useCart>;
  const Draw = () => {
    cart = useCart();
    return <SelectedCustomerStrip screen="HOME" />;
  };
  const store = await renderScreen('Home', {
    draw: Draw,
    after: [setSelectedContact(asha), cartOf()],
    effects: [leaderWatchers],
  });
  await remote.answer(answer);
  // Notes the number of lines at every store update, because a right count at the end could hide a
  // wrong one on the way. Counts of 0, 1, 2 pass the last check; 1, 0, 1 do not.
  const counts: number[] = [];
  store.subscribe(() => counts.push(selectCartItems(store.getState()).length));
  await act(async () => {
    // The cart is asked for before anything is added, so its answer may not know of the additions.
    store.dispatch(viewCartLiteRequest(asha));
    await Promise.all(added.map(({ id }) => cart.addCart(id, ASHA)));
    await remote.quiet();
  });
  expect(await screen.findByText(new RegExp(`^${added.length} Item`))).toBeOnTheScreen();
  // Nor was there ever a wrong count, which she may have ordered by.
  expect(counts).toEqual([...counts].sort());
});
