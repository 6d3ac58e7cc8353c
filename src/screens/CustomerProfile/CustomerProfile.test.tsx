/*
 * Tests the customer profile against a local service: what it shows with, without and after a
 * load, and how a deletion ends when it is confirmed, refused or left without an answer.
 * openProfile signs in, renders the screen with a chosen customer in the store and waits until the
 * service is quiet; chooseReason and confirm then walk through the deletion dialogs. A prepared
 * answer or fault has to be in place before the request it is meant for, which is why some tests
 * set it up ahead of openProfile and others just before confirm.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { readStoredList, storeList } from '@/components/customers/customerList';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import { tellChanged } from '@/store/changes';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';

import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const ORDERS = '/leader/orders-list';
const DELETE = '/leader/delete-pl-user/70001';
const asha = { user_id: 70001, user_name: 'Asha Mehta' };

/**
 * Returns a function, not an id: it reads the store at each call, so a test can ask after the
 * deletion who is chosen by then.
 */
async function openProfile(
  params: RouteParams = { user: asha, fetchProfile: true },
  chosenId = 70001,
) {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('CustomerProfile', {
    params,
    after: [setSelectedContact({ user_id: chosenId })],
  });
  await act(remote.quiet);
  return () => selectSelectedContact(store.getState())?.user_id;
}

const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

/**
 * The steps cannot change places: the menu entry mounts the sheet that holds the radio buttons.
 */
function chooseReason(reason: string) {
  press('More options');
  press('Delete customer', 'menuitem');
  press(reason, 'radio');
}

/**
 * Submit only opens the question; the request starts with Yes, and the wait lets it and what
 * follows from it finish.
 */
async function confirm() {
  press('Submit');
  press('Yes');
  await act(remote.quiet);
}

// The user is passed as the text '70001' and not as a record, so no user_id can be read from it
// and no orders may be requested.
test.each(['CustomerProfile', 'UsersOrderList'] as const)(
  "%s without a customer asks for nobody's orders",
  async (name) => {
    await remote.signIn();
    await renderScreen(name, { params: { user: '70001', fetchProfile: 'true' } });
    await act(remote.quiet);
    expect(await remote.requests(ORDERS)).toEqual([]);
  },
);

// The two customers differ on purpose: the first has a graph and no cart, the second a cart and no
// graph, so anything left over from the first would be seen.
test('the profile starts afresh for another customer', async () => {
  await openProfile();
  expect(screen.getByText('Sales graph')).toBeTruthy();
  expect(screen.queryByText(/'s Cart/)).toBeNull();

  act(() =>
    NavigationService.navigate('CustomerProfile', { user_id: '70011', fetchProfile: true }),
  );
  // Checked before the new profile is awaited, as the old name has to be gone at once.
  expect(screen.queryByText('Asha Mehta')).toBeNull();
  expect(await screen.findByText("Gurmeet Singh's Cart")).toBeTruthy();
  expect(screen.queryByText('Sales graph')).toBeNull();
  expect(screen.queryByText('View All Orders')).toBeNull();
});

test('the totals change with the orders, in one load', async () => {
  await openProfile();
  const path = '/leader/users-new/70001';
  const profileDetails = { ...asha, order_count: 77 };
  // Set after the first load, so the 77 can only come from the reload that tellChanged sets off.
  await remote.answer({ method: 'GET', path, body: { profileDetails } });
  act(() => tellChanged('orders'));
  await act(remote.quiet);
  expect(screen.getByText('77')).toBeOnTheScreen();
  // One request for the opening and one for the change; a third would mean that the change loaded
  // the profile twice.
  expect(await remote.requests(path)).toHaveLength(2);
});

test('a reply without the details leaves the known name, and a way to try again', async () => {
  await remote.answer({ method: 'GET', path: '/leader/users-new/70001', body: {} });
  await openProfile();
  expect(screen.getByText('Asha Mehta')).toBeTruthy();
  fireEvent.press(screen.getByText(/try again/i));
  // The phone number is not among the params, so seeing it proves that the retry loaded the
  // details.
  expect(await screen.findByText('+ 91 - 9000000101')).toBeTruthy();
});

test('for a deleted customer there is nothing to try again', async () => {
  await remote.answer({ method: 'GET', path: '/leader/users-new/70001', status: 400 });
  await openProfile();
  expect(screen.getByText('Asha Mehta')).toBeTruthy();
  expect(screen.queryByText(/try again/i)).toBeNull();
});

// Ten characters fall one short of SHORTEST_OWN_REASON, so Submit opens no question; the eleventh
// lets it through. The query then holds the reason's key without the typed text.
test('a reason of her own needs more than ten characters, which are not sent', async () => {
  await openProfile();
  chooseReason('Other reasons');
  const box = screen.getByPlaceholderText('Type here...');
  fireEvent.changeText(box, '1234567890');
  press('Submit');
  expect(screen.queryByText('Yes')).toBeNull();
  fireEvent.changeText(box, '12345678901');
  await confirm();
  expect((await remote.requests(DELETE)).map(({ query }) => query)).toEqual([
    { reason: 'OTHER_REASON' },
  ]);
});

// The deletion is of 70001 in both rows. It clears the choice only where that customer was the
// chosen one; 70002 stays chosen. The stored list loses 70001 either way.
test.each([
  [70001, undefined],
  [70002, 70002],
])('with %i chosen, %s is chosen after the deletion', async (before, after) => {
  const chosen = await openProfile(undefined, before);
  await storeList({ customers: [asha, { user_id: 70002 }], contacts: [] });
  chooseReason('This customer is fraud!');
  await confirm();
  expect([chosen(), shownRoute().name]).toEqual([after, 'Home']);
  expect((await readStoredList())?.customers).toEqual([{ user_id: 70002 }]);
});

test('a refused deletion leaves both dialogs open and reports nothing as done', async () => {
  const chosen = await openProfile();
  await remote.fail('DELETE', DELETE, 404);
  chooseReason('This customer is fraud!');
  await confirm();
  // An enabled button shows that the busy state has ended, so the deletion can be tried again.
  expect(screen.getByRole('button', { name: 'Yes' })).toBeEnabled();
  expect([chosen(), shownRoute().name, toasts()]).toEqual([70001, 'CustomerProfile', []]);
});

test('a deletion whose answer was lost is confirmed', async () => {
  const chosen = await openProfile();
  chooseReason('This customer is fraud!');
  // The address has to carry the key of the reason chosen above. Checking hasSprung at the end
  // keeps the test from passing on an ordinary answer.
  const trap = loseAnswer(`${DELETE}?reason=FRAUD_CUSTOMER`);
  await confirm();
  expect([chosen(), shownRoute().name]).toEqual([undefined, 'Home']);
  expect([toasts(), trap.hasSprung]).toEqual([['Customer deleted successfully'], true]);
});
