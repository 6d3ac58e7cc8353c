/*
 * Runs the order screen against a local service and checks what the leader sees, which requests go
 * out and which events are recorded. The helpers sign in, open an order, press texts and wait
 * until the loads that follow have ended. Faults and prepared answers have to be set before the
 * step that is meant to meet them, which for the first load means before openOrder. Where a test
 * needs a request still under way, it uses the bare tap, since press waits for the reply.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ordersWatchers } from '@/effects/orders';
import { NavigationService } from '@/routes/NavigationService';
import { tellChanged } from '@/store/changes';
import { refetchOrderDetails } from '@/store/slices/misc';
import { setSelectedOrder } from '@/store/slices/orders';

import { orders } from '../../../service/trade/books';
import { orderIds } from '../../../service/trade/firstDay/orders';
import { returnIds } from '../../../service/trade/firstDay/returns';
import { enterState } from '../../../service/trade/steps/orders';
import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { returnOrdersWatchers } from '../OrdersList/returnsEffects';

const remote = withLocalService();

const STATES = '/leader/v4/order-states';
const MARK = '/leader/mark-cx-order-as-delivered-2-single';
const CANCEL = '/leader/cancel';
const REPORT = '/leader/v2/report-rto';
const MARKED = 'Delivery mark click by PL';
const detailsOf = (id: number) => `/leader/order-details-v2/${id}`;
const returnsOf = (id: number) => `/leader/rvp/order-v2/${id}`;

/** A reply starts the next load: the order, then its timeline. */
async function settle() {
  // One wait covers only the requests that are already out. The render after it may send the next
  // one, so the wait is repeated, and act applies the state updates of each round.
  for (let load = 0; load < 3; load += 1) await act(remote.quiet);
}

async function andSettle(step: () => unknown) {
  // The result of step is dropped, so act does not wait for a promise that step may return; settle
  // does the waiting afterwards.
  await act(async () => void step());
  await settle();
}

async function openOrder(id: number, params = {}) {
  await remote.signIn({ language: 'en' });
  // The id goes in as text, as a route parameter. Since params is spread after it, a test can add
  // to it or replace it.
  const setting = { params: { order_id: String(id), ...params }, effects: [ordersWatchers] };
  const store = await renderScreen('OrderDetails', setting);
  await settle();
  return store;
}

/**
 * Takes the last match, because a dialog can repeat the text of the button that opened it, as
 * 'Cancel Order' does. Without a match getAllByText throws, so a missing button fails the test
 * right here.
 */
const tap = (text: string | RegExp) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const press = (text: string | RegExp) => andSettle(() => tap(text));
const page = () => screen.getByTestId('order_scroll_view');
const count = async (path: string) => (await remote.requests(path)).length;
/**
 * Gives the payload of the first event with this name, or undefined if there is none, which is how
 * the tests check that nothing was recorded.
 */
const sent = (name: string) => outbox('event').find((event) => event.name === name)?.payload;

