/*
 * Checks how cart replies become state: which lines are counted and for whom, what a reset keeps,
 * and how SKUs are named for events. One shared reply goes through both success creators, so their
 * results differ by their counting alone.
 */
import { stateAfter } from '../../../testing/state';
import * as cart from './cart';

/**
 * Quantity 0 is counted nowhere, the discounted line just in the light cart, and the line of
 * customer 43 goes under 42 there.
 */
const result = [
  { user_id: 42, sku_id: 7, quantity: 2 },
  { user_id: 42, sku_id: 9, quantity: 0 },
  { user_id: 42, sku_id: 11, quantity: 1, discounted_product: true },
  { user_id: 43, sku_id: 12, quantity: 5 },
];
const reply = { result, cartTotal: { total: 310 } };
const light = cart.viewCartLiteSuccess(reply, 42);
const full = cart.getAllCartItemsSuccess(reply);

test.each([
  ['light', light, { 42: { 7: 2, 11: 1, 12: 5 } }, true],
  ['full', full, { 42: { 7: 2 }, 43: { 12: 5 } }, false],
])('the %s cart keeps every line and counts its own way', (_kind, action, filterData, fetching) => {
  // The toggle comes first to make `fetching` true, so the last column shows which answer ends the
  // wait.
  const state = stateAfter(cart.toggleCartFetching(), action);
  expect(state.cart).toMatchObject({ cartItems: result, cartDetails: { total: 310 }, fetching });
  expect(state.cart.filterData).toEqual(filterData);
});

test('a reply without lines makes no action', () => {
  expect(() => cart.viewCartLiteSuccess({}, 42)).toThrow('no lines');
});

test('an emptied cart keeps its commission for the success screen', () => {
  const state = stateAfter(light, cart.setCommission(35), cart.resetCart());
  expect(state.cart).toEqual({ ...stateAfter().cart, commission: 35 });
});

test.each([
  [{ cartItems: result }, { r1: 7, r2: 9, r3: 11 }],
  [{}, {}],
])('events name at most three SKUs of a cart', (held, ids) => {
  expect(cart.getAddedProductListIds(held)).toEqual(ids);
});
