/*
 * Runs both marking screens against a local service and checks what is shown, sent, toasted and
 * tracked. open() prepares the replies and the store and draws the screen. The tests then press
 * buttons by their names and let remote.quiet settle the traffic before they read requests or
 * events. The last test checks formatDate by itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { subDays } from 'date-fns/subDays';
import { StyleSheet } from 'react-native';

import type { MarkingAction, RrdCustomer, RrdEntry } from '@/api/records/delivery';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { writeDay } from '@/i18n/dates';
import { setMarked, setRRDInfo } from '@/store/slices/rrd';

import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { formatDate } from './formatDate';

const remote = withLocalService();

const WORK = '/leader/my-deliveries-v2';
const OVERVIEW = `${WORK}/overview`;
const DELIVER = '/leader/mark-cx-order-as-delivered-2-single';
const REFUND = '/leader/mark-refunded-to-cx/9';

/**
 * The two ids differ so that a request shows which one it was built from: 7 is the order, 9 the
 * return. The fields are spread last and can replace either.
 */
const entry = (status: RrdEntry['status'], fields?: RrdEntry): RrdEntry => ({
  order_id: 7,
  return_req_id: 9,
  status,
  ...fields,
});
const toDeliver = { delivery: [entry('PENDING_DELIVERY_TO_CX')] };
const toRefund = { refunds: [entry('MARKED_PICKUP_FROM_CX', { wt_id: 55 })] };
const asha = { user_id: 1, user_name: 'Asha', ...toRefund };
/**
 * Only 'No' carries isApi: false. 'Yes' has no isApi at all and must still count as the confirming
 * button.
 */
const popup = { heading: 'Sure?', buttons: [{ text: 'No', isApi: false }, { text: 'Yes' }] };

/**
 * Work with refunds opens Refund, any other DeliveryReturn. showModalsFor names the actions that
 * ask first. With an empty list of effects the watchers are left out, so a test can look at the
 * state after a mark without a reload.
 */
async function open(
  work: RrdCustomer,
  showModalsFor: MarkingAction[] = [],
  effects = [rrdInfoWatchers],
) {
  // One page serves both lists, in the service and in the store, so a reload brings the work back
  // as it was before the mark.
  const page = {
    customers: [{ user_id: 1, user_name: 'Asha', ...work }],
    popups: Object.fromEntries(showModalsFor.map((action) => [action, popup])),
  };
  await remote.signIn({ language: 'en' });
  await remote.answer({ path: OVERVIEW, body: { showModalsFor } });
  await remote.answer({ path: `${WORK}/deliveries-pickups`, body: page });
  await remote.answer({ path: `${WORK}/refunds`, body: page });
  const store = await renderScreen(work.refunds ? 'Refund' : 'DeliveryReturn', {
    effects,
    after: [
      setRRDInfo({ overviewData: { showModalsFor }, deliveryReturnData: page, refundsData: page }),
    ],
  });
  // Lets the traffic of the opening end first, so that it can't mix with what the test sets off.
  await act(remote.quiet);
  return store;
}

/** Without the load as the screen opens. */
const reloads = async () => (await remote.requests(OVERVIEW)).length - 1;

/**
 * The index picks among buttons of the same name, such as those of two refunds on one card.
 */
const press = (name: string, index = 0) =>
  fireEvent.press(screen.getAllByRole('button', { name })[index]!);
const answer = (path: string, body: object, more?: object) =>
  remote.answer({ method: 'POST', path, body, ...more });
const markEvents = () =>
  outbox('event')
    .filter(({ name }) => name === 'Marking page CTA clicked')
    .map(({ payload }) => (payload as { Marking_type: string }).Marking_type);

