/*
 * Leads one leader through a whole day: sign-in, an order for a new customer, its delivery, the
 * commission, a withdrawal, a return, a ticket and the logout. Each step carries on from the
 * screen where the one before has ended, so they can't change places. The order that the first
 * step returns gives the later ones its id, and the delivery its code as well. The sums on the
 * screens are held against the constants, and at the end the service's books are read to confirm
 * them.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import type { RemoteControl } from '../service/remote';
import { type Order, WAY_TO_LEADER } from '../service/trade/orders';
import { logOut } from './menu';
import { orderButton, placedOrder } from './ordering';
import { expect, test } from './phone';
import { signIn } from './signIn';

// She has sold nothing yet, so every sum on her screens is that of the day's one order.
const HARPREET = leaderPhones.verifiedByCall;

// Two sacks of flour.
const SACK = '₹248';
/**
 * Two sacks at ₹248 make 2 × 248 = 496. The sums are written out separately, so a new price has to
 * be entered in both.
 */
const SALE = '₹496';
/**
 * This is the commission on the whole sale and also all that her wallet holds, so withdrawing
 * everything brings the wallet to ₹0.
 */
const COMMISSION = '₹20';

function screenOf(page: Page) {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  return {
    button,
    // Without exact a part of the label is enough, in either case of letters.
    radio: (name: string) => page.getByRole('radio', { name }),
    /** What a screen reader is told: the screens that lie beneath are left out. */
    reads: (text: string) => expect.poll(() => page.locator('body').ariaSnapshot()).toContain(text),
    // Goes back through the named screens, the topmost first. A heading must be wholly in view
    // before Back is tapped and gone before the next title is taken, so each tap belongs to the
    // screen just named.
    async leave(...titles: string[]) {
      for (const title of titles) {
        await expect(heading(title)).toBeInViewport({ ratio: 1 });
        await button('Back').tap();
        await expect(heading(title)).toHaveCount(0);
      }
    },
  };
}

/**
 * Starts on Home and ends there, where the day's sales already show the new order.
 */
async function orderForNewCustomer(page: Page, service: RemoteControl) {
  const { button, radio, reads } = screenOf(page);
  await button('Order atta').tap();
  // The phone's contacts are read on the first visit, under a notice that takes every tap.
  await expect(button(/^Anil Bhaiya/)).toBeVisible();
  await button('Add New Customer').tap();
  await page.getByLabel('Name*').fill('Meera');
  await page.getByLabel('Mobile Number *').fill('9876543210');
  await button('Add Customer').tap();

  await page.getByTestId('order_kre_bottom_strip').last().tap();
  await expect(page.getByTestId('order-sum')).toHaveText(SACK);
  // The cart has opened with one sack, so this raises the sum from ₹248 to ₹496.
  await button('One more').tap();
  await reads(`Your commission ${COMMISSION} ${SALE}`);
  await radio('Pay online').tap();
  await orderButton(page).tap();
  await expect(page.getByTestId('payment-page')).toContainText(SALE);
  await page.getByTestId('payment-paid').tap();

  const order = await placedOrder(page, service);
  await reads(`${COMMISSION}.00 commission earned`);
  await reads(`Total amount ${SALE}`);
  await page.getByTestId('leave-to-home').tap();
  await expect(button(`Sales ${SALE}`)).toBeVisible();
  return order;
}

/**
 * Brings the order to the leader, hands it over with the customer's code and returns to Home.
 */
