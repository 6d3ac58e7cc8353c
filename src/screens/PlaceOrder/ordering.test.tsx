import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { apiClient } from '@/api/http';
import { sendAgain } from '@/behaviour/payment/completeOrder';
import { areUpdatesHeld } from '@/effects/updates/holdUpdates';
import { setText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { selectLeaderId, selectShowSuspensionModal } from '@/store/slices/auth';
import { selectCartItems } from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';
import { orderKey, storedOrdersOf } from '@/store/storedOrders';

import { stock } from '../../../service/catalogue/terms';
import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import {
  ASHA,
  drawCart,
  ghee,
  IMRAN_WITH_CASHBACK,
  largeSack,
  orderButton,
  smallGhee,
  withCart,
} from '../../../testing/cart';
import { holdAnswer, loseAnswer } from '../../../testing/faults/line';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { endInGateway, endPayment, orderOnPaymentPage } from '../../../testing/payment';
import { openRoutes, pressBackKey, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { tellEveryStore } from '../../../testing/store';
import { cartPurchase } from './cartPurchase';
import { readTrackingInfo } from './trackingInfo';

const remote = withLocalService();
const { choose, openCart, press } = withCart(remote);

const CREATE = '/leader/create-order-2';
const COMPLETE = '/leader/complete-order-3';
const TRY_AGAIN = 'Try again later.';
const NOT_COMPLETED = expect.stringMatching(/^Your payment has not been completed/);
const UNCONFIRMED = /^An earlier order is not confirmed yet/;
const HOUR_MS = 60 * 60_000;

type Outcome = Parameters<typeof endPayment>[0];

const quiet = () => act(remote.quiet);
const button = (name: string) => screen.getByRole('button', { name });
const events = (name: string) => outbox('event').filter((row) => row.name === name);

let ordersBefore: number;
beforeEach(async () => void (ordersBefore = (await remote.book('orders')).length));
const booked = async () => (await remote.book('orders')).slice(ordersBefore);

async function startOnline() {
  fireEvent.press(screen.getByText('Pay online'));
  await press(orderButton());
}

/** In cash, unless a way is given in which the gateway ends. */
async function order(outcome?: Outcome) {
  if (!outcome) return press(orderButton());
  await startOnline();
  await endPayment(outcome);
  await quiet();
}

/** The service books the next completion, and its answer never arrives. */
function loseNextReceipt() {
  const { request } = apiClient;
  apiClient.request = (async (config) => {
    if (config.url !== COMPLETE) return request(config);
    apiClient.request = request;
    await request(config);
    await remote.leaveUnanswered(COMPLETE);
    return request(config);
  }) as typeof request;
}

test.each([
  [undefined, 'cash', 'COD', 'COD'],
  ['paid', 'online', 'JUSPAY', 'PAID'],
  ['cash', 'cash', 'COD', 'COD'],
] as const)('a double press (gateway: %s) books one order', async (outcome, payment, ...said) => {
  const store = await openCart({ leader: { whatsapp_opted_in: false } });
  fireEvent.press(screen.getByText('Subscribe for WhatsApp updates'));
  if (outcome) fireEvent.press(screen.getByText('Pay online'));
  const control = orderButton();
  await act(async () => [fireEvent.press(control), fireEvent.press(control)]);
  await quiet();
  if (outcome) {
    expect(orderButton()).toBeBusy();
    expect(screen.getByLabelText('One more')).toBeDisabled();
    await endPayment(outcome);
  }

  expect(await screen.findByText('Your order has been placed.')).toBeVisible();
  await quiet();
  expect(openRoutes()).toEqual(['Home', 'PlaceOrderSuccess']);
  expect(await booked()).toMatchObject([{ payment, buyer: { id: ASHA } }]);
  expect(await remote.bodies(CREATE)).toHaveLength(1);
  expect(await remote.bodies('/leader/opt-whatsapp')).toEqual([{ whatsapp_opt: false }]);
  expect(events('Order Completed')[0]?.payload).toMatchObject({
    payment_method: said[0],
    payment_status: said[1],
    total_items: 1,
    r1: ghee.id,
    payable_amount: 304,
  });
  expect(selectSelectedContact(store.getState())).toBeUndefined();
  expect(areUpdatesHeld()).toBe(false);
});

test.each<[string, [string, number, object?] | null, Outcome | undefined, unknown]>([
  ['a creation that fails silently', [CREATE, 503], undefined, TRY_AGAIN],
  ['a creation that the client tells of', [CREATE, 403], undefined, undefined],
  ['a creation without an id', [CREATE, 200], undefined, TRY_AGAIN],
  ['leaving the gateway', null, 'back', undefined],
  ['a failed payment', null, 'failed', NOT_COMPLETED],
  ['a failed completion in cash', [COMPLETE, 500], undefined, TRY_AGAIN],
  ['a completion in cash without its receipt', [COMPLETE, 200], undefined, TRY_AGAIN],
])('%s books nothing and frees the button', async (_name, failure, outcome, alert) => {
  await openCart();
  if (failure) await remote.fail('POST', ...failure);
  await order(outcome);
  expect(lastAlert()?.message).toEqual(alert);
  expect(await booked()).toEqual([]);

  fireEvent.press(screen.getByText('Cash on delivery'));
  await order();
  expect(await booked()).toHaveLength(1);
});

test.each([
  ['stays on the page', () => {}],
  [
    'comes back to it',
    () => {
      NavigationService.goBack();
      NavigationService.navigate('ConfirmOrder');
    },
  ],
])('who %s while her order is sent twice reads of no empty cart', async (_how, go) => {
  await openCart();
  loseAnswer(COMPLETE);
  for (const delayMs of [1, 500]) await remote.answer({ method: 'POST', path: COMPLETE, delayMs });
  fireEvent.press(orderButton());
  await waitFor(async () => expect(await booked()).toHaveLength(1));
  act(go);
  const wasEmpty: boolean[] = [];
  await waitFor(() => {
    wasEmpty.push(!!screen.queryByText(/^Your cart is empty/));
    expect(screen.getByText('Your order has been placed.')).toBeVisible();
  });
  expect(wasEmpty).not.toContain(true);
  await quiet();
});

test('a gateway that cannot start frees the button', async () => {
  await openCart();
  await remote.fail('POST', CREATE, 200, { order_id: 5 });
  await startOnline();
  expect(lastAlert()?.message).toBe(TRY_AGAIN);
  expect(orderButton()).toBeEnabled();
});

test.each([undefined, 'paid'] as const)(
  'an order that went through without its answer is told as placed (gateway: %s)',
  async (outcome) => {
    await openCart();
    loseAnswer(COMPLETE);
    await order(outcome);
    expect(await screen.findByText('Your order has been placed.')).toBeVisible();
    expect([await booked(), toasts(), lastAlert()]).toMatchObject([[{}], [], undefined]);
  },
);

test.each([
  ['in cash, its answer lost', undefined, loseNextReceipt],
  ['in cash, answered with 401', undefined, () => remote.fail('POST', COMPLETE, 401)],
  ['paid, its answer lost', 'paid', loseNextReceipt],
  ['paid, answered with 500', 'paid', () => remote.fail('POST', COMPLETE, 500)],
  ['paid, answered with 403', 'paid', () => remote.fail('POST', COMPLETE, 403)],
] as const)('a completion %s is repeated after a restart', async (_name, outcome, spoil) => {
  await openCart();
  await spoil();
  await order(outcome);
  expect(await screen.findByText(UNCONFIRMED)).toBeVisible();
  expect(lastAlert()).toBeUndefined();

  screen.unmount();
  await drawCart();
  await screen.findByText(UNCONFIRMED);
  await remote.fail('POST', COMPLETE, 500);
  await press(button('Confirm order'));
  await press(button('Confirm order'));

  expect(await screen.findByText('Your order has been placed.')).toBeVisible();
  expect(await booked()).toHaveLength(1);
  expect(await remote.bodies(CREATE)).toHaveLength(1);
  expect(events('Order Cancelled')).toEqual([]);
});

test.each([
  [400, 0],
  [500, 25],
])('a repeat that fails with %i after %i hours ends the block', async (status, hours) => {
  await openCart();
  await remote.leaveUnanswered(COMPLETE);
  await order();
  await screen.findByText(UNCONFIRMED);

  await remote.fail('POST', COMPLETE, status);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * HOUR_MS);
  await press(button('Confirm order'));
  clock.mockRestore();
  expect(await waitFor(orderButton)).toBeEnabled();
  expect(lastAlert()?.message).toBe(TRY_AGAIN);
  expect(events('Order Cancelled')).toMatchObject([{ payload: { payload: { r1: ghee.id } } }]);
});

test('an order that nobody answers for is kept, also when the phone was off for days', async () => {
  await openCart();
  await remote.leaveUnanswered(COMPLETE);
  await remote.fail('POST', COMPLETE, 504);
  await order('paid');
  await screen.findByText(UNCONFIRMED);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 50 * HOUR_MS);
  await press(button('Confirm order'));
  clock.mockRestore();
  await press(button('Confirm order'));
  expect(await screen.findByText('Your order has been placed.')).toBeVisible();
  expect(await booked()).toHaveLength(1);
});

