import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';

import { setTeamLeaderDetails } from '@/store/slices/auth';
import { viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';
import { orderKey, storeOrder } from '@/store/storedOrders';

import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { CART_ORDERS } from './cartOrders';
import { SelectedCustomerStrip } from './SelectedCustomerStrip';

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
  expect(screen.queryAllByText(count ?? /\d/)).toHaveLength(count ? 1 : 0);
  const button = screen.getByTestId('order_kre_bottom_strip');
  if (leadsOn) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test('an order without an answer has emptied the cart, and its page can still be reached', async () => {
  await storeOrder(orderKey('1', CART_ORDERS, 7), {
    completion: { is_cod: 'YES', order_id: 5 },
    details: {},
    storedAt: 1,
  });
  await drawStrip(setTeamLeaderDetails({ id: 1, address1: 'House 4' }), cartOf());
  fireEvent.press(await screen.findByText('ऑर्डर कन्फर्म करें'));
  expect(shownRoute().name).toBe('ConfirmOrder');
  expect(outbox('event')).toMatchObject([
    { name: 'Checkout Started', payload: { screen: 'HOME', cart_value: 90, cart_quantity: 0 } },
  ]);
});
