// Compiled here, the cards' download costs the first test no time.
import '../feeParts';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fetchMeWatchers } from '@/effects/fetchMe';
import { areUpdatesHeld } from '@/effects/updates/holdUpdates';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { leaderPhones } from '../../../../../service/neighbourhood/leaderPhones';
import { loseAnswer } from '../../../../../testing/faults/line';
import { lastAlert } from '../../../../../testing/feedback';
import { outbox } from '../../../../../testing/outbox';
import { endPayment, gatewayData, orderOnPaymentPage } from '../../../../../testing/payment';
import { renderScreen } from '../../../../../testing/screen';
import { withLocalService } from '../../../../../testing/service';
import { LeaderPaymentWidget } from '../LeaderPaymentWidget';

const remote = withLocalService();

const CREATE = '/leader/create-custom-order';
const COMPLETE = '/leader/complete-custom-order';
const TRY_AGAIN = 'Try again later.';
/**
 * Matches the beginning of the message alone, so it has to be compared with toEqual, not toBe.
 */
const NOT_COMPLETED = expect.stringMatching(/^Your payment has not been completed/);

/**
 * Reads the user from the store, so a newly loaded record swaps the card just as it would on Home.
 */
function Feed() {
  return <LeaderPaymentWidget user={useAppSelector(selectUser)} />;
}

/**
 * getByRole throws when the button is missing, which lets waitFor(payButton) retry until it
 * appears.
 */
const payButton = () => screen.getByRole('button', { name: 'Complete registration' });
const quiet = () => act(remote.quiet);
const events = (name: string) => outbox('event').filter((row) => row.name === name);

/**
 * Draws Home without signing in, so a test can unmount and draw again within the same session. The
 * fetchMe effects run too, because the cards change when the store's record does.
 */
async function drawHome(after = gatewayData) {
  await renderScreen('Home', { draw: Feed, after, effects: [fetchMeWatchers] });
}

/**
 * Waits for the button, so it suits just those tests in which the fee card is expected to stay.
 */
async function openHome(after = gatewayData) {
  await remote.signIn({ phone_number: leaderPhones.feePending, language: 'en' });
  await drawHome(after);
  await waitFor(payButton);
}

async function pressPay() {
  fireEvent.press(payButton());
  await quiet();
}

/**
 * The second quiet() lets the requests that follow the gateway's result finish before anything is
 * checked.
 */
async function pay(outcome: Parameters<typeof endPayment>[0]) {
  await pressPay();
  await endPayment(outcome);
  await quiet();
}

// The outcome decides is_cod: 'paid' is sent as NO and 'cash' as YES.
test.each([
  ['paid', 'NO'],
  ['cash', 'YES'],
] as const)('"%s" completes the one order of a double press', async (outcome, is_cod) => {
  await openHome();
  const button = payButton();
  // Both presses hit the same button inside one act, before a render could show it as busy. The
  // guard against a second order therefore cannot rest on the button's look.
  await act(async () => [fireEvent.press(button), fireEvent.press(button)]);
  await quiet();
  expect(payButton()).toBeBusy();
  expect(areUpdatesHeld()).toBe(true);
  await endPayment(outcome);

  expect(await screen.findByText('We have recieved your payment')).toBeVisible();
  expect(await remote.bodies(CREATE)).toMatchObject([
    { sku_type: 'LEADER_PAYMENT', language: 'hi' },
  ]);
  expect(await remote.bodies(COMPLETE)).toEqual([{ is_cod, order_id: '900001' }]);
  // The amount of 199 comes from the fee details, so this also shows that they had loaded before
  // the press.
  expect(events('Payment Widget Clicked')).toMatchObject([{ payload: { amount: 199 } }]);
  expect(events('Payment Done')).toHaveLength(1);
  expect(areUpdatesHeld()).toBe(false);
});

