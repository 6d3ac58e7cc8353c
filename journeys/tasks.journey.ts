/*
 * Works through the daily tasks: calling a customer, sharing a video, winning an order and posting
 * the finished day. The tests mostly go from the banner on Home into a task, act there and then
 * look at the counts that result. Calls, links and shares leave the app through the service's
 * outbox, where the tests read them. The order is compared with the figures the service itself
 * computes.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { payableOf } from '../service/trade/orders';
import { openCart, orderButton, placedOrder } from './ordering';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const SUNITA = { as: leaderPhones.approved, record: { language: 'en' } };

/**
 * Without `exact`, a string also matches as part of a longer name. Several buttons can therefore
 * answer to Back, and the tests choose the first or the last.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cardWith = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });
const banner = (page: Page) => page.getByTestId('task-banner');
const findBanner = (page: Page) => scrollUntil(page, () => banner(page).isVisible());

test('a call to a customer with a cart raises the counts on Home', async ({
  page,
  open,
  service,
}) => {
  await open(SUNITA);
  await findBanner(page);
  await button(page, 'View customers list').click();
  await button(page, /Abandoned cart customers.*0\/3/).click();
  await expect(cardWith(page, 'Rekha Chauhan')).toContainText('no longer your customer');

  // A locator searches anew at each use, so it still finds this card after its text has changed.
  const card = cardWith(page, 'Gurmeet Singh');
  await card.getByRole('button', { name: 'Call' }).click();
  await expect(page.getByText('Thanks for talking to Gurmeet Singh!')).toBeVisible();
  await expect.poll(() => service.outbox('link')).toMatchObject([{ url: 'tel:+919000000110' }]);
  await button(page, 'Continue the Task').click();
  await expect(card).toContainText('I have talked to the customer');

  await button(page, 'Back').last().click();
  await expect(button(page, /Abandoned cart customers.*1\/3/)).toBeVisible();
  await button(page, 'Back').first().click();
  // The task's own count went from 0/3 to 1/3; the banner counts the whole day, so the same call
  // makes 1/11.
  await expect(banner(page).getByTestId('day-counts')).toHaveText('1/11');
});

test('a video is shared with its link, and marked', async ({ page, open, service }) => {
  await open(SUNITA);
  await findBanner(page);
  await button(page, 'View All Offers').click();
  const card = page.getByRole('article').nth(1);
  await card.getByRole('button', { name: 'Share on whatsapp story' }).click();
  await expect.poll(() => service.outbox('share')).toMatchObject([{ types: ['video/mp4'] }]);
  await expect
    .poll(() => service.outbox('link'))
    .toMatchObject([{ url: expect.stringContaining('shop.pelorin.example') }]);

  // Sharing and marking are two presses, and the banner is read after both.
  await card.getByRole('button', { name: 'Ok! mark up' }).click();
  await expect(card).toContainText('Yes! I have shared.');
  await button(page, 'Back').click();
  await expect(banner(page)).toContainText('1/5');
});

test('an order for a task’s customer is a reached goal, with the sale that My Shop shows', async ({
  page,
  open,
  service,
}) => {
  await open(SUNITA);
  await openCart(page, service, { customerId: 70005 });
  await page.getByRole('checkbox', { name: /cashback/i }).click();
  await expect(orderButton(page)).toBeEnabled();
  await orderButton(page).click();
  const order = await placedOrder(page, service);
  await page.getByTestId('leave-to-home').click();
  // Delivers a link to the running app, which opens the tasks without another start.
  await service.deliver({ kind: 'link', url: 'pelorin-leader://open?app_screen=PlTasks' });
  await button(page, /wallet amount is about to expire.*1\/3/).click();
  await expect(page.getByRole('article').first()).toContainText(
    'Imran Qureshi ji has placed the order',
  );
  await expect(page.getByRole('article').first()).toContainText(`${order.lines.length} Items`);

  // Makes sure that cashback was really used. With none, the sale could not show whether it had
  // been deducted.
  expect(order.cashbackUsed).toBeGreaterThan(0);
  // One string for both screens, so the task and My Shop must agree to the rupee.
  const sale = `₹${payableOf(order)}`;
  await expect(page.getByRole('article').first()).toContainText(`Sale${sale}`);
  await button(page, 'Back').last().click();
  await button(page, 'Back').first().click();
  await page.getByTestId('Shop').click();
  await expect(page.getByTestId('update').first()).toContainText(sale);
});

test('the finished day goes to the composer as a picture', async ({ page, open, service }) => {
  // Set before `open`, because the app gets these figures as it starts. One count is a string and
  // the other a number: '3' of 3 must still pass for a finished day.
  await service.setBoot({ todayDailyTasks: { doneTasks: '3', totalTasks: 3 } });
  await open(SUNITA);
  await findBanner(page);
  await button(page, 'Share Result').click();
  await expect(button(page, 'Remove photo 1')).toBeVisible();
  // Asks for the exact name, unlike `button`, which would also accept a longer one containing
  // Post.
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect
    .poll(() => service.requests('/wall/v2/community/post'))
    .toMatchObject([{ status: 200, body: { created_from_template: true } }]);
});