test('a payment that is still on its way is not taken again, and has failed after an hour', async () => {
  await openCart();
  await order('pending');
  expect(await screen.findByText(/payment is processing/)).toBeVisible();
  await press(button('Confirm order'));
  expect(screen.getByText(/payment is processing/)).toBeVisible();
  expect(events('Order Cancelled')).toEqual([]);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + HOUR_MS);
  await press(button('Confirm order'));
  clock.mockRestore();
  expect(await waitFor(orderButton)).toBeEnabled();
  expect(lastAlert()?.message).toEqual(NOT_COMPLETED);
  expect(events('Order Cancelled')).toHaveLength(1);
});

test.each([
  ['came', 1],
  ['did not come', 2],
])(
  'the app ended on the payment page, and the money %s: a press books one order',
  async (news, created) => {
    await openCart();
    await startOnline();
    const { key, moneyComes } = await endInGateway(remote);
    if (news === 'came') await moneyComes();

    fireEvent.press(screen.getByText('Cash on delivery'));
    await order();
    expect(await remote.bodies(CREATE)).toHaveLength(created);
    expect(await booked()).toHaveLength(1);
    expect(await storedOrdersOf(key)).toEqual([]);
  },
);

test('goods that were added after an unheard payment wait in the cart for the next order', async () => {
  const store = await openCart();
  await startOnline();
  const { moneyComes } = await endInGateway(remote);
  act(() => choose(ASHA, [ghee, smallGhee]));
  await moneyComes();
  await press(orderButton());
  await quiet();
  expect(toasts()).toEqual(['Your order has been placed.']);
  expect(await booked()).toMatchObject([{ lines: [{ skuId: ghee.id }] }]);
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: smallGhee.id }]);
  expect(orderButton()).toBeEnabled();
});