// None of these outcomes may send a completion. Going back is the leader's own choice and brings
// no alert, while the other two do.
test.each([
  ['back', undefined],
  ['failed', NOT_COMPLETED],
  ['tooSlow', NOT_COMPLETED],
] as const)('after "%s" the next press begins a new payment', async (outcome, alert) => {
  await openHome();
  await pay(outcome);
  expect(lastAlert()?.message).toEqual(alert);
  expect(await remote.bodies(COMPLETE)).toEqual([]);
  expect(events('Payment Done')).toEqual([]);
  expect(areUpdatesHeld()).toBe(false);

  await pressPay();
  // The first order was 900001, so 900002 proves that a new order was created and the old one was
  // not reused.
  expect(orderOnPaymentPage()?.order_id).toBe('900002');
  await endPayment('back');
});

test('a payment that is still on its way is not begun anew', async () => {
  await openHome();
  await pay('pending');
  await pressPay();
  expect(lastAlert()?.message).toMatch(/payment is processing/);
  expect(await remote.bodies(CREATE)).toHaveLength(1);
  // One completion follows the gateway's result and the other the second press, which repeats it
  // instead of creating an order.
  expect(await remote.bodies(COMPLETE)).toHaveLength(2);
  expect(events('Order Cancelled')).toEqual([]);
});

// In each case the attempt stops before a payment page opens. The last row spoils nothing at the
// service: its empty list leaves the gateway without the data it needs to start.
test.each([
  ['the order is refused', () => remote.fail('POST', CREATE, 403), gatewayData],
  [
    'the order has no id',
    () => remote.fail('POST', CREATE, 200, { juspayProcessPayload: {} }),
    gatewayData,
  ],
  ['the gateway cannot start', () => {}, []],
])('the attempt ends with an alert when %s', async (_name, spoil, after) => {
  await openHome(after);
  await spoil();
  await pressPay();
  expect(lastAlert()?.message).toBe(TRY_AGAIN);
  expect(payButton()).not.toBeBusy();
  expect(orderOnPaymentPage()).toBeUndefined();
});

test('a completion that ends without a reply is no payment', async () => {
  await openHome();
  await remote.fail('POST', COMPLETE, 403);
  await pay('cash');
  expect(events('Payment Done')).toEqual([]);
  // The outer payload belongs to the outbox row, and the inner one is part of what trackEvent was
  // given.
  expect(events('Order Cancelled')).toMatchObject([
    { payload: { payload: { payment_method: 'COD', total_quantity: 1, total_items: 1 } } },
  ]);
});

test('a completion without an answer is repeated, also after a restart, until it is accepted', async () => {
  await openHome();
  await remote.leaveUnanswered(COMPLETE);
  await pay('cash');
  expect(lastAlert()?.message).toBe(TRY_AGAIN);

  // A repeat asks for the leader's state first. When that request fails, the completion is not
  // sent, but it stays stored for the next press.
  await remote.fail('GET', '/leader/me');
  await pressPay();
  await remote.fail('POST', COMPLETE, 502);
  await pressPay();
  await remote.fail('POST', COMPLETE, 401);
  await pressPay();
  expect(events('Payment Done')).toEqual([]);

  screen.unmount();
  // Signing in again on a new screen stands for the restart. The stored completion has to survive
  // it, since nothing else remembers the order.
  await openHome();
  await pressPay();
  expect(await screen.findByText('We have recieved your payment')).toBeVisible();
  expect(await remote.bodies(CREATE)).toHaveLength(1);
  expect(await remote.bodies(COMPLETE)).toEqual(
    Array(5).fill({ is_cod: 'YES', order_id: '900001' }),
  );
  expect(events('Payment Done')).toHaveLength(1);
});

