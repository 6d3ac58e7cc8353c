/*
 * Follows a leader's money through the wallet: a withdrawal and its passbook entry, a new bank
 * account, and the summary for a chosen period. Each test signs in the same leader and reaches the
 * wallet through its buttons. The first and last also ask the service for its book or its request
 * log, so that the screen is held against what was recorded there.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { orderIds } from '../service/trade/firstDay/orders';
import { balanceOf } from '../service/trade/wallet';
import { expect, test } from './phone';

const sunita = { as: leaderPhones.approved, record: { language: 'en' } };

/**
 * Exact, because "Wallet" would otherwise also find "Wallet money". A regular expression still
 * matches by part.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

test('a leader withdraws, finds it in the passbook, and opens the order behind a commission', async ({
  page,
  open,
  service,
}) => {
  await open(sunita);
  await button(page, 'Wallet').click();
  await button(page, /Wallet money/).click();
  await button(page, 'Withdraw money').click();
  await button(page, /50X+91/).click();
  await field(page, 'Enter Amount').fill('123');
  await button(page, 'Withdraw').click();
  await expect(page.getByText('Congratulations!')).toHaveCount(1);
  await button(page, 'Close').click();

  // Read after the withdrawal, so the expected balance already includes it.
  const rows = (await service.book('wallet')).filter((row) => row.leaderPhone === sunita.as);
  await button(page, 'Wallet').click();
  await expect(button(page, /Wallet money/)).toContainText(`₹${balanceOf(rows)}`);
  await button(page, 'View All Transactions').click();
  await button(page, '-123').click();
  await expect(page.getByText('IMPS')).toBeVisible();

  const order = button(page, new RegExp(`^${orderIds.deliveredToday}`));
  // The order may lie further down the list. Each try scrolls 300 pixels if it isn't there yet,
  // and the short click timeout leaves time for another try.
  await expect(async () => {
    if (!(await order.count())) await page.mouse.wheel(0, 300);
    await order.click({ timeout: 1000 });
  }).toPass({ intervals: [100] });
  await expect(page.getByTestId('order_scroll_view')).toContainText(/Order Tracking.*Delivered/);
  expect(await service.outbox('crash')).toEqual([]);
});

test("a leader adds her own bank account from the wallet's page", async ({ page, open }) => {
  await open(sunita);
  await button(page, 'Wallet').click();
  await page.getByLabel('Your bank account').first().click();
  await button(page, /अकाउंट ऐड करें/).click();

  await field(page, 'Account holder name').fill('Sunita Sharma');
  // Each \n presses Enter, which has to move the focus on to the next field; the text relies on
  // their order.
  await page.keyboard.type('\n567890124321\nNAGR0001234\nNagarik Bank');
  await button(page, 'Add account').click();
  await expect(page.getByText('XXXXXXXX4321')).toBeVisible();
});

test('each period that is applied is asked for once', async ({ page, open, service }) => {
  await open(sunita);
  await button(page, 'Wallet').click();
  await button(page, /Wallet money/).click();
  await expect(page.getByText('“Last 30 days” summary')).toBeVisible();
  const path = '/leader/wallet-summary';
  // The wait above lets the first summary arrive, so its request is already in this count.
  const before = await service.requests(path);

  for (const period of ['Today', 'Last 90 days', 'Last 7 days']) {
    await button(page, 'Filter').click();
    await page.getByRole('radio', { name: period }).click();
    // The second click must not ask again: three periods, six clicks, three requests.
    await button(page, 'Apply').dblclick();
    await expect(page.getByText(`“${period}” summary`)).toBeVisible();
    // The filter's choices must be gone before the next round opens them again.
    await expect(page.getByRole('radio')).toHaveCount(0);
  }
  expect(await service.requests(path)).toHaveLength(before.length + 3);
});
