/*
 * Tests the 'Customer' screen against a local service, with the permission and the phone book
 * mocked. Each test starts signed in, with the permission granted and one customer known to the
 * service. `open` draws the screen and waits until it has settled, `press` taps the button of a
 * row, and the results are read from the store, the stored list, the route, the toasts and the
 * recorded requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { addToCart } from '@/api/cart';
import { readStoredList, storeList } from '@/components/customers/customerList';
import { leaderWatchers } from '@/effects/leader';
import { contacts } from '@/platform/contacts';
import { permissions } from '@/platform/permissions';
import { CUSTOMERS_CONTACTS, setText } from '@/platform/storage';
import type { RouteParams } from '@/routes/params';
import { selectCartItems, viewCartLiteSuccess } from '@/store/slices/cart';
import { selectSelectedContact } from '@/store/slices/customer';

import { lastAlert, toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const ALL = '/leader/all-customers';
const ADD = '/leader/add-to-cart';
const SKU = '40001';
const asha = { user_id: 70001, user_name: 'Asha Mehta', user_phone: '9000000101' };
/**
 * The first entry is Asha under another name and notation: '+91 90000 00101' comes down to
 * 9000000101, the phone of the customer above. The other two belong to no customer.
 */
const phoneBook = [
  { key: 'a', name: 'Asha Didi', number: '+91 90000 00101' },
  { key: 'b', name: 'Mohan', number: '9876500001' },
  { key: 'c', name: 'Shriram', number: '9876500002' },
];
/**
 * Put into the store ahead of each test. Whether its line 'former' is still there later tells if
 * the cart was replaced or left alone.
 */
const formerCart = viewCartLiteSuccess({ result: [{ sku_id: 'former', quantity: 2 }] }, 1);

beforeEach(async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(contacts, 'read').mockResolvedValue(phoneBook);
  await remote.signIn({ language: 'en' });
  await remote.answer({ method: 'GET', path: ALL, body: [asha] });
});

const quiet = () => act(remote.quiet);
/**
 * Gives undefined when no list is stored, and [] when the section is stored but empty.
 */
const namesIn = async (section: 'customers' | 'contacts') =>
  (await readStoredList())?.[section].map(({ user_name }) => user_name);
const events = (name: string) => outbox('event').filter((event) => event.name === name);

const draw = (params?: RouteParams) =>
  renderScreen('Customer', { params, effects: [leaderWatchers], after: [formerCart] });

/**
 * Waits until the customers have been requested once, which is expected even of a visit that finds
 * a stored list. `chosen` and `cart` read the store anew at each call, so they can be used before
 * and after a press.
 */
async function open(params?: RouteParams) {
  const store = await draw(params);
  await waitFor(async () => expect(await remote.requests(ALL)).toHaveLength(1));
  await quiet();
  return {
    chosen: () => selectSelectedContact(store.getState()),
    cart: () => selectCartItems(store.getState()).map((line) => [line.sku_id, line.quantity]),
  };
}

/**
 * A row's button is labelled with the name, a colon and the action, so the match is anchored at
 * the name and leaves the action open. Repeated presses follow each other without a wait, as in a
 * double tap, and only then is the work left to finish.
 */
async function press(name: string, times = 1) {
  const button = screen.getByLabelText(new RegExp(`^${name}:`));
  for (let count = 0; count < times; count++) fireEvent.press(button);
  await quiet();
}

// The stored text is JSON that breaks off, and has to count as no list at all. 'Asha Didi' is
// missing from the contacts because her number is a customer's.
test('the first visit lists and stores the customers, and the contacts who are none', async () => {
  await setText(CUSTOMERS_CONTACTS, '[{"cut short');
  await open();
  expect(screen.getByText('Mohan')).toBeTruthy();
  expect(await namesIn('customers')).toEqual(['Asha Mehta']);
  expect(await namesIn('contacts')).toEqual(['Mohan', 'Shriram']);
});

// A promise runs its executor at once, so `deliver` is already the real one when the screen opens.
// Calling it after the unmount lets the phone book arrive too late.
test('a first visit that ends before the contacts have come stores nothing', async () => {
  let deliver = () => {};
  jest.mocked(contacts.read).mockReturnValue(new Promise((to) => (deliver = () => to(phoneBook))));
  await open();
  expect(screen.getByText('Asha Mehta')).toBeTruthy();
  screen.unmount();
  deliver();
  await quiet();
  expect(await readStoredList()).toBeUndefined();
});

// 'Gone' is not in the phone book, so seeing that name proves the rows come from the stored list.
// Its absence after 'Update' proves the phone book has been read.
test('a later visit asks for nothing, and reads the phone book only on request', async () => {
  await storeList({ customers: [], contacts: [{ user_id: '9', user_name: 'Gone' }] });
  await open();
  expect(contacts.read).not.toHaveBeenCalled();
  expect(screen.getByText('Gone')).toBeTruthy();

  fireEvent.press(screen.getByText('Update'));
  await quiet();
  expect(await namesIn('contacts')).toEqual(['Mohan', 'Shriram']);
});