// In the first row the service accepted the completion but the phone never heard, so no 'Payment
// Done' is tracked and the notice must appear without a press. In the second row the phone knew,
// and a press fetches the record again.
test.each([
  ['only its answer was lost', () => loseAnswer(COMPLETE), () => {}, 0],
  ['only the new record was lost', () => remote.fail('GET', '/leader/me'), pressPay, 1],
])(
  'a completion that went through is not sent again when %s',
  async (_name, spoil, goOn, accepted) => {
    await openHome();
    await spoil();
    await pay('paid');
    // Moves the leader on at the service alone, so the phone learns of it by its next request.
    await remote.setLeader(leaderPhones.feePending, { leader_state: 'PAYMENT_DONE' });
    await goOn();

    expect(await screen.findByText('We have recieved your payment')).toBeVisible();
    expect(await remote.bodies(CREATE)).toHaveLength(1);
    expect(await remote.bodies(COMPLETE)).toHaveLength(1);
    expect(events('Payment Done')).toHaveLength(accepted);
  },
);

test('a paid completion is kept through failures, until a repeat fails a day later', async () => {
  await openHome();
  await remote.fail('POST', COMPLETE, 500);
  await pay('paid');
  await remote.fail('POST', COMPLETE, 429);
  await pressPay();

  // 25 hours are 90,000,000 ms, just over the 86,400,000 of a day. The stored completion is now
  // old enough to be given up when its repeat fails.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60_000);
  await remote.fail('POST', COMPLETE, 500);
  await pressPay();
  clock.mockRestore();
  expect(await remote.bodies(COMPLETE)).toEqual(
    Array(3).fill({ is_cod: 'NO', order_id: expect.anything() }),
  );
  // Still one order after three failed completions, with the statuses 500, 429 and 500. The next
  // press is the first that may create another.
  expect(await remote.bodies(CREATE)).toHaveLength(1);

  await pressPay();
  expect(await remote.bodies(CREATE)).toHaveLength(2);
});

// While the fee is still due, the accepted payment blocks a new one, which leaves 1 order. A
// refund lifts the block, which makes 2.
test.each([
  ['PAYMENT_PENDING', 1],
  ['PAYMENT_REFUNDED', 2],
])('after an accepted completion, a press in %s leaves %i orders', async (leader_state, orders) => {
  await openHome();
  // Losing the new record keeps the fee card, and with it the button, on the screen after the
  // payment.
  await remote.fail('GET', '/leader/me');
  await pay('paid');
  await remote.setLeader(leaderPhones.feePending, { leader_state });
  await pressPay();
  expect(await remote.bodies(CREATE)).toHaveLength(orders);
});

test('a rebuilt Home goes on paying, and gets the result that came while it was gone', async () => {
  await openHome();
  await pressPay();
  screen.unmount();
  await drawHome();
  // A new card shows the attempt as busy, so that state must live outside the component.
  expect(await waitFor(payButton)).toBeBusy();

  screen.unmount();
  await endPayment('cash');
  await quiet();
  // With no card mounted the result has no receiver yet. It is completed once, after the next
  // draw.
  expect(await remote.bodies(COMPLETE)).toEqual([]);

  await drawHome();
  expect(await screen.findByText('We have recieved your payment')).toBeVisible();
  expect(await remote.bodies(COMPLETE)).toEqual([{ is_cod: 'YES', order_id: '900001' }]);
});

test('without the fee details the button still pays', async () => {
  // Leaves payable_amount undefined, which must not keep the order from being created.
  await remote.fail('POST', '/leader/get-leader-payment-details');
  await openHome();
  await pay('paid');
  expect(await screen.findByText('We have recieved your payment')).toBeVisible();
});

test('the card follows the service when that says the record is stale', async () => {
  await remote.signIn({ phone_number: leaderPhones.feePending, language: 'en' });
  // Changed after signing in, so the phone still holds the older state when Home is drawn.
  // openHome would not do here, as it waits for a button that the refresh takes away.
  await remote.setLeader(leaderPhones.feePending, { leader_state: 'ZERO_PAYMENT' });
  await drawHome();
  expect(await screen.findByText('Fill address')).toBeVisible();
});
