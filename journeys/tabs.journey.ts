/*
 * Opens the app in two tabs of one browser context, which share the session and the local storage,
 * and checks that they do not get in each other's way. An order or a withdrawal started in both
 * must be booked once, a confirmation in one must show in the other, and a change of leader must
 * reach the tab that was already open. Delayed or aborted answers hold the first tab in the middle
 * of its work while the second one acts.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { openCart, orderButton, placedOrder } from './ordering';
import { expect, test } from './phone';

const COMPLETE = '/leader/complete-order-3';
/**
 * The inner link has its own `?` and `=`, so it is encoded to stay one parameter.
 */
const cartLink = `?link=${encodeURIComponent('pelorin-leader://open?app_screen=ConfirmOrder')}`;

test('two tabs of one browser order a cart once', async ({ page, context, open, service }) => {
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await openCart(page, service);
  const second = await context.newPage();
  await second.goto(`${service.origin}/app/${cartLink}`);
  await expect(orderButton(second)).toBeEnabled();
  // Orders already in the book do not matter: the check below is for one more than before.
  const before = (await service.book('orders')).length;

  // The three seconds keep the first tab's order under way while the second tab presses. Without
  // them it could be finished by then, and nothing would collide.
  await service.answer({ method: 'POST', path: '/leader/create-order-2', delayMs: 3000 });
  await orderButton(page).click();
  await orderButton(second).click();
  await expect(second.getByRole('alertdialog')).toContainText('Try again later');
  await placedOrder(page, service);
  expect(await service.book('orders')).toHaveLength(before + 1);
});

test('an order that one tab has confirmed is confirmed in the other, too', async ({
  page,
  context,
  open,
  service,
}) => {
  const unconfirmed = (tab: Page) => tab.getByText(/^An earlier order is not confirmed yet/);
  const confirmButton = (tab: Page) => tab.getByRole('button', { name: 'Confirm order' });
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await openCart(page, service);
  // Set on the context, so it also covers the tab opened later. The order is created, but its
  // confirmation does not get through.
  await context.route(`**${COMPLETE}`, (route) => route.abort());
  await orderButton(page).click();
  await expect(unconfirmed(page)).toBeVisible();
  const second = await context.newPage();
  // As it starts, it sends the order by itself, and holds the lock meanwhile.
  const ownTry = second.waitForEvent('requestfailed', (one) => one.url().endsWith(COMPLETE));
  await second.goto(`${service.origin}/app/${cartLink}`);
  await ownTry;
  await expect(unconfirmed(second)).toBeVisible();
  // While the second tab is still busy it holds the lock, and the first tab's press below would
  // meet that.
  await expect(confirmButton(second)).not.toHaveAttribute('aria-busy', 'true');

  await context.unroute(`**${COMPLETE}`);
  await confirmButton(page).click();
  await placedOrder(page, service);
  // Nothing has been pressed in the second tab: it must notice the confirmation by itself and
  // empty its cart.
  await expect(unconfirmed(second)).toHaveCount(0);
  await expect(second.getByText('Your cart is empty')).toBeVisible();
});

test('two tabs of one browser withdraw money once', async ({ page, context, open, service }) => {
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  const before = (await service.book('wallet')).length;
  const link = encodeURIComponent('pelorin-leader://open?app_screen=WithdrawMoney');
  async function enterAmount(tab: Page) {
    await tab.goto(`${service.origin}/app/?link=${link}`);
    await tab.getByRole('button', { name: /50X+91/ }).click();
    await tab.getByLabel('Enter Amount').fill('100');
  }
  await enterAmount(page);
  const second = await context.newPage();
  await enterAmount(second);

  await service.answer({ method: 'POST', path: '/leader/wallet/withdraw', delayMs: 3000 });
  const withdraw = { name: 'Withdraw', exact: true };
  await page.getByRole('button', withdraw).click();
  await second.getByRole('button', withdraw).click();
  // The second tab is told of the withdrawal under way and books none of its own.
  await expect(second.getByRole('alert')).toContainText('Your withdrawal is on its way');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  expect(await service.book('wallet')).toHaveLength(before + 1);
});

test('when another leader signs in, every other tab starts anew as hers', async ({
  page,
  context,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await expect(page.getByRole('button', { name: 'Wallet', exact: true })).toBeVisible();
  const second = await context.newPage();
  // A plain file of the same origin gives access to the local storage without starting the app, so
  // the token can be exchanged first.
  await second.goto(`${service.origin}/app/version.json`);
  const token = await service.setLeader(leaderPhones.onTopLevel, { language: 'en' });
  await second.evaluate((text) => localStorage.setItem('user_token', text), token);

  const anew = page.waitForEvent('load');
  await second.goto(`${service.origin}/app/`);
  await anew;
  // The first tab must keep the new token and not write its old one back.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('user_token'))).toBe(token);
});