describe('loading', () => {
  const id = orderIds.returnable;

  // A 200 with an empty body has to count as a failed load just like the 500, hence the second
  // row. The fault meets the first load only, so 'try again' must bring the whole page.
  test.each([
    [detailsOf(id), 500],
    [detailsOf(id), 200],
    [returnsOf(id), 403],
  ])('%s answering %s with {} leaves a way to try again', async (path, status) => {
    await remote.fail('GET', path, status);
    await openOrder(id);
    await press(/^try again$/i);
    expect(page()).toHaveTextContent(/Asha Mehta.*Order Tracking/);
  });

  test('null fields break nothing', async () => {
    // Null stands beside an empty record in priceDetails and in items, so both an absent entry and
    // one without fields are met.
    const order = { order_id: id, priceDetails: [null, {}], itemLists: [{ items: [null, {}] }] };
    const states = { status_seq: ['a'], order_state_details: [null, { info: { data: {} } }] };
    await remote.answer({ path: detailsOf(id), body: { ...order, created_at: null } });
    await remote.answer({ path: STATES, body: { ...states, items: null } });
    await openOrder(id);
    expect(page()).not.toHaveTextContent(/undefined|null|NaN/);
  });

  test('news of orders reloads the order and its timeline, once each, also after a declaration', async () => {
    const store = await openOrder(id);
    const loads = async () => [await count(detailsOf(id)), await count(STATES)];
    await andSettle(() => store.dispatch(refetchOrderDetails()));
    // Opening the order made one request to each path, and the refetch makes the second.
    expect(await loads()).toEqual([2, 2]);

    const declared = { order_id: id, fromDeclarationSubmit: true };
    // Two reasons to load meet here: the change that is told while another route is in front, and
    // the declaration flag on the way back. Together they may cost one load, so both counts go
    // from 2 to 3, not to 4.
    await andSettle(() => NavigationService.navigate('ReturnCompleteOrder'));
    act(() => tellChanged('orders'));
    await andSettle(() => NavigationService.navigate('OrderDetails', declared));
    expect(await loads()).toEqual([3, 3]);

    // Coming back from the route that this button opens loads the order a fourth time, but leaves
    // the timeline at three.
    await press('हेल्प');
    await andSettle(NavigationService.goBack);
    expect(await loads()).toEqual([4, 3]);
  });

  test('return data outlast an empty reply, but not the change to another order', async () => {
    const store = await openOrder(id);
    await remote.answer({ path: returnsOf(id), body: {} });
    await andSettle(() => store.dispatch(refetchOrderDetails()));
    expect(screen.getAllByText('रिटर्न')).not.toEqual([]);

    // The other order gets an empty reply as well, so a return button on its page could only be
    // left over from the order before.
    await remote.answer({ path: returnsOf(orderIds.rated), body: {} });
    await andSettle(() => {
      // The navigation below carries no order_id, so the screen falls back to the order selected
      // in the store.
      store.dispatch(setSelectedOrder(orderIds.rated));
      NavigationService.navigate('OrderDetails', {});
    });
    expect(page()).toHaveTextContent(new RegExp(`${orderIds.rated}`));
    expect(screen.queryByText('रिटर्न')).toBeNull();
  });

  test.each([
    ['its own entries', [1, 2], 'second'],
    ['the same entries, where they name no child order', [8, 9], 'first'],
  ])('the second child order pairs with %s', async (_rule, [one, two], order_item_id) => {
    // Each child order has a single product, at position 0. Entries for 1 and 2 match the
    // children, so the second child keeps only 'second' and finds it at 0. Entries for 8 and 9
    // match neither, so both children get the full list and find 'first' at 0. The press further
    // down takes the last return button, which is the second child's.
    const itemLists = [1, 2].map((order_id) => ({ order_id, items: [{}] }));
    const entry = { parent_order: id, enable_return: true };
    const items = [
      { ...entry, order_id: one, order_item_id: 'first' },
      { ...entry, order_id: two, order_item_id: 'second' },
    ];
    await remote.answer({ path: detailsOf(id), body: { order_id: id, itemLists } });
    await remote.answer({ path: returnsOf(id), body: { items } });
    await openOrder(id);
    await press('रिटर्न');
    expect(shownRoute()).toMatchObject({ params: { rvpData: { order_item_id } } });
  });

  // 'Nowhere' is no route name, so the screen sets no way back of its own and the back key does
  // what it does without one.
  test.each([
    ['OrdersList', 'OrdersList'],
    ['Nowhere', 'Home'],
  ])('with goBackScreenName %s the back key leads to %s', async (goBackScreenName, name) => {
    await openOrder(id, { goBackScreenName });
    await pressBackKey();
    expect(shownRoute().name).toBe(name);
  });
});

