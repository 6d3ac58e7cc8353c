/*
 * Fills in and sends the form for a new customer, and checks where the user ends up, who is chosen
 * and what the cart holds. Each run starts with a line in the cart from before, so that a cart
 * which should be emptied can be told from one that should be left alone. Later tests make
 * creating the customer or adding the product fail, then press the button again and expect the
 * work to be finished, not repeated.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { addToCart } from '@/api/cart';
import { readStoredList, storeList } from '@/components/customers/customerList';
import { leaderWatchers } from '@/effects/leader';
import type { RouteParams } from '@/routes/params';
import { selectCartItems, viewCartLiteSuccess } from '@/store/slices/cart';
import { selectSelectedContact } from '@/store/slices/customer';

import { renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { cleanName } from './cleanName';

const remote = withLocalService();

const CREATE = '/leader/create-tl-user';
const ADD = '/leader/add-to-cart';
const SKU = '40001';
const ram = { user_name: 'Ram', user_phone: '9876543210' };

const button = () => screen.getByRole('button', { name: 'Add Customer' });
const typeMobile = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Mobile Number *'), text);

/**
 * Types the number with country code and spaces, though ram, whom the stored list must match, has
 * the bare ten digits. It returns a function rather than a value, so each call reads route,
 * customer and cart as they are by then.
 */
async function fillIn(params?: RouteParams) {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('AddCustomer', {
    params,
    effects: [leaderWatchers],
    after: [viewCartLiteSuccess({ result: [{ sku_id: 'former', quantity: 2 }] }, 1)],
  });
  fireEvent.changeText(screen.getByLabelText('Name*'), ram.user_name);
  typeMobile('+91 98765 43210');
  return () => ({
    route: shownRoute().name,
    chosen: selectSelectedContact(store.getState())?.user_name,
    cart: selectCartItems(store.getState()).map((line) => `${line.quantity} × ${line.sku_id}`),
  });
}

async function submit() {
  fireEvent.press(button());
  await act(remote.quiet);
}

// Leading spaces go while a trailing one stays; emoji, the currency sign and the dash are dropped,
// and Devanagari letters keep their vowel signs.
test.each([
  ['  Ram ', 'Ram '],
  ['😀 राम₹—जी', 'रामजी'],
])('the name "%s" is kept as "%s"', (typed, kept) => expect(cleanName(typed)).toBe(kept));

// Nine digits, nine digits with a space that must not count as the tenth, and ten digits starting
// with zero.
test.each(['987654321', '98765 4321', '0987654321'])('"%s" keeps the button grey', async (text) => {
  await fillIn();
  typeMobile('');
  typeMobile(text);
  expect(button()).toBeDisabled();
});

// Without a product the new customer gets an empty cart, and with one a single piece of it. Opened
// with fromCustomer as the text "false", the form leads to the customer list and leaves choice and
// cart as they were.
test.each([
  [{ sku_id: false }, { route: 'Home', chosen: 'Ram', cart: [] }],
  [{ sku_id: SKU }, { route: 'Home', chosen: 'Ram', cart: [`1 × ${SKU}`] }],
  [{ fromCustomer: 'false' }, { route: 'Customers', chosen: undefined, cart: ['2 × former'] }],
])('opened with %j, a new customer leads to %j', async (params, ending) => {
  const state = await fillIn(params);
  // Stored after the form has opened, by the screen beneath.
  await storeList({ customers: [], contacts: [{ user_id: '9' }] });
  await submit();
  expect(state()).toEqual(ending);
  // The contact written after opening has to survive, so the form must not save a list it read
  // when it opened.
  expect(await readStoredList()).toMatchObject({ customers: [ram], contacts: [{ user_id: '9' }] });
});

// An error and a successful reply without a customer in it are treated alike: nobody is chosen,
// and a second press succeeds with the text still in the form.
test.each([{ status: 404 }, { body: {} }])('after %j the form stays as typed', async (reply) => {
  const state = await fillIn();
  await remote.answer({ method: 'POST', path: CREATE, ...reply });
  await submit();
  expect(state()).toMatchObject({ route: 'AddCustomer', chosen: undefined });
  await submit();
  expect(state()).toMatchObject({ route: 'Home', chosen: 'Ram' });
});

// Here the customer has been created and adding the product fails. The second press has to pick up
// from there, whether or not the first add took effect.
test.each([false, true])(
  'a failed add is made up for once (it arrived: %s)',
  async (hasArrived) => {
    const state = await fillIn({ sku_id: SKU });
    await remote.fail('POST', ADD);
    await submit();
    expect(state()).toMatchObject({ route: 'AddCustomer', chosen: undefined });
    // Sends the recorded request again directly, which puts the service in the state of an add
    // that arrived although its answer was a failure.
    if (hasArrived) await addToCart((await remote.bodies(ADD))[0] as object);

    await submit();
    // One piece, not two, even where the first add had arrived.
    expect(state()).toEqual({ route: 'Home', chosen: 'Ram', cart: [`1 × ${SKU}`] });
    // The customer from the first press is reused.
    expect(await remote.bodies(CREATE)).toHaveLength(1);
  },
);