test.each([
  ['another product', smallGhee],
  ['the same one', ghee],
])('what is added while an order is on its way waits for the next: %s', async (_, sku) => {
  const store = await openCart();
  const receipt = holdAnswer(COMPLETE);
  fireEvent.press(orderButton());
  await waitFor(() => expect(receipt.release).toBeDefined());
  act(() => choose(ASHA, [sku]));
  const cart = holdAnswer(`/leader/view-cart-light?userId=${ASHA}`);
  await act(async () => receipt.release?.());
  // She is told at once, also while the line is silent.
  expect(shownRoute().name).toBe('PlaceOrderSuccess');
  await act(async () => cart.release?.());
  await quiet();
  expect(await booked()).toMatchObject([{ lines: [{ skuId: ghee.id }] }]);
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: sku.id }]);
  expect(selectSelectedContact(store.getState())?.user_id).toBe(ASHA);
});

test.each([500, 504])('nothing is paid again while the service answers %i', async (status) => {
  await openCart();
  await startOnline();
  const { moneyComes } = await endInGateway(remote);
  await moneyComes();
  await remote.fail('POST', COMPLETE, status);
  await press(orderButton());
  expect(lastAlert()?.message).toBe(TRY_AGAIN);

  await press(orderButton());
  expect(await remote.bodies(CREATE)).toHaveLength(1);
  expect(await booked()).toMatchObject([{ payment: 'online' }]);
});

