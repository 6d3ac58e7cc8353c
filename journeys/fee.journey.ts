import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import type { RemoteControl } from '../service/remote';
import { expect, test } from './phone';

const COMPLETE = '/leader/complete-custom-order';
const RECEIVED = 'हमें आपकी पेमेंट मिल गयी है';
const TRY_AGAIN = 'कुछ देर बाद प्रयास करे';

const payButton = (page: Page) => page.getByRole('button', { name: 'पेमेंट पूरा करे' });

async function pay(page: Page, outcome: string) {
  await payButton(page).click();
  await page.getByTestId(`payment-${outcome}`).click();
}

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
  await page.route(`**${COMPLETE}`, (route) => route.abort(), { times: 1 });
  await pay(page, 'paid');
  await closeAlert(page, TRY_AGAIN);

  await payButton(page).click();
  await expect(page.getByText(RECEIVED)).toBeVisible();
  expect(await ordersMade(service)).toBe(1);
  expect(await service.outbox('payment')).toHaveLength(1);
  expect(await service.requests(COMPLETE)).toMatchObject([{ status: 200 }]);
});

test('a payment that ends unpaid leaves the way to pay', async ({ page, open, service }) => {
  await open({ as: leaderPhones.feeRefunded });
  await pay(page, 'back');

  await payButton(page).click();
  await expect(page.getByTestId('payment-page')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('payment-page')).toHaveCount(0);

  for (const outcome of ['failed', 'tooSlow']) {
    await pay(page, outcome);
    await closeAlert(page, /5-7/);
  }
  expect(await service.requests(COMPLETE)).toEqual([]);

  await pay(page, 'pending');
  await closeAlert(page, TRY_AGAIN);
  await pay(page, 'cash');
  await expect(page.getByText(RECEIVED)).toBeVisible();
  expect(await service.requests(COMPLETE)).toMatchObject([
    { body: { is_cod: 'NO' }, status: 400 },
    { body: { is_cod: 'YES' }, status: 200 },
  ]);
});
