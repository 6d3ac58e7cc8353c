/*
 * Marks a delivery, and then a return from pickup to refund, with the code that the customer tells
 * the leader. Both tests press through the Hindi screens and share the steps for entering the
 * code. What the screen claims is then compared with the service's own books, which hold the state
 * of orders and returns.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { FIRST_CODE, orderIds } from '../service/trade/firstDay/orders';
import { returnIds } from '../service/trade/firstDay/returns';
import { expect, test } from './phone';

// Tall enough for the lists to draw all their rows.
test.use({ viewport: { width: 360, height: 2600 } });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Expects the first step of the dialog to be open, and leaves once the code is sent; the caller
 * checks the result.
 */
async function enterCode(page: Page) {
  await button(page, 'आगे').click();
  // The button drops a press that follows another at once.
  await button(page, 'ओके, ठीक है').click({ delay: 350 });
  await page.getByRole('textbox').first().fill(FIRST_CODE);
  await button(page, 'वेरीफाई OTP').click();
}

test('from Home’s card to a delivery marked with the customer’s code', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved });
  await button(page, /आपका रिफंड, पिकअप और ऑर्डर डिलीवरी काम.*डिलीवरी: 3/).click();
  // The same button stands in each entry, so the entry is found first, by the one button that
  // names the order.
  await page
    .getByTestId('delivery-entry')
    .filter({ has: button(page, `ऑर्डर ${orderIds.needsCode} खोलें`) })
    .getByRole('button', { name: 'डिलीवरी मार्क करें' })
    .click();
  await enterCode(page);

  await expect(page.getByText('डिलीवर हो गया').last()).toBeVisible();
  const orders = await service.book('orders');
  expect(orders.find(({ id }) => id === orderIds.needsCode)?.state).toBe('delivered');
});

test('a return is picked up, its money found in the passbook, and refunded', async ({
  page,
  open,
  service,
}) => {
  // Reads the book anew at each call, so the same function gives the amount before and the state
  // after.
  const held = async () =>
    (await service.book('returns')).find(({ id }) => id === returnIds.toPickUpWithCode);
  const amount = `₹${(await held())?.amount}`;
  // The amount ties the pickup to its refund. This needs an amount that no other entry in the same
  // list shows.
  const entry = (kind: string) => page.getByTestId(`${kind}-entry`).filter({ hasText: amount });

  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/DeliveryReturn' });
  await entry('pickup').getByRole('button', { name: 'कस्टमर से पिकअप' }).click();
  await enterCode(page);
  await expect(entry('pickup')).toContainText('पिकअप हो गया');

  await button(page, 'आपके रिफंड रिलेटेड काम : 0/3').click();
  await entry('refund').getByRole('button', { name: 'सैवलो में रिफंड देखें' }).click();
  // Exactly one successful entry must be shown, the money for this return.
  await expect(page.getByText('सक्सेसफुल')).toHaveCount(1);
  await page.keyboard.press('Escape');

  await entry('refund').getByRole('button', { name: 'कस्टमर को रिफंड करें' }).click();
  await button(page, 'हाँ, दे दिए').click();
  await enterCode(page);
  await expect(entry('refund')).toContainText('रिफंड कर दिया');
  expect((await held())?.state).toBe('refunded');
});