async function turnToImranWhilePaying() {
  await startOnline();
  await act(async () => void NavigationService.goBack());
  act(() => choose(IMRAN_WITH_CASHBACK, [smallGhee]));
  await act(async () => NavigationService.push('ConfirmOrder'));
  await screen.findByText('Imran’s cart');
  expect(orderButton()).toBeDisabled();
}

test('an order goes on when its cart is left, and the next customer stays chosen', async () => {
  const store = await openCart();
  await turnToImranWhilePaying();
  await endPayment('paid');
  await quiet();

  expect(openRoutes()).toEqual(['Home', 'ConfirmOrder']);
  expect(await booked()).toMatchObject([{ buyer: { id: ASHA } }]);
  expect(selectSelectedContact(store.getState())?.user_id).toBe(IMRAN_WITH_CASHBACK);
  expect(selectCartItems(store.getState())).toMatchObject([{ sku_id: smallGhee.id }]);
  expect(lastAlert()).toMatchObject({
    title: expect.stringMatching(/^Asha Mehta · \d+$/),
    message: 'Your order has been placed.',
  });
  await pressInAlert('View order details');
  expect(openRoutes()).toEqual(['Home', 'ConfirmOrder', 'PlaceOrderSuccess']);
  await pressBackKey();
  expect(openRoutes()).toEqual(['Home', 'ConfirmOrder']);
});

test.each([
  [COMPLETE, /^Asha Mehta · \d+$/],
  [CREATE, /^Asha Mehta$/],
])('who is at another cart reads that the earlier order failed (%s)', async (path, title) => {
  await openCart();
  act(() => tellEveryStore(setSelectedContact({ user_id: ASHA, user_name: 'Asha Mehta' })));
  await remote.fail('GET', `/leader/users-new/${ASHA}`);
  const answer = holdAnswer(path);
  // Nothing in it says that the order stands.
  await remote.fail('POST', path, 200);
  fireEvent.press(orderButton());
  await waitFor(() => expect(answer.release).toBeDefined());
  await act(async () => void NavigationService.goBack());
  act(() => choose(IMRAN_WITH_CASHBACK, [smallGhee]));
  await act(async () => NavigationService.push('ConfirmOrder'));
  await act(async () => answer.release?.());
  await quiet();
  expect(lastAlert()).toMatchObject({
    title: expect.stringMatching(title),
    message: 'An earlier order could not be placed. Please order again.',
  });
});

test('who is at another cart reads whose payment failed', async () => {
  await openCart();
  await turnToImranWhilePaying();
  await endPayment('failed');
  await quiet();
  expect(lastAlert()).toMatchObject({
    title: expect.stringMatching(/^Asha Mehta · \d+$/),
    message: NOT_COMPLETED,
  });
});

