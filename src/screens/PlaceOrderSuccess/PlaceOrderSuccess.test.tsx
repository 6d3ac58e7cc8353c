import { fireEvent, screen } from '@testing-library/react-native';

import { setLanguage } from '@/store/slices/auth';

import { renderScreen, shownRoute } from '../../../testing/screen';

const open = (params: Record<string, unknown>) =>
  renderScreen('PlaceOrderSuccess', { params, after: [setLanguage('en')] });

test.each([
  [4, null],
  [6, '+2'],
])('of %i pictures four show, and the tile %s', async (count, tile) => {
  await open({ splitOrders: [{ order_id: 7, item_photos: Array(count).fill('https://a.in/p') }] });
  expect(screen.getAllByTestId('ordered-product')).toHaveLength(4);
  expect(screen.queryByText(/^\+/)?.children[0] ?? null).toBe(tile);
  expect(screen.queryByText(/Delivery Date/)).toBeNull();
});

test.each([
  [12.5, '₹12.50 commission earned'],
  ['7', '₹7.00 commission earned'],
  [0, null],
  ['much', null],
])('a commission of %j reads %s', async (commission, text) => {
  await open({ commission });
  expect(screen.queryByText(/commission/)?.children[0] ?? null).toBe(text);
});

test.each([
  [{ splitOrders: 'a', billingDetails: 'b' }, 'OrdersList', { fromShop: false }],
  [{ inventoryOrder: true }, 'OtherOrdersList', { fromInventoryOrder: true }],
])('with %j the link opens %s', async (given, name, params) => {
  await open(given);
  fireEvent.press(screen.getByText('View order details'));
  expect(shownRoute()).toEqual({ name, params });
});