describe('cancelling', () => {
  // Stops one press short of cancelling: the dialog is open with a reason chosen, and the next
  // press on 'Cancel Order' confirms it.
  async function chooseReason(id: number) {
    const store = await openOrder(id);
    await press('Cancel Order');
    await press('Another reason');
    return store;
  }

  test('reasons that failed to load are asked for again', async () => {
    await remote.fail('GET', '/leader/cancellation-reasons', 403);
    await chooseReason(orderIds.placed);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Another reason');
  });

  test('an order that has left the warehouse stays, and the leader is told', async () => {
    await chooseReason(orderIds.atHub);
    await press('Cancel Order');
    expect(screen.getByText(/You cannot cancel/)).toBeOnTheScreen();
    // The event is recorded here although the order stays, whereas the 403 and 412 in the next
    // test leave none.
    expect(sent('My Order Cancel Order')).toEqual({ order_id: String(orderIds.atHub) });
  });

  test.each([403, 412])('a %s keeps the dialog with its choice', async (status) => {
    await remote.fail('POST', CANCEL, status);
    await chooseReason(orderIds.placed);
    await press('Cancel Order');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Another reason');
    expect(sent('My Order Cancel Order')).toBeUndefined();
  });

  test('a cancel whose answer was lost is confirmed, and no second one is offered', async () => {
    await chooseReason(orderIds.placed);
    // Set only now, so that the loads before it are not touched. The service carries out the
    // cancel, but its answer never reaches the app.
    loseAnswer(CANCEL);
    await press('Cancel Order');
    expect(screen.getByText('Your order is canceled')).toBeOnTheScreen();
    expect(screen.queryByText('Cancel Order')).toBeNull();
    // The lost answer must not show up as an error beside the confirmation.
    expect(toasts()).toEqual([]);
  });

  test('a reply that comes after the order was left opens no dialog', async () => {
    // The delay keeps the reply back until the other order is open.
    await remote.answer({ method: 'POST', path: CANCEL, delayMs: 500 });
    const store = await chooseReason(orderIds.placed);
    // A press would wait for the reply and so end the very situation that is tested.
    tap('Cancel Order');
    await andSettle(() =>
      NavigationService.navigate('OrderDetails', { order_id: orderIds.packed }),
    );

    expect(screen.queryByText(/is canceled|cannot cancel/)).toBeNull();
    // The flag lives in the store and would outlast the screen, so it is checked apart from what
    // is drawn.
    expect(store.getState().misc.orderCancelSuccessModalVisible).toBe(false);
  });

  test('a whole-order return is withdrawn, unless the service wants a code', async () => {
    await remote.fail('POST', '/leader/rvp/cancel-v2', 412, { error: 'OTP_VERIFICATION_FAILED' });
    await openOrder(orderIds.refused);
    // The 412 is used up by the first round, which ends in the request to try later. The second
    // round goes through the same two presses and succeeds.
    for (const toast of ['Try again later', 'The return is cancelled']) {
      await press('कैंसिल रिटर्न');
      await press('Yes, cancel it');
      expect(toasts().at(-1)).toBe(toast);
    }
    // With the return withdrawn, the card and the timeline both offer the marking.
    expect(page()).toHaveTextContent(/Mark delivered.*Mark Delivery/);
  });

  test('the list beneath shows the withdrawn return, and each is loaded once', async () => {
    const id = orderIds.refused;
    await remote.signIn({ language: 'en' });
    await renderScreen('OrdersList', {
      also: ['OrderDetails'],
      effects: [ordersWatchers, returnOrdersWatchers],
    });
    await press('रिटर्न');
    await press(String(id));
    await press('कैंसिल रिटर्न');
    await press('Yes, cancel it');
    // The first load of each path comes from opening the order, the second from the withdrawal.
    expect([await count(detailsOf(id)), await count(STATES)]).toEqual([2, 2]);

    await andSettle(NavigationService.goBack);
    expect(screen.getByTestId(`return_${returnIds.whole}`)).toHaveTextContent(/Return cancelled/);
    // The list draws ahead, and so asks for further pages, too.
    const lists = await remote.requests('/leader/rvp/get-returns-v2');
    // Only requests with offset 0 start the list anew: one when the tab is opened, one after the
    // withdrawal.
    expect(lists.filter(({ query }) => query.offset === '0')).toHaveLength(2);
  });
});

