/*
 * Walks a signed-in leader through the contest screens and checks both what she sees and what the
 * service has received. The first test sends a message to a customer, places an order in between
 * and returns to the contest to find its count raised. The other two follow the result of a
 * contest that is over, reached through the list of past ones or by a link. Each test opens the
 * app for itself.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { contestIds } from '../service/trade/firstDay/contests';
import { placeOrder } from './ordering';
import { expect, test } from './phone';

const leader = { as: leaderPhones.approved, record: { language: 'en' } };

/**
 * A name may match several buttons, and a plain click would then fail, so the one that stands last
 * in the document is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

const openContests = (page: Page) => press(page, /^Contests$/);

test("a leader writes to a contest's customer, whose order then counts", async ({
  page,
  open,
  service,
}) => {
  await open(leader);
  await openContests(page);
  await press(page, 'An order from every home');
  await expect(page.getByText('2 more required')).toBeVisible();
  await press(page, '3 / 13');
  await press(page, 'Asha Mehta: WhatsApp');
  // The outbox is turned into one string and percent-decoded, so the greeting is found even inside
  // an encoded link.
  await expect
    .poll(async () => decodeURIComponent(JSON.stringify(await service.outbox())))
    .toMatch(/Hello Asha Mehta, order your groceries at low prices: http/);

  await placeOrder(page, service);
  await openContests(page);
  await press(page, 'An order from every home');
  await page.getByText('Bonus earned').scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 200);
  await expect(page.getByTestId('journey-fill')).toBeVisible();
  // The one order has moved the count from 3 / 13 to 4 / 13.
  await press(page, '4 / 13');
  await expect(page.getByText('Imran Qureshi')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Asha Mehta: WhatsApp' })).toHaveCount(0);
  await press(page, /^Ordered.*4 \/ 13/);
  await press(page, /₹304/);
  await expect(page.getByRole('dialog').getByText(/Desi Ghee/i)).toBeVisible();
});

test("an ended contest's result comes once, and a paid reward stands in the wallet", async ({
  page,
  open,
  service,
}) => {
  const praise = page.getByText(/you are among the top 3 winners!/);
  await open(leader);
  await openContests(page);
  await press(page, 'Past Contest');
  await press(page, 'Star of the neighbourhood');
  await expect(praise).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText('Your payout will be released tomorrow')).toBeVisible();

  await press(page, 'Back');
  await press(page, 'Star of the neighbourhood');
  await press(page, /Orders Placed/i);
  await expect(page.getByText(/^Ordered on/).first()).toBeVisible();
  // A count of zero would also pass on a screen that is still loading, so the wait for an order
  // line has to come first.
  await expect(praise).toHaveCount(0);
  expect(await service.requests('/pl-contest/leader/contest-result-viewed')).toHaveLength(1);

  await service.deliver({
    kind: 'link',
    url: `pelorin-leader://pz/ContestOverview/${contestIds.paid}`,
  });
  await press(page, /transferred to your Savlo/);
  await expect.poll(() => service.requests('/leader/wallet-summary')).not.toEqual([]);
});

test('a result goes to the composer as a picture', async ({ page, open }) => {
  await open({ ...leader, link: `pelorin-leader://pz/ContestOverview/${contestIds.good}` });
  await page.getByRole('dialog').getByRole('button', { name: 'Share your result' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(
    page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]').first(),
  ).toBeVisible();
});
