/*
 * Runs the leader and selected-contact sagas against a local service and checks what they leave in
 * the store and on the device. Where a test needs replies, it registers them first, then
 * dispatches to a store started with the watchers, waits until the service is quiet and reads the
 * state. Much of it concerns races: a choice, a sign-out or a change of leader sent while a cart
 * is still on its way.
 */
import type { Action } from '@reduxjs/toolkit';

import { getData } from '@/platform/storage';
import { signOut } from '@/store/slices/auth';
import {
  getAllCartItems,
  selectHasCart,
  toggleCartFetching,
  viewCartLiteRequest,
} from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';
import { getAllUsers, setAllUsers } from '@/store/slices/leader';
import { leaderChanged, resetRedux } from '@/store/storeActions';

import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { leaderWatchers } from './leader';
import { selectedContactWatchers } from './selectedContact';

const remote = withLocalService();

const asha = { user_id: 7, user_name: 'Asha' };
const ram = { user_id: 8, user_name: 'Ram' };
const result = [{ user_id: 7, sku_id: 1, quantity: 2 }];
const light = { path: '/leader/view-cart-light', body: { result, cartTotal: { total: 90 } } };
const full = { ...light, method: 'POST', path: '/leader/view-cart-new' };

/**
 * Sends the actions back to back, without waiting between them, so a later one meets the load that
 * an earlier one has just started.
 */
async function afterSending(...actions: Action[]) {
  const { store } = await startStore(leaderWatchers, selectedContactWatchers);
  actions.forEach((action) => store.dispatch(action));
  await remote.quiet();
  return store.getState();
}

test('a customer is chosen with their cart, and kept on the device', async () => {
  await remote.answer(light);
  // Ram is chosen first, so finding Asha at the end shows that the reply made the choice.
  const state = await afterSending(setSelectedContact(ram), viewCartLiteRequest(asha));

  expect(await remote.requests(light.path)).toMatchObject([{ query: { userId: '7' } }]);
  // The one line of user 7, sku 1 and quantity 2 becomes `{ 7: { 1: 2 } }`, and the total of 90 is
  // taken out of `cartTotal`.
  expect(state.cart).toMatchObject({ filterData: { 7: { 1: 2 } }, cartDetails: { total: 90 } });
  expect(selectSelectedContact(state)).toEqual(asha);
  expect(await getData('selectedContact')).toEqual(asha);
});

test.each([
  ['is refused', { status: 404 }],
  ['has no lines', { body: {} }],
])(
  'a cart that %s changes neither the choice nor the cart, and ends the wait',
  async (_how, answer) => {
    await remote.answer({ ...light, ...answer });
    await remote.answer({ ...full, ...answer });
    // Ram stays chosen, so after the failed light request `lacksCartOf(7)` is false and nothing is
    // asked again.
    const state = await afterSending(
      setSelectedContact(ram),
      viewCartLiteRequest(asha),
      toggleCartFetching(),
      getAllCartItems(7),
    );

    expect(selectSelectedContact(state)).toEqual(ram);
    expect(state.cart).toMatchObject({ cartItems: [], fetching: false });
  },
);

test('the cart of a chosen customer is asked for until it comes', async () => {
  // The spy lets the real timers run; it only records them, so that the callback can be called by
  // hand below.
  const timers = jest.spyOn(globalThis, 'setTimeout');
  await remote.fail('GET', light.path);
  const { store } = await startStore(leaderWatchers);
  store.dispatch(viewCartLiteRequest(asha));
  // This makes Asha the chosen customer without a cart, the state in which the saga repeats its
  // request. Having the same id, it does not end the load under way.
  store.dispatch(setSelectedContact(asha));
  await remote.quiet();
  expect(selectHasCart(store.getState())).toBe(false);

  await remote.answer(light);
  // The delay must equal `ASK_AGAIN_MS`, as it is how the saga's timer is told from others.
  // Calling its callback resumes the saga at once instead of after ten seconds.
  const [askAgain] = timers.mock.calls.findLast(([, delay]) => delay === 10_000) ?? [];
  askAgain?.();
  await remote.quiet();
  expect(store.getState().cart).toMatchObject({ hasCome: true, cartItems: result });
});

// Each event is sent right after the request. The first five end the load, so its reply is
// dropped. In the last row '7' and 7 are equal as text, so the load goes on and the reply counts.
describe.each([
  ['choosing another customer', setSelectedContact(ram), ram, []],
  ['choosing none', setSelectedContact(false), undefined, []],
  ['another leader', leaderChanged(), undefined, []],
  ['a refused token', signOut(), undefined, []],
  ['logging out', resetRedux(), undefined, []],
  ['choosing the same customer', setSelectedContact({ user_id: '7' }), asha, result],
])('%s', (_event, meanwhile, chosen, cartItems) => {
  test('while the light cart is on its way', async () => {
    await remote.answer(light);
    const state = await afterSending(viewCartLiteRequest(asha), meanwhile);
    expect(selectSelectedContact(state)).toEqual(chosen);
    expect(state.cart.cartItems).toEqual(cartItems);
  });

  test('while the full cart is on its way', async () => {
    await remote.answer(full);
    const state = await afterSending(toggleCartFetching(), getAllCartItems(7), meanwhile);
    // The request did go out, once; it is the reply that goes unused.
    expect(await remote.bodies(full.path)).toEqual([{ userId: 7 }]);
    expect(state.cart).toMatchObject({ cartItems, fetching: false });
  });
});

test('of two customers picked quickly the second stays, however late the first replies', async () => {
  // The slow answer is meant for Asha's request, so it would arrive after Ram's and overwrite him
  // if her load were still alive.
  await remote.answer({ ...light, delayMs: 100 });
  await remote.answer(light);
  const state = await afterSending(viewCartLiteRequest(asha), viewCartLiteRequest(ram));
  expect(selectSelectedContact(state)).toEqual(ram);
});

test('a cleared choice stays cleared on the device', async () => {
  await afterSending(setSelectedContact(asha), setSelectedContact(false));
  // A cleared choice is stored as `false`, not removed, and the earlier write of Asha must not
  // land after it.
  expect(await getData('selectedContact')).toBe(false);
});

test.each([
  [{ replace: true }, [ram]],
  [{}, [asha, ram]],
])('customers asked for with %j', async (request, users) => {
  await remote.answer({ path: '/leader/all-customers', body: [ram] });
  // Asha is held beforehand, so the result tells replacing (`[ram]`) from appending (`[asha,
  // ram]`).
  const held = setAllUsers({ users: { users: [asha], count: 1 }, replace: true });
  expect((await afterSending(held, getAllUsers(request))).leader.users).toEqual(users);
});