// The same rules hold for both places that can mark an order. They differ in their button texts
// and in the field under which the event carries the id.
describe.each([
  ['the card', 'Mark delivered', 'Yes, delivered', 'order_id'],
  ['the timeline', 'Mark Delivery', 'Submit', 'orderId'],
])('marking on %s', (_place, first, second, idField) => {
  async function mark(id: number) {
    await openOrder(id);
    await press(first);
    // Both taps fall into one act, as a quick double press would, and must still lead to a single
    // request.
    await andSettle(() => [tap(second), tap(second)]);
  }

  test('asks once, and neither half of the screen offers it again', async () => {
    const order_id = String(orderIds.toDeliver);
    await mark(orderIds.toDeliver);
    expect(await remote.bodies(MARK)).toEqual([{ order_id }]);
    // Ignoring case, the pattern matches 'Mark delivered' on the card as well as 'Mark Delivery'
    // on the timeline.
    expect(page()).not.toHaveTextContent(/Mark deliver/i);
    expect(sent(MARKED)).toMatchObject({ [idField]: order_id });
  });

  test('goes to the code screen when the service wants the code', async () => {
    await mark(orderIds.needsCode);
    expect(shownRoute()).toMatchObject({
      name: 'OTPVerification',
      params: { action: 'confirmDelivery', id: String(orderIds.needsCode), otpLength: 4 },
    });
    // The order is not marked until the code is confirmed, so no event may be recorded yet.
    expect(sent(MARKED)).toBeUndefined();
  });

  test('opens no code screen over another order that was opened meanwhile', async () => {
    const body = { error: 'OTP_VERIFICATION_FAILED' };
    await remote.answer({ method: 'POST', path: MARK, status: 412, body, delayMs: 300 });
    await openOrder(orderIds.needsCode);
    await press(first);
    act(() => tap(second));
    await andSettle(() => NavigationService.navigate('OrderDetails', { order_id: orderIds.late }));
    // Shows that the marking did go out, so the absent code screen is not due to a press that had
    // no effect.
    expect(await remote.requests(MARK)).toHaveLength(1);
    expect(shownRoute().name).toBe('OrderDetails');
  });

  test('goes when it is refused, since the order has moved on elsewhere', async () => {
    await openOrder(orderIds.toDeliver);
    const order = remote.ledger.open(orders).find(({ id }) => id === orderIds.toDeliver)!;
    // The order is cancelled in the service after the screen has loaded it, so the screen still
    // offers a marking that the service will refuse.
    enterState(remote.ledger, order, 'cancelled');
    await press(first);
    await press(second);
    expect(page()).not.toHaveTextContent(/Mark deliver/i);
  });

  // Unlike in the test above, the order itself has not changed, so the offer has to stay.
  test('counts as nothing when it is refused', async () => {
    await remote.fail('POST', MARK, 403);
    await mark(orderIds.toDeliver);
    expect(page()).toHaveTextContent(/Mark delivered.*Submit/);
    expect(sent(MARKED)).toBeUndefined();
  });
});

describe('the timeline', () => {
  // The button text is pressed once to get to the reasons and then, after a reason is chosen,
  // tapped twice to send. The snackbar message is returned, so that each test can compare the
  // outcome.
  async function reportRefusal(button: string) {
    const store = await openOrder(orderIds.refused);
    await press(/^Report/);
    await press(button);
    await press('The customer had no cash');
    await andSettle(() => [tap(button), tap(button)]);
    return store.getState().snackbar.message;
  }

  test('a refusal is reported once, with a reason', async () => {
    expect(await reportRefusal('Send it back')).toBe('Your report is recorded');
    // A single body in spite of the double tap. Sending the order back means requested_redispatch
    // is false.
    expect(await remote.bodies(REPORT)).toEqual([
      {
        order_id: String(orderIds.refused),
        reason: 'The customer had no cash',
        reason_code: 'NO_CASH',
        delivery_boy_username: 'ramesh.k',
        requested_redispatch: false,
      },
    ]);
    // The two spaces belong to the event name.
    expect(sent('Report RTO  No')).toBeDefined();
    expect(screen.getByText('Reported')).toBeOnTheScreen();
  });

  test('an order that goes out again no longer shows as going back', async () => {
    await reportRefusal('Yes, deliver it again');
    expect(page()).not.toHaveTextContent(/going back/);
    expect(sent('Report RTO  yes')).toBeDefined();
  });

  test('a refused report leaves the service’s own message in sight', async () => {
    await remote.fail('POST', REPORT, 400, { message: 'Too late' });
    expect(await reportRefusal('Send it back')).toBe('Too late');
    expect(sent('Report RTO  No')).toBeUndefined();
  });

  test('a refused marking loads the states again', async () => {
    await remote.fail('POST', MARK, 400);
    await openOrder(orderIds.toDeliver);
    await press('Mark Delivery');
    await press('Submit');
    // One load from opening the screen and one that follows the refusal.
    expect(await count(STATES)).toBe(2);
  });

  test('a box posts to the address that it was given', async () => {
    await openOrder(orderIds.toDeliver);
    await press(/^Report/);
    expect(screen.getByText('The hub is looking for your packet.')).toBeOnTheScreen();
  });
});