// Each row holds the button, the work, the path, the body and the tracked events. Deliveries and
// pickups log one event for two presses, as they are tracked on acceptance; refunds log two, as
// they are tracked at the press.
test.each<[string, RrdCustomer, string, object, string[]]>([
  ['Mark delivery', toDeliver, DELIVER, { order_id: 7 }, ['delivery']],
  [
    'Unmark',
    { delivery: [entry('MARKED_DELIVERY_TO_CX')] },
    '/leader/unmark-cx-order-as-delivered-2-single',
    { order_id: 7 },
    ['Unmark Delivery'],
  ],
  [
    'Unmark',
    { delivery: [entry('MARKED_FULL_RTO')] },
    '/leader/rvp/cancel-v2',
    { return_req_id: 9, type: 'cx_rto' },
    ['Cancel Full order return'],
  ],
  [
    'Mark pickup',
    { pickups: [entry('PENDING_PICKUP_FROM_CX')] },
    '/leader/rvp/mark-picked-from-cx/9',
    {},
    ['Pickup'],
  ],
  [
    'Unmark',
    { pickups: [entry('MARKED_PICKUP_FROM_CX')] },
    '/leader/rvp/unmark-picked-from-cx/9',
    {},
    ['Unmark Pickup'],
  ],
  ['Refund to customer', toRefund, REFUND, {}, ['confirmRefund', 'confirmRefund']],
  [
    'Unmark',
    { refunds: [entry('MARKED_REFUND_TO_CX')] },
    '/leader/unmark-refunded-to-cx/9',
    {},
    ['unmarkPickup', 'unmarkPickup'],
  ],
])('"%s" pressed twice on %j is sent once', async (name, work, path, body, events) => {
  await open(work);
  await answer(path, { toastMessage: 'Done' });
  press(name);
  press(name);
  await act(remote.quiet);
  // A request without a body is read as {}. The list must have exactly one element, which shows
  // that the second press sent nothing.
  expect((await remote.bodies(path)).map((sent) => sent ?? {})).toEqual([body]);
  expect(toasts()).toEqual(['Done']);
  expect(markEvents()).toEqual(events);
  expect(await reloads()).toBe(1);
});

