/*
 * Follows an order from the cart to the service's books in a browser, first the plain way and then
 * through failures that could lose it or book it twice. An order takes two requests, CREATE and
 * then COMPLETE, and the tests delay or cut one of them, reload the page or switch the network
 * off. The screen is half of the proof. The other half is the service's order book, often counted
 * before and after, since a doubled order could look right on the page.
 */
import type { Route } from '@playwright/test';

import { type Sku, skuBySlug } from '../service/catalogue/shelves';
import { termsOf } from '../service/catalogue/terms';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { payableOf } from '../service/trade/orders';
import { rupees } from '../src/api/records/money';
import { chooseInMenu } from './menu';
import { openCart, orderButton, placedOrder } from './ordering';
import { expect, test } from './phone';

const CREATE = '/leader/create-order-2';
const COMPLETE = '/leader/complete-order-3';
const UNCONFIRMED = /पिछला ऑर्डर अभी कन्फर्म नहीं हुआ है/;
const PLACED = 'आपका आर्डर प्लेस हो गया है I';

/**
 * Worked out from the service's own terms, so a new price doesn't break the test. The 2 is the
 * quantity after one press of plus.
 */
const twoSacks = 2 * termsOf(skuBySlug('sunehri-chakki-atta-5kg') as Sku).price;

test.beforeEach(({ open }) => open({ as: leaderPhones.approved }));

test('from a product on Home, over a customer, plus and a coupon, to an order in cash', async ({
  page,
  service,
}) => {
  const before = (await service.book('orders')).length;
  await page.getByLabel(/आटा ऑर्डर/).click();
  await page.getByRole('button', { name: 'Asha Mehta: आर्डर करें' }).click();
  await page.getByTestId('order_kre_bottom_strip').click();
  await page.getByTestId('cart-line').getByRole('button').last().click();
  await expect(page.getByTestId('order-sum')).toHaveText(rupees(twoSacks));
  await page.getByRole('button', { name: 'कूपन लगाएं' }).click();
  await page.getByRole('button', { name: 'अप्लाई करें PELO50' }).click();
  await expect(page.getByTestId('order-sum')).toHaveText(rupees(twoSacks - 50));

  // Holds the answer back for half a second, so that the second click of the double click falls
  // while the first order is under way. The count of before + 1 below shows that it made no second
  // order.
  await service.answer({ method: 'POST', path: CREATE, delayMs: 500 });
  await orderButton(page).dblclick();
  const order = await placedOrder(page, service);
  expect(order).toMatchObject({ payment: 'cash', lines: [{ quantity: 2 }] });
  expect(payableOf(order)).toBe(twoSacks - 50);
  expect(await service.book('orders')).toHaveLength(before + 1);

  await page.getByRole('button', { name: 'ऑर्डर डिटेल्स देखें' }).click();
  // Counts visible matches alone, as the number may also stand on a page kept hidden behind this
  // one.
  await expect(page.getByText(String(order.id)).filter({ visible: true })).toHaveCount(1);
  // Back from the details must lead neither to the placed order nor to a cart that can be ordered
  // again.
  await page.goBack();
  await expect(page.getByTestId('order-number')).toHaveCount(0);
  await expect(page.getByTestId('order_kre_bottom_strip')).toHaveCount(0);
  expect(await service.outbox('crash')).toEqual([]);
});

test('an order is paid online after a failed try', async ({ page, service }) => {
  const before = (await service.book('orders')).length;
  await openCart(page, service);
  await page.getByRole('radio', { name: 'ऑनलाइन पेमेंट' }).click();
  await orderButton(page).click();
  await page.getByTestId('payment-failed').click();
  await expect(page.getByRole('alertdialog')).toContainText('5-7');
  await page.getByRole('alertdialog').getByRole('button').click();

  await orderButton(page).click();
  await expect(page.getByTestId('payment-page')).toContainText('₹304');
  await page.getByTestId('payment-paid').click();
  expect(await placedOrder(page, service)).toMatchObject({ payment: 'online' });
  // The order button was pressed twice, but the failed payment must leave no order behind.
  expect(await service.book('orders')).toHaveLength(before + 1);
});