// The contacts end up as an empty section, not a missing list: the customers are stored even
// though the phone book stayed closed.
test('a blocked permission points to the settings, and the customers load all the same', async () => {
  jest.mocked(permissions.check).mockResolvedValue(false);
  jest.spyOn(permissions, 'request').mockResolvedValue('never_ask_again');
  await open();
  expect(lastAlert()?.title).toBe('Go to Settings');
  expect(screen.getByText('Add a customer from your Contacts')).toBeTruthy();
  expect([await namesIn('customers'), await namesIn('contacts')]).toEqual([['Asha Mehta'], []]);
});

test('"For yourself" chooses nobody, and a customer comes with their own cart', async () => {
  const { chosen, cart } = await open();
  await addToCart({ userId: asha.user_id, skuId: SKU, quantity: 3 });
  await press('For yourself');
  expect(chosen()).toBeUndefined();

  await press('Asha Mehta');
  expect([chosen(), shownRoute().name]).toEqual([asha, 'Home']);
  expect(cart()).toContainEqual([SKU, 3]);
  expect(cart()).not.toContainEqual(['former', 2]);
});

// The cart holds 3 and one unit is added, which makes 4. If the second press got through as well,
// it would be 5.
test('a product is added to what the cart holds, once for two presses', async () => {
  const { cart } = await open({ sku_id: SKU });
  await addToCart({ userId: asha.user_id, skuId: SKU, quantity: 3 });
  await press('Asha Mehta', 2);
  expect(cart()).toContainEqual([SKU, 4]);
  expect(events('Product Added')).not.toEqual([]);
});

// The first reply is a failed request, the second an accepted one that carries an `error` and no
// lines. The two differ only in the toast.
test.each([
  ['fails', { status: 503 }, ['Try again later']],
  ['finds no stock', { body: { result: [], error: 'No stock' } }, ['No stock']],
])(
  'when the add %s the customer is chosen, and no product was added',
  async (_how, reply, told) => {
    await remote.answer({ method: 'POST', path: ADD, ...reply });
    const { chosen, cart } = await open({ sku_id: SKU });
    await press('Asha Mehta');
    expect([chosen(), shownRoute().name, toasts()]).toEqual([asha, 'Home', told]);
    expect(cart()).not.toContainEqual(['former', 2]);
    expect(events('Product Added')).toEqual([]);
  },
);

// 'RAM' keeps 'Shriram' and drops 'Mohan', so the search ignores case and looks inside the name.
// Two presses send one creation, with the phone number as `user_id`; the chosen customer then has
// a numeric id instead.
test('a contact found by a search becomes the chosen customer, and the product waits', async () => {
  const { chosen, cart } = await open({ sku_id: SKU });
  fireEvent.changeText(screen.getByLabelText('Search Customer'), 'RAM');
  await waitFor(() => expect(screen.queryByText('Mohan')).toBeNull());
  await press('Shriram', 2);

  expect(await remote.bodies('/leader/create-tl-user')).toEqual([
    { priority: 1, user_id: '9876500002', name: 'Shriram', phone_number: '9876500002' },
  ]);
  expect(await namesIn('customers')).toEqual(['Asha Mehta', 'Shriram']);
  expect(await namesIn('contacts')).toEqual(['Mohan']);
  expect(chosen()).toMatchObject({ user_id: expect.any(Number), user_name: 'Shriram' });
  expect([shownRoute().name, cart()]).toEqual(['Customer', []]);
});

// The text 'false' switches adding on, as any text but an empty one does. The refusal holds for
// one request, so the second press on the same row succeeds.
test('adding lists the contacts alone, stays after a refusal, and chooses nobody', async () => {
  const { chosen, cart } = await open({ fromCustomer: 'false' });
  expect(screen.queryByText(/Asha Mehta|For yourself/)).toBeNull();

  await remote.fail('POST', '/leader/create-tl-user', 404);
  await press('Mohan');
  expect([shownRoute().name, await namesIn('customers')]).toEqual(['Customer', ['Asha Mehta']]);

  await press('Mohan');
  expect([shownRoute().name, chosen(), cart()]).toEqual(['Home', undefined, [['former', 2]]]);
});

// The last label is matched in full, because the add button has no colon and action after its name
// as the rows do.
test('a suspended leader can neither choose nor add', async () => {
  await remote.signIn({ language: 'en', is_suspended: true });
  await open();
  for (const name of [/^For yourself:/, /^Asha Mehta:/, /^Mohan:/, 'Add New Customer']) {
    expect(screen.getByLabelText(name)).toBeDisabled();
  }
});
