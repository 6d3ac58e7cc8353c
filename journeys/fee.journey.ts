/*
 * Walks a leader through paying the fee: the pay button on Home opens a payment page, and a button
 * there picks how the payment ends. Each test then compares what Home shows with the requests that
 * the service received. A paid or cash result must lead to one accepted completion, and the other
 * outcomes to none. The last test lets the result arrive while Home is being rebuilt.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import type { RemoteControl } from '../service/remote';
import { expect, test } from './phone';

const COMPLETE = '/leader/complete-custom-order';
const RECEIVED = 'हमें आपकी पेमेंट मिल गयी है';
const TRY_AGAIN = 'कुछ देर बाद प्रयास करे';

const payButton = (page: Page) => page.getByRole('button', { name: 'पेमेंट पूरा करे' });

/**
 * The outcome is the end of a test id: 'paid' presses payment-paid. It returns right after the
 * press, so the caller has to wait for the effect.
 */
async function pay(page: Page, outcome: string) {
  await payButton(page).click();
  await page.getByTestId(`payment-${outcome}`).click();
}

/**
 * The button is not named, so this works only for an alert with exactly one; with two, Playwright
 * refuses the ambiguous click.
 */
async function closeAlert(page: Page, text: string | RegExp) {
  await expect(page.getByRole('alertdialog')).toContainText(text);
  await page.getByRole('alertdialog').getByRole('button').click();
}

const ordersMade = async (service: RemoteControl) =>
  (await service.requests('/leader/create-custom-order')).length;

test('a new leader pays the fee and is asked for an address', async ({ page, open, service }) => {
  await open({ as: leaderPhones.feePending });
  await payButton(page).click();
  await expect(page.getByTestId('payment-page')).toContainText('₹199');
  await page.getByTestId('payment-paid').click();

  await expect(page.getByText(RECEIVED)).toBeVisible();
  await expect(payButton(page)).toHaveCount(0);
  await expect(page.getByTestId('address-prompt')).toBeVisible();
  await page.getByRole('button', { name: 'अपना पता भरें' }).click();
  await expect(page.getByTestId('address-prompt')).toHaveCount(0);
  await expect(page.getByText(RECEIVED)).toBeHidden();
  expect(await service.outbox('crash')).toEqual([]);
});

test('a completion without an answer is repeated, not the payment', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.feePending });
  // Two completions are cut off in the browser and never reach the service, which is why its list
  // holds just one at the end.
  await page.route(`**${COMPLETE}`, (route) => route.abort(), { times: 2 });
  await pay(page, 'paid');
  await closeAlert(page, TRY_AGAIN);

  await payButton(page).click();
  await expect(page.getByText(RECEIVED)).toBeVisible();
  // The second press must only repeat the completion: one order and one payment are left over from
  // both presses.
  expect(await ordersMade(service)).toBe(1);
  expect(await service.outbox('payment')).toHaveLength(1);
  expect(await service.requests(COMPLETE)).toMatchObject([{ status: 200 }]);
});

test('a payment that ends unpaid leaves the way to pay', async ({ page, open, service }) => {
  await open({ as: leaderPhones.feeRefunded });
  await pay(page, 'back');

  // The page was left by its own button before; now it is opened again and left through the
  // browser's history.
  await payButton(page).click();
  await expect(page.getByTestId('payment-page')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('payment-page')).toHaveCount(0);

  for (const outcome of ['failed', 'tooSlow']) {
    await pay(page, outcome);
    await closeAlert(page, /5-7/);
  }
  expect(await service.requests(COMPLETE)).toEqual([]);

  await pay(page, 'cash');
  await expect(page.getByText(RECEIVED)).toBeVisible();
  // toMatchObject also compares the array's length, so the cash completion is the only one of the
  // whole test.
  expect(await service.requests(COMPLETE)).toMatchObject([{ body: { is_cod: 'YES' } }]);
});

test('a result that comes while Home is being rebuilt waits for it', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.feePending });
  await payButton(page).click();
  await expect(page.getByTestId('payment-page')).toBeVisible();

  // Back from another app much later: Home is stale, and its sync is slow.
  let answerSync = () => {};
  // The promise's resolver is handed out, so that the test decides when the held sync may go on.
  const syncAnswered = new Promise<void>((resolve) => (answerSync = resolve));
  // Set only after the app is open, so the first sync is not held back.
  await page.route('**/leader/setup-3', (route) => syncAnswered.then(() => route.continue()));
  // Two hours are 7,200,000 ms. Setting the system time moves the date without firing the timers
  // in between.
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      // visibilityState is read-only, so an own property covers it. It must be configurable, or
      // the second pass could not define it again.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
  // Proves that the old Home is gone before the result comes; without this wait the old card could
  // still take it.
  await expect(page.getByTestId('fee-card')).toHaveCount(0);

  await page.getByTestId('payment-cash').click();
  await expect(page.getByTestId('payment-page')).toHaveCount(0);
  // Released only after the payment page has closed, so the result has to outlast the time without
  // a fee card.
  answerSync();
  await expect(page.getByText(RECEIVED)).toBeVisible();
  expect(await service.requests(COMPLETE)).toMatchObject([{ body: { is_cod: 'YES' } }]);
});
