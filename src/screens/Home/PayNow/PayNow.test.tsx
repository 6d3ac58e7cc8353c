/*
 * Takes the payment of the amount due from the sheet through the gateway to its confirmation,
 * against a local service and the app's own store. open signs in, draws the modals and waits for
 * the amount; pay goes on from there and ends the gateway with a given outcome. The tests then
 * check the requests that the service got, the alerts and toasts, and what the next showing of the
 * sheet offers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { hidePayModal, selectPayModal, showPayNowModal } from '@/store/slices/payModal';
import { store } from '@/store/store';

import { lastAlert, toasts } from '../../../../testing/feedback';
import { endInGateway, endPayment, gatewayData } from '../../../../testing/payment';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { AskedModals } from '../AskedModals';

const remote = withLocalService();

const DUE = '/db/request-online-payment';
const CONFIRM = '/db/confirm-online-payment';

/**
 * Waits inside act, so that the state changes which the answers cause are drawn before the next
 * line looks at the screen.
 */
const quiet = () => act(remote.quiet);
const field = () => screen.getByLabelText(/enter amount/i);
const payButton = () => screen.getByRole('button', { name: /pay now/i });
const isShown = () => selectPayModal(store.getState()).show;
const show = () => act(() => void store.dispatch(showPayNowModal()));

async function open() {
  await remote.signIn({ language: 'en' });
  await renderScreen('Home', { draw: AskedModals, after: gatewayData });
  await act(async () => void store.dispatch(showPayNowModal()));
  await quiet();
}

/**
 * The second press comes while the first payment is still being made and must not start another;
 * the first test proves it by finding a single request. The sheet is closed before the outcome is
 * known, because it hides as soon as the gateway opens.
 */
async function pay(outcome: Parameters<typeof endPayment>[0]) {
  await open();
  fireEvent.changeText(field(), '240.5');
  fireEvent.press(payButton());
  fireEvent.press(payButton());
  fireEvent.changeText(field(), '1');
  expect(field()).toHaveDisplayValue('240.5');
  await quiet();
  expect(isShown()).toBe(false);
  await endPayment(outcome);
  await quiet();
}

// The service starts with 1240 due, so a payment of 240.5 leaves 999.5. At the second showing the
// sheet still has a former amount, and the button stays off until the new one arrives.
test('a payment lowers the amount due, and pay is off until the new amount has come', async () => {
  await pay('paid');
  expect(await remote.bodies('/db/make-online-payment')).toEqual([
    { amount: '240.5', payment_method: 'JUSPAY' },
  ]);
  expect(screen.getByText('Successful!')).toBeOnTheScreen();

  act(() => void store.dispatch(hidePayModal()));
  show();
  expect(payButton()).toBeDisabled();
  await quiet();
  expect(field()).toHaveDisplayValue('999.5');
  expect(payButton()).toBeEnabled();
});

test.each(['cash', 'back'] as const)(
  '"%s" is a failed transaction, and frees the button',
  async (outcome) => {
    await pay(outcome);
    expect(lastAlert()?.message).toMatch(/not (been )?complete/i);
    // An order that was not paid is never sent for confirmation, and the amount due stays at 1240.
    expect(await remote.bodies(CONFIRM)).toEqual([]);
    show();
    await quiet();
    expect(field()).toHaveDisplayValue('1240');
    expect(payButton()).toBeEnabled();
  },
);

test('a payment that is still on its way is not taken again', async () => {
  await pay('pending');
  expect(lastAlert()?.message).toMatch(/payment is processing/);
  show();
  await quiet();
  expect(screen.getByText(/payment is processing/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /pay now/i })).toBeNull();
});

// The second press finds that the first order has been paid meanwhile. It ends in a toast rather
// than the success dialog, and no second order is made.
test('money that came while the app was closed is not asked for again', async () => {
  await open();
  fireEvent.press(payButton());
  await quiet();
  const { moneyComes } = await endInGateway(remote);
  await moneyComes();

  show();
  await quiet();
  fireEvent.press(payButton());
  await quiet();
  expect(toasts()).toEqual([expect.stringMatching(/successful/i)]);
  expect(isShown()).toBe(false);
  expect(await remote.bodies('/db/make-online-payment')).toHaveLength(1);
});

// While the confirmation is open, the sheet offers no way to pay, only to confirm the same order
// again.
test('a confirmation without an answer is told, and is repeated in place of a new payment', async () => {
  await remote.leaveUnanswered(CONFIRM);
  await pay('paid');
  expect(lastAlert()?.message).toMatch(/not confirmed yet/);

  show();
  await quiet();
  expect(screen.queryByRole('button', { name: /pay now/i })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /confirm/i }));
  await quiet();
  expect(screen.getByText('Successful!')).toBeOnTheScreen();
});

// With an empty body the sheet adds its own toast; with a body that has a message it stays silent.
// The failure is set up before open, since open already asks for the amount.
test.each([
  ['', 1],
  [{ message: 'No' }, 0],
])('a failed amount with the body %j closes it', async (body, toastCount) => {
  await remote.fail('GET', DUE, 503, body);
  await open();
  expect(isShown()).toBe(false);
  expect(toasts()).toHaveLength(toastCount);
});