test('a payment that ends after another leader has signed in waits for its own', async () => {
  await openCart();
  await startOnline();
  const signIn = (phone_number?: string) =>
    act(async () => void (await remote.signIn({ language: 'en', phone_number })));
  await signIn(leaderPhones.onLeave);
  await endPayment('paid');
  await quiet();
  expect(await remote.bodies(COMPLETE)).toEqual([]);
  expect(screen.queryByText(UNCONFIRMED)).toBeNull();

  await signIn();
  await screen.findByText(UNCONFIRMED);
  await press(button('Confirm order'));
  expect(await screen.findByText('Your order has been placed.')).toBeVisible();
  expect(await booked()).toMatchObject([{ payment: 'online', buyer: { id: ASHA } }]);
});

test('an order that goes out again by itself shows its success in the place of its cart', async () => {
  const store = await openCart();
  await remote.leaveUnanswered(COMPLETE);
  await order();
  await screen.findByText(UNCONFIRMED);

  const leaderId = selectLeaderId(store.getState());
  const key = orderKey(leaderId, cartPurchase, ASHA);
  await act(() => sendAgain({ purchase: cartPurchase, leaderId, key }));
  await quiet();
  expect(openRoutes()).toEqual(['Home', 'PlaceOrderSuccess']);
  expect(lastAlert()).toBeUndefined();
});

test('an unconfirmed order is told in an alert, and blocks no other customer', async () => {
  await openCart();
  await turnToImranWhilePaying();
  await remote.leaveUnanswered(COMPLETE);
  await endPayment('paid');
  await quiet();
  expect(lastAlert()?.message).toMatch(UNCONFIRMED);

  await order();
  expect(await booked()).toMatchObject([{ buyer: { id: IMRAN_WITH_CASHBACK } }]);
  act(() => choose(ASHA, [ghee]));
  await act(async () => NavigationService.push('ConfirmOrder'));
  expect(await screen.findByText(UNCONFIRMED)).toBeVisible();
});

test('a sold-out product and a large one lead through both sheets to one order', async () => {
  const store = await openCart({ skus: [ghee, largeSack] });
  remote.ledger.open(stock)[ghee.id] = 0;
  await order();
  await press(button('Confirm address'));
  expect(await screen.findByText('Order the rest without them')).toBeOnTheScreen();

  await press(orderButton());
  expect(screen.queryByTestId('out-of-stock')).toBeNull();
  await press(button('Confirm address'));
  expect(await remote.bodies(CREATE)).toMatchObject([
    { removeUnavailable: false },
    { removeUnavailable: true },
  ]);
  expect(await booked()).toMatchObject([{ lines: [{ skuId: largeSack.id }] }]);
  // What can't be supplied doesn't wait for another order.
  await quiet();
  expect(selectSelectedContact(store.getState())).toBeUndefined();
  expect(events('Address Confirmed')).toHaveLength(2);
});

test('what is left of a cart is paid online with no sheet over the payment page', async () => {
  remote.ledger.open(stock)[ghee.id] = 0;
  await openCart({ skus: [ghee, smallGhee] });
  await startOnline();
  expect(screen.getByTestId('out-of-stock')).toBeOnTheScreen();
  await press(orderButton());
  expect(orderOnPaymentPage()).toBeDefined();
  expect(screen.queryByTestId('out-of-stock')).toBeNull();
});

test('a suspended leader orders nothing', async () => {
  const store = await openCart({ leader: { is_suspended: true } });
  await order();
  expect(selectShowSuspensionModal(store.getState())).toBe(true);
  expect(await remote.bodies(CREATE)).toEqual([]);
});

const tracked = (hours: number) =>
  JSON.stringify({ installParams: { a: 1 }, campaign: 'holi', time: Date.now() - hours * HOUR_MS });

test.each([
  [tracked(23), expect.objectContaining({ campaign: 'holi' })],
  [tracked(25), { installParams: { a: 1 } }],
  ['{cut', undefined],
  [null, {}],
])('the tracking record, case %#', async (text, sent) => {
  if (text) await setText('TRACKING_INFO', text);
  expect(await readTrackingInfo()).toEqual(sent);
});
