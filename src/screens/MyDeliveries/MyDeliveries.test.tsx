/*
 * Runs the delivery screens against a local service: a test sets the replies for a path, opens a
 * screen, presses or pulls, then checks the text, the route or the recorded events. The `remote`
 * service is shared by the whole module, and each helper waits until it is quiet, so assertions
 * see the screen after its loads have ended. Replies must be set before the step that asks for
 * them, which is why some tests set them ahead of `open`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { writeDay } from '@/i18n/dates';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';

import { outbox } from '../../../testing/outbox';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const TODAY = '/leader/daily-deliveries/overview';
const WEEK = '/leader/daily-deliveries/group';
const DELIVERIES = '/leader/daily-deliveries/daily-deliveries';
const RETURNS = '/leader/daily-deliveries/daily-returns';

/**
 * Signs in with English first, because the assertions look for English texts.
 */
async function open(name: ScreenName, params?: RouteParams) {
  await remote.signIn({ language: 'en' });
  await renderScreen(name, { params });
  await act(remote.quiet);
}

/**
 * Takes the first match where several elements share a name. `getAllByRole` throws when there is
 * none, so the index never meets an empty list.
 */
async function press(name: string, role = 'button') {
  fireEvent.press(screen.getAllByRole(role, { name })[0]!);
  await act(remote.quiet);
}

/**
 * Calls the handler of the last mounted refresh control directly, as no real pull gesture is made
 * here.
 */
async function pull() {
  await act(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await act(remote.quiet);
}

test('the newest answer decides what today shows, and a refused one nothing', async () => {
  await open('MyDeliveries');
  expect(screen.getAllByText('Other Deliveries')).toHaveLength(1);
  expect(screen.getByText('Delivery OTP : 7305')).toBeTruthy();

  // A refusal after a good answer must leave the earlier cards standing, so the partner's name is
  // still found.
  await remote.fail('GET', TODAY, 403);
  await pull();
  expect(screen.getByText('Ramesh Kumar')).toBeTruthy();

  // The reply carries one hub besides its state, which proves that the state alone hides the
  // cards.
  await remote.answer({ path: TODAY, body: { state: 'Vacationing', spokeDetails: [{}] } });
  await pull();
  expect(screen.getByText('You are on vacation today!')).toBeTruthy();
  expect(screen.queryByText('Ramesh Kumar')).toBeNull();

  await remote.answer({ path: TODAY, body: { spokeDetails: [] } });
  await pull();
  expect(screen.getByText('No Delivery and Return Updates')).toBeTruthy();
});

test("a card without counts has no red note, and opens its hub's day", async () => {
  const spoke = {
    spokeName: 'East',
    deliveryDetails: { state: 'Delivered', totalPayableAmount: 99.5 },
    deliveryBoyInfo: { pl_cx_otp: '12' },
    returnDetails: { state: 'Returned' },
  };
  // Neither `usersUnableToDeliver` nor `itemsNotReturned` is given, so both notes stay out. The
  // sum 99.5 is written with two decimals.
  await remote.answer({ path: TODAY, body: { spokeDetails: [spoke] } });
  await open('MyDeliveries');
  expect(screen.getByText('Rs.99.50')).toBeTruthy();
  expect(screen.getByText('Delivery OTP : 12')).toBeTruthy();
  expect(screen.queryByText(/not taken|not returned/)).toBeNull();

  await press('Returned: View Details');
  // The reply has no date, so the card falls back to the current day when it is pressed.
  expect(shownRoute()).toEqual({
    name: 'DeliveryReturnsList',
    params: { date: writeDay(new Date()), spokeName: 'East', tab: 'Current day' },
  });
});

test('a tab is reported whenever it comes into view', async () => {
  await open('MyDeliveries');
  await press('Previous', 'tab');
  await press('All Orders');
  await pressBackKey();
  // The first event comes from opening the screen and the second from the press. The third comes
  // from returning from the orders, when the tab still shown is `past`.
  expect(outbox('event').filter(({ name }) => name === 'Header Tab Clicked')).toMatchObject([
    { payload: { tab: 'today', type: 'swipe' } },
    { payload: { tab: 'past', type: 'click' } },
    { payload: { tab: 'past', type: 'swipe' } },
  ]);
});

test('a rescheduled day leads to the coming ones, where a leave hides its cards', async () => {
  const leave = { date: '2024-05-10', state: 'Vacationing', deliveryDetails: {} };
  await remote.answer({ path: TODAY, body: { state: 'Rescheduled' } });
  // The refusal meets the first load and brings up the retry button; the answer set after it
  // serves the second load.
  await remote.fail('GET', WEEK, 403);
  await remote.answer({ path: WEEK, body: [leave] });
  await open('MyDeliveries');
  fireEvent.press(screen.getByText('to the next section'));
  await act(remote.quiet);
  await press('Try again');
  // The leave day has a truthy `deliveryDetails`, yet its card must not appear.
  expect(screen.getByText("On 10 May you'll be on vacation")).toBeTruthy();
  expect(screen.queryByText('View Details')).toBeNull();
});

test("a day's sections follow its keys, and a customer leads to her order or orders", async () => {
  const body = {
    usersDelivered: [{ user_id: 1, user_name: 'Asha', orders_list: [7] }],
    usersUnableToDeliver: [{ user_id: 2, user_name: 'Ram', orders_list: [8, 9] }],
    ordersCount: { usersDelivered: 1, usersUnableToDeliver: 2 },
  };
  await remote.answer({ path: DELIVERIES, body });
  await open('DeliveryOrdersList', { date: '2024-05-10', tab: 'Past' });
  // The pattern matches both headings, so this checks their order too. The second section has one
  // customer but says 2, since the number comes from `ordersCount`.
  expect(screen.getAllByText(/delivered/).map(({ children }) => children)).toEqual([
    ['1 Order delivered'],
    ['2 Orders not delivered.'],
  ]);

  // One order id opens the order itself; two, as for Ram below, open the list of that customer's
  // orders.
  await press('Asha');
  expect(shownRoute()).toEqual({ name: 'OrderDetails', params: { order_id: 7 } });
  await pressBackKey();
  await press('Ram');
  expect(shownRoute()).toMatchObject({
    name: 'UsersOrderList',
    params: { user: { user_id: 2 }, date: '2024-05-10', subHeaderTitle: "10 May's Delivery" },
  });
});

test.each([
  ['DeliveryOrdersList', DELIVERIES, /Cash Pay : /],
  ['DeliveryReturnsList', RETURNS, /Transferred to Wallet : /],
] as const)('%s names no sum until its day has loaded', async (name, path, strip) => {
  await remote.fail('GET', path, 403);
  await open(name);
  // After the refusal there is no day to add up, so not even a zero sum may be shown.
  expect(screen.queryByText(/Rs\./)).toBeNull();
  await press('Try again');
  expect(screen.getByText(strip)).toBeTruthy();
});
