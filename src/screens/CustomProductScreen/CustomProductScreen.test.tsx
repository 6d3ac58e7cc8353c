/*
 * Orders a custom product from its page through to the end of the payment, with a local service
 * and a payment page whose outcome each test picks. The helpers build on each other: open shows
 * the product, startOrder fills the quantity and presses the order strip, and order also ends the
 * payment. What counts at the end is the orders booked in the service's ledger, next to the route
 * or alert the user sees. Repeated presses and repeated confirmations must not book twice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { CustomSkuRecord } from '@/api/records/product';
import { NavigationService } from '@/routes/NavigationService';

import { customOrders } from '../../../service/trade/customOrders';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { endPayment, gatewayData, orderOnPaymentPage } from '../../../testing/payment';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const COMPLETE = '/leader/complete-custom-order';
const NOT_COMPLETED = /^Your payment has not been completed/;
/**
 * Here moq acts as the upper limit, and two pieces cost 2 × 249.50 = 499.
 */
const BOARD: CustomSkuRecord = { sku_id: '9001', payable_amount: '249.50', moq: 2 };

const quiet = () => act(remote.quiet);
const plus = () => screen.getByRole('button', { name: /more|plus|add|increase/i });
const confirmButton = () => screen.getByRole('button', { name: /confirm/i });
/**
 * Skips the two orders the ledger holds from the start, which leaves those a test has booked.
 */
const booked = () => remote.ledger.open(customOrders).slice(2);

async function press(control: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(control);
  await quiet();
}

/**
 * The data is of unknown type so that a test can also pass plain text, as a link would.
 */
async function open(data: unknown = BOARD) {
  await remote.signIn({ language: 'en' });
  await renderScreen('CustomProductDetails', { params: { data }, after: gatewayData });
  await quiet();
}

/**
 * The add button sets 1, the first plus 2, and the second plus meets the limit of 2 and shows the
 * toast. The strip is pressed twice with no wait between, to show that one order is created all
 * the same.
 */
async function startOrder() {
  await open();
  fireEvent.press(screen.getByTestId('add_product_to_cart'));
  fireEvent.press(plus());
  fireEvent.press(plus());
  fireEvent.press(screen.getByTestId('order_kre_bottom_strip'));
  fireEvent.press(screen.getByTestId('order_kre_bottom_strip'));
  await quiet();
}

async function order(outcome: Parameters<typeof endPayment>[0]) {
  await startOrder();
  await endPayment(outcome);
  await quiet();
}

test.each([
  ['paid', 'online'],
  ['cash', 'cash'],
] as const)('"%s" books one order of the most units allowed', async (outcome, payment) => {
  await startOrder();
  expect(toasts()).toEqual(['Cannot add more products in cart']);
  // Disabled because the payment is under way, not because of the limit, which answers with a
  // toast.
  expect(plus()).toBeDisabled();
  await endPayment(outcome);
  await quiet();

  expect(await remote.bodies('/leader/create-custom-order')).toHaveLength(1);
  expect(booked()).toMatchObject([{ skuId: '9001', quantity: 2, payment }]);
  expect(shownRoute()).toMatchObject({
    name: 'PlaceOrderSuccess',
    params: { inventoryOrder: true, billingDetails: [{ value: '499' }, { value: 'free' }] },
  });
});

// Neither outcome reaches a booking; they differ in the message, as a timed-out payment may still
// come through.
test.each([
  ['back', NOT_COMPLETED],
  ['tooSlow', /^your payment is processing/],
] as const)('"%s" books nothing, and leads to the own orders', async (outcome, message) => {
  await order(outcome);
  expect(lastAlert()?.message).toMatch(message);
  await pressInAlert('OK');
  expect(shownRoute().name).toBe('OtherOrdersList');
  expect(booked()).toEqual([]);
});

test('money that comes after the gateway gave up waiting books the order', async () => {
  await startOrder();
  // Read while the payment page is open, since the payment recorded further down needs this id.
  const order_id = orderOnPaymentPage()?.order_id;
  await endPayment('tooSlow');
  await quiet();
  await pressInAlert('OK');
  act(() => void NavigationService.goBack());
  // Back on the product page the unconfirmed order stands in place of the details. Confirming it
  // before the money has arrived books nothing and repeats the message.
  await press(confirmButton());
  expect(booked()).toEqual([]);
  expect(screen.getByText(/^your payment is processing/)).toBeVisible();

  // Now the service knows of the payment, and the same button completes the order.
  await remote.record({ kind: 'payment', order_id, status: 'success' });
  await press(confirmButton());
  expect(booked()).toMatchObject([{ skuId: '9001', payment: 'online' }]);
  expect(shownRoute().name).toBe('PlaceOrderSuccess');
});

test.each([
  ['paid', NOT_COMPLETED],
  ['cash', /^Try again later/],
] as const)('a refused completion after "%s" says so', async (outcome, message) => {
  await remote.fail('POST', COMPLETE, 400);
  await order(outcome);
  expect(lastAlert()?.message).toMatch(message);
  // After a refusal the quantity is kept, so the strip is still there to order again.
  expect(screen.getByTestId('order_kre_bottom_strip')).toBeEnabled();
});

test('a completion without an answer blocks this product and no other', async () => {
  await remote.leaveUnanswered(COMPLETE);
  await order('paid');
  const show = async (data: CustomSkuRecord) => {
    act(() => NavigationService.navigate('CustomProductDetails', { data }));
    await quiet();
  };

  // Another sku_id shows the usual add button, because an unconfirmed order is tied to its own
  // product.
  await show({ ...BOARD, sku_id: '9002' });
  expect(screen.getByTestId('add_product_to_cart')).toBeOnTheScreen();
  await show(BOARD);
  expect(screen.queryByTestId('add_product_to_cart')).toBeNull();
  await press(confirmButton());
  // Confirming again has to end with one booked order, not a second one.
  expect(booked()).toHaveLength(1);
  expect(shownRoute().name).toBe('PlaceOrderSuccess');
});

test('opened by a link, without a product, it shows page-not-found', async () => {
  await open('9001');
  expect(shownRoute().name).toBe('PageNotFound');
});