test('a paid order whose answer is lost stands in the list after a restart', async ({
  page,
  service,
}) => {
  const before = (await service.book('orders')).length;
  await openCart(page, service);
  // Lets the request reach the service and then drops the answer, so the order is booked while the
  // app sees a failed connection. Aborting straight away would book nothing.
  const bookAndLoseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  // The route is spent after two requests, so a later one gets its answer and the app can learn
  // after the reload that the order stands.
  await page.route(`**${COMPLETE}`, bookAndLoseAnswer, { times: 2 });
  await page.getByRole('radio', { name: 'ऑनलाइन पेमेंट' }).click();
  await orderButton(page).click();
  await page.getByTestId('payment-paid').click();
  await expect(page.getByText(UNCONFIRMED)).toBeVisible();

  await page.reload();
  const news = page.getByRole('alertdialog');
  await expect(news).toContainText(PLACED);
  await news.getByRole('button').last().click();
  await expect(page.getByTestId('order_kre_bottom_strip')).toHaveCount(0);
  const orders = await service.book('orders');
  expect(orders).toHaveLength(before + 1);
  // However often the app asked about the order, one payment must have been taken.
  expect(await service.outbox('payment')).toHaveLength(1);

  await chooseInMenu(page, 'ऑर्डर्स');
  // The newest order is last in the service's book but first in the app's list, hence at(-1)
  // against order_no_0.
  await expect(page.getByTestId('order_no_0')).toContainText(String(orders.at(-1)?.id));
});

test('the message about an order that is confirmed later leads back to what she was typing', async ({
  page,
  service,
}) => {
  const accountNumber = page.getByLabel('खाता नंबर', { exact: true });
  await openCart(page, service);
  // Here the request never reaches the service, so nothing is booked until a try after these two
  // gets through.
  await page.route(`**${COMPLETE}`, (route) => route.abort(), { times: 2 });
  await orderButton(page).click();
  await expect(page.getByText(UNCONFIRMED)).toBeVisible();

  await service.deliver({ kind: 'link', url: 'pelorin-leader://pz/AddBankDetails' });
  await accountNumber.fill('123456789012');
  // Going offline and back makes the browser report a returned connection, upon which the app
  // tries the unconfirmed order again.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  const news = page.getByRole('alertdialog');
  await expect(news).toContainText(/^Asha Mehta · \d+/);
  await expect(news).toContainText(PLACED);
  await news.getByRole('button').first().click();
  await placedOrder(page, service);
  await page.goBack();
  await expect(accountNumber).toBeInViewport();
  // What she typed before the message came must survive the way to the order and back.
  await expect(accountNumber).toHaveValue('123456789012');
});

test('a payment during which the app ended becomes an order once the money has come', async ({
  page,
  service,
}) => {
  const before = (await service.book('orders')).length;
  await openCart(page, service);
  await page.getByRole('radio', { name: 'ऑनलाइन पेमेंट' }).click();
  await orderButton(page).click();
  await expect(page.getByTestId('payment-page')).toBeVisible();

  // Ends the app while the payment page is open. When it starts again it asks for the order to be
  // completed, and the service refuses with 400, as no money has come yet.
  await page.reload();
  await expect.poll(() => service.requests(COMPLETE)).toMatchObject([{ status: 400 }]);
  await expect(page.getByTestId('order_kre_bottom_strip')).toBeEnabled();
  const [refused] = await service.requests(COMPLETE);
  // The refused body names the payment the app is waiting for, so its fields are recorded again as
  // a success. Object() turns a missing body into an empty object.
  await service.record({ kind: 'payment', status: 'success', ...Object(refused?.body) });

  // Another start gives the app a new occasion to ask, now that the payment is there.
  await page.reload();
  await expect(page.getByText(PLACED)).toBeVisible();
  // slice(before) leaves the orders added during this test, and matching a list of one rules out a
  // double.
  expect((await service.book('orders')).slice(before)).toMatchObject([{ payment: 'online' }]);
});