async function deliver(page: Page, service: RemoteControl, { id, code = '' }: Order) {
  const { button, reads, leave } = screenOf(page);
  // Counting from 1 makes one step fewer than there are entries: a way of five states would take
  // four steps. They are awaited one by one, so that none overtakes another.
  for (let step = 1; step < WAY_TO_LEADER.length; step++) await service.advance(id);
  await page.getByTestId('MyDeliveries').tap();
  await reads('Packets 1 Orders 1');
  await page.getByTestId('Home').tap();
  await button(/Your refund, pickup and delivery work.*Delivery: 1/).tap();
  // This screen writes Rs. in place of the sign, so ₹496 is looked for as Rs.496.
  await reads(`Amount ${SALE.replace('₹', 'Rs.')} Prepaid`);
  await button('Mark delivery').tap();

  // A press can miss while the walkthrough still moves.
  await expect(async () => {
    await page.getByRole('button', { name: 'continue' }).click();
    // The short limit ends an attempt whose press has missed, so that toPass can press again.
    await expect(page.getByLabel('OTP digit 1')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await page.getByLabel('OTP digit 1').fill(code);
  await button('Verify OTP').tap();

  await reads(`Sales ${SALE} Commission ${COMMISSION} Order Number ${id}`);
  await reads(`Total (Paid online) ${SALE}`);
  await leave(`Order - ${id}`);
  await reads('Pickup/ Delivery completed : 1');
  await leave('Your work');
}

/**
 * Looks for the same two sums in the shop, the report, the wallet and the passbook. It leaves the
 * wallet open, because the withdrawal begins there.
 */
async function findCommission(page: Page, { id }: Order) {
  const { button, reads, leave } = screenOf(page);
  await page.getByTestId('Shop').tap();
  await reads(`Today's Sales ${SALE}`);
  await reads(`An order from Meera Order: ${SALE} Commission: ${COMMISSION}`);

  await page.getByTestId('Home').tap();
  await expect(button(`Commission ${COMMISSION}`)).toBeVisible();
  await button(/Shop Performance/).tap();
  await expect(page.getByTestId('report-sales')).toHaveText(SALE);
  await expect(page.getByTestId('report-commision')).toHaveText(COMMISSION);
  // The report adds a decimal here: ₹496 reads ₹496.0 and ₹20 reads ₹20.0.
  await reads(`1 Orders ${SALE}.0 ${COMMISSION}.0`);
  await leave('Shop performance');

  await button('Wallet').tap();
  await expect(button(`Wallet money ${COMMISSION}`)).toBeVisible();
  await reads(`Total Sales ${SALE} Total Commission ${COMMISSION}`);
  await button('View All Transactions').tap();
  await reads(`(Sale :${SALE})`);
  await expect(button(`${id} ${COMMISSION}`)).toBeVisible();
  await leave('Your Passbook');
}

/**
 * Starts in the wallet and ends in the list of transactions, where the return picks up the order's
 * entry.
 */
async function withdrawToNewUpi(page: Page, service: RemoteControl) {
  const { button, reads } = screenOf(page);
  await button(/^Wallet money/).tap();
  await button('Withdraw money').tap();
  await page.getByRole('tab', { name: 'UPI ID' }).tap();
  await button('Add UPI ID').tap();
  await page.getByLabel('UPI', { exact: true }).fill('harpreet@upi');
  await button('Verify').tap();
  await button('Save').tap();
  await expect(button('Resend')).toBeDisabled();
  // The test types no code here. That the last box holds the last digit of the code just sent
  // shows that the app has filled it in; for 4822 that would be 2.
  await expect(page.getByLabel(/digit/i).last()).toHaveValue((await service.lastCode()).slice(-1));
  await button('Verify').last().tap();

  await button(/harpreet@upi/).tap();
  // The space at the end keeps ₹20 from being found inside a longer sum such as ₹200.
  await reads(`Your wallet money ${COMMISSION} `);
  await page.getByRole('checkbox', { name: 'Withdraw All Money' }).tap();
  await button('Withdraw').tap();
  await reads('Congratulations!');
  await button('Close').tap();

  await button('Wallet').tap();
  await expect(button('Wallet money ₹0')).toBeVisible();
  await button('View All Transactions').tap();
  // A withdrawal is listed with a minus in place of the sign, so ₹20 becomes -20.
  await expect(button(COMMISSION.replace('₹', '-'))).toBeVisible();
}

/**
 * Sends back one sack of the two, so the sum of the return is ₹248 while the order keeps its ₹496.
 * It starts from the list of transactions and closes order, passbook and wallet on its way to
 * Home.
 */
async function returnOneSack(page: Page, { id }: Order) {
  const { button, radio, reads, leave } = screenOf(page);
  await button(`${id} ${COMMISSION}`).tap();
  await button('रिटर्न').tap();
  await reads(`5 kg ${SACK}`);
  await radio('The customer doesn’t like it').tap();
  await button('सबमिट करें').tap();
  await radio('Tomorrow').tap();
  await button('सबमिट करें').last().tap();
  await button('See orders').tap();
  await page.getByRole('tab', { name: 'रिटर्न' }).tap();
  await reads(`${SACK} Paid online Return requested`);

  await button('Back').tap();
  await reads(`Commission ${COMMISSION} A return has been raised for it`);
  await leave(`Order - ${id}`, 'Your Passbook', 'Wallet');
}

/**
 * Picks the order by its id and then finds both the id and the customer in the ticket. The sum
 * there is still the full ₹496, although a return has been requested.
 */
async function raiseTicket(page: Page, { id }: Order) {
  const { button, reads, leave } = screenOf(page);
  await button('Help').tap();
  await button('Orders and deliveries').tap();
  await button('Goods were damaged or missing').tap();
  await button(`Select Order ${id}`).tap();
  await page.getByLabel('What happened?').fill('One sack goes back');
  await button('Submit').tap();
  await button('View registered issue').tap();
  await reads('One sack goes back');
  await page.getByRole('tab', { name: 'Full info' }).tap();
  await reads(`Order Number - ${id}`);
  await reads(`Meera ${SALE}`);
  await leave('TicketDetails', 'All Tickets', 'Help');
}

test.use({ actionTimeout: 15_000 });

test('one day of a leader, with the same amounts on every screen', async ({
  page,
  open,
  service,
}) => {
  // The whole day runs as one test, so it gets three times the usual limit.
  test.slow();
  await service.setLeader(HARPREET, { language: 'en' });
  // No leader is named here, unlike in the other journeys, so the app opens before sign-in.
  await open();
  await signIn(page, service, HARPREET);
  await service.answerCall(HARPREET);

  const order = await orderForNewCustomer(page, service);
  await deliver(page, service, order);
  await findCommission(page, order);
  await withdrawToNewUpi(page, service);
  await returnOneSack(page, order);
  await raiseTicket(page, order);
  await logOut(page);

  // The books are shared by all leaders, and the lists below are compared with their lengths, so
  // entries of others have to be left out first.
  const hers = async (book: 'orders' | 'wallet' | 'returns') =>
    (await service.book(book)).filter(({ leaderPhone }) => leaderPhone === HARPREET);
  expect(await hers('orders')).toMatchObject([{ payment: 'online', state: 'delivered' }]);
  // The 20 credited for the sale and the 20 withdrawn cancel each other, which agrees with the ₹0
  // on the screen.
  expect(await hers('wallet')).toMatchObject([
    { type: 'commission-credit', amount: 20, status: 'processed' },
    { type: 'withdrawal', amount: 20, upiId: 'harpreet@upi' },
  ]);
  expect(await hers('returns')).toMatchObject([{ orderId: order.id, quantity: 1, amount: 248 }]);
  // Logging out has to take the token out of the browser's storage too.
  expect(await page.evaluate(() => localStorage.getItem('user_token'))).toBeNull();
  expect(await service.outbox('crash')).toEqual([]);
});