// The reload is made to fail, so 'Delivered' can only come from the accepted mark and not from
// fresh work.
test('an accepted mark shows at once, and a failed reload can be tried again', async () => {
  await open({ ...toDeliver, pay_by_cx: 959.5 });
  await answer(DELIVER, {});
  await remote.fail('GET', OVERVIEW);
  press('Mark delivery');
  await act(remote.quiet);
  expect(screen.getByText('Delivered')).toBeOnTheScreen();
  // The only delivery is no longer pending, so the card drops its cash line although pay_by_cx is
  // still 959.5.
  expect(screen.queryByText(/959.5/)).toBeNull();
  expect(screen.queryByRole('button', { busy: true })).toBeNull();

  // The page is already there, so this button belongs to the strip below the customers.
  press('Try again');
  await act(remote.quiet);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

// Without the watchers the reload never comes. 'Unmark' is drawn after the accepted mark, but its
// press must send nothing.
test('an entry takes no second press until the work has been reloaded', async () => {
  await open(toDeliver, [], []);
  await answer(DELIVER, {});
  press('Mark delivery');
  await act(remote.quiet);
  press('Unmark');
  await act(remote.quiet);
  expect(await remote.requests('/leader/unmark-cx-order-as-delivered-2-single')).toEqual([]);
});

test('what the customer’s code has marked shows at once', async () => {
  const store = await open(toRefund, [], []);
  // Put into the store without a press or a request. The id is text here while the entry holds the
  // number 9, and the two must still be matched.
  const mark = { kind: 'refund', action: 'confirmRefund', id: '9' } as const;
  act(() => void store.dispatch(setMarked(mark)));
  expect(screen.queryByRole('button', { name: 'Refund to customer' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Unmark' })).toBeOnTheScreen();
});

// The entry has both ids, and a delivery goes by its order, so the route must carry 7 and not 9.
// The error's name is what leads there: a 412 without it is toasted like other failures in the
// next test.
test('the code screen gets the order of a delivery that also has a return', async () => {
  await open(toDeliver);
  await answer(DELIVER, { error: 'OTP_VERIFICATION_FAILED' }, { status: 412 });
  press('Mark delivery');
  await act(remote.quiet);
  expect(shownRoute()).toEqual({
    name: 'OTPVerification',
    params: { action: 'confirmDelivery', id: 7, otpLength: 4, otpText: '' },
  });
  expect(toasts()).toEqual([]);
});

test.each([
  [503, ['Try again later']],
  [412, ['Try again later']],
  [404, []],
])('a mark that is answered %i toasts %j, and the work loads again', async (status, told) => {
  await open(toDeliver);
  await answer(DELIVER, {}, { status });
  press('Mark delivery');
  await act(remote.quiet);
  expect(toasts()).toEqual(told);
  // Asks for at least one reload, not for an exact number.
  expect(await reloads()).not.toBe(0);
  expect(markEvents()).toEqual([]);
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
});

test('only a popup’s confirming button marks, and the answer leaves another popup open', async () => {
  // Its own id, 10, keeps this refund apart from number 9, whose request is the one counted below.
  const second = entry('MARKED_PICKUP_FROM_CX', { return_req_id: 10 });
  await open({ refunds: [...toRefund.refunds, second] }, ['confirmRefund'], []);
  await answer(REFUND, {}, { status: 404 });
  press('Refund to customer');
  press('No');
  press('Refund to customer');
  press('Yes');
  // Opens the popup for refund 10 before the 404 for refund 9 has been dealt with. That answer
  // must not close it.
  press('Refund to customer', 1);
  await act(remote.quiet);
  expect(await remote.requests(REFUND)).toHaveLength(1);
  // Events follow the presses and not the requests: four of them stand beside a single request.
  expect(markEvents()).toHaveLength(4);
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
});

// The delivery screen's settings hold no request for cancelDelivery, so confirming the popup leads
// to another screen, with the order's id.
test('a delivery that the customer refuses leads to its declaration', async () => {
  await open(toDeliver, ['cancelDelivery']);
  press('Cancel delivery');
  press('Yes');
  expect(shownRoute()).toEqual({ name: 'ReturnCompleteOrder', params: { order_id: 7 } });
});

// The failure is caught before the filter is set, so the days run from ten days ago to today all
// the same.
test('the passbook gets its ten days even when the wallet fails', async () => {
  await remote.fail('GET', '/leader/wallet-metadata');
  const store = await open(toRefund);
  expect(store.getState().wallet.currentFilter).toMatchObject({
    fromDate: writeDay(subDays(new Date(), 10)),
    toDate: writeDay(new Date()),
  });
  press('View refund in wallet');
  await act(remote.quiet);
  expect(shownRoute()).toEqual({ name: 'Passbook', params: { wt_ids: 55 } });
});

test('a wallet that doesn’t answer holds the refunds back for five seconds', async () => {
  // These three stay real so that work queued through them can go on while the test moves the
  // timers by hand.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  // A minute is far beyond the limit of 5000 ms, so only the timer can bring the refunds: they are
  // hidden at 4900 ms and shown at 5100 ms.
  await remote.answer({ path: '/leader/wallet-metadata', delayMs: 60_000 });
  await remote.signIn({ language: 'en' });
  await renderScreen('Refund', { after: [setRRDInfo({ refundsData: { customers: [asha] } })] });
  const isShown = () => !!screen.queryByText('Asha');
  act(() => jest.advanceTimersByTime(4900));
  expect(isShown()).toBe(false);
  act(() => jest.advanceTimersByTime(200));
  expect(isShown()).toBe(true);
  jest.useRealTimers();
});

const several = (...ids: number[]) =>
  ids.map((id) => entry(null, { order_id: id, return_req_id: id }));

// In the first row a pickup and a delivery share the number 1 and differ by kind alone, and the
// shading runs on across both. On the refund screen it begins with grey, except for a lone entry.
test.each<[RrdCustomer, boolean[]]>([
  [{ pickups: several(1), delivery: several(1, 2) }, [false, true, false]],
  [{ refunds: several(1, 2, 3) }, [true, false, true]],
  [{ refunds: several(1) }, [false]],
])('the grey entries of %j', async (work, greys) => {
  await open(work);
  const frames = screen.getAllByTestId(/-entry$/);
  expect(frames.map(({ props }) => !!StyleSheet.flatten(props.style).backgroundColor)).toEqual(
    greys,
  );
});

test('a card tells the delays, the cash to pay back and the shipments', async () => {
  // 36 hours must read as '2 Days', while exactly 24 are still told in hours.
  const late = (order_id: number, delay_count_in_hours: number) =>
    entry('PENDING_DELIVERY_TO_CX', { order_id, delay_count_in_hours, shipments_list: ['S-1'] });
  await open({ pay_by_cx: -80, delivery: [late(1, 36), late(2, 24)] });
  // Opens the first entry only. Both carry S-1 and getByText accepts just one match, so the other
  // entry must keep its shipments hidden.
  press('Packets: 1');
  for (const text of ['2 Days', '24 Hrs', "You'll have to pay : 80", 'S-1']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

// Unlike open(), this puts no page into the store, so the failure takes the place of the whole
// list.
test.each(['DeliveryReturn', 'Refund'] as const)(
  '%s offers to try again after a failed first load',
  async (name) => {
    await remote.signIn({ language: 'en' });
    await remote.fail('GET', OVERVIEW);
    await renderScreen(name, { effects: [rrdInfoWatchers] });
    fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    expect(await screen.findByText(/^Delay (pickup|refund)/)).toBeOnTheScreen();
  },
);

// Date counts months from 0, so 5 is June. The rows cover a padded day, a day of two digits, half
// past midnight as 12:30AM, and no time at all.
test.each([
  [new Date(2023, 5, 5, 15, 7), 'Monday, 05 June 2023, 3:07PM'],
  [new Date(2023, 5, 15, 0, 30), 'Thursday, 15 June 2023, 12:30AM'],
  [null, ''],
])('the time of a mark: %s', (time, text) => expect(formatDate(time)).toBe(text));
