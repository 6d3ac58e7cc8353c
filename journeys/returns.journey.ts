/*
 * Covers what comes after a delivery: returning one product or a whole order, cancelling a return,
 * and rating orders, deliveries, the service and the app. The tests enter by a link to an order,
 * to the order list, or at Home, and then work through the forms as the leader would. The screen
 * is checked throughout; where a record matters, the service's return book, request log, outbox or
 * ledger is read as well.
 */
import type { Page } from '@playwright/test';

import { dayFromToday } from '../service/neighbourhood/days';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { deliveryRatings } from '../service/ratings/deliveryRatings';
import { orderIds } from '../service/trade/firstDay/orders';
import { expect, test } from './phone';

const MY_ORDERS = 'https://link.pelorin.example/myOrders0001';
const sunita = { as: leaderPhones.approved, record: { language: 'en' } };

/**
 * Button names must match in full and in case, which keeps 'रिटर्न' from finding a longer name
 * that contains it. Radio names match on a part, so 'Tomorrow' would also find a label with more
 * words.
 */
const controlsOf = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  radio: (name: string) => page.getByRole('radio', { name }),
});

test('a leader returns a product with a photo and a pickup day, then cancels the return', async ({
  page,
  open,
  service,
}) => {
  const { button, radio } = controlsOf(page);
  const orderId = orderIds.returnable;
  await open({ ...sunita, link: `pelorin-leader://pz/OrderDetails/${orderId}` });
  // Counting does not wait. Without this line the count below could be 0 on a page that is still
  // loading, and the comparison at the end would mean nothing.
  await button('रिटर्न').first().waitFor();
  const returnable = await button('रिटर्न').count();

  await button('रिटर्न').first().click();
  await radio('It is damaged').click();
  await button('फोटो डालें').click();
  const choosing = page.waitForEvent('filechooser');
  await button('गैलरी से').click();
  // A screenshot of the page gives real PNG bytes, so no picture file is needed.
  const photo = { name: 'torn.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await choosing).setFiles(photo);
  await expect(page.locator('img[src*="upload"]')).toBeVisible();
  await button('सबमिट करें').click();
  await radio('Tomorrow').click();
  // The earlier step has a button of the same name that may still be in the page; the last one
  // belongs to the step on top.
  await button('सबमिट करें').last().click();
  await button('See orders').click();

  await page.getByRole('tab', { name: 'रिटर्न' }).click();
  // The digit after the prefix keeps out test ids that begin with return_ but go on with a word.
  const row = page.getByTestId(/^return_\d/).filter({ hasText: String(orderId) });
  await expect(row).toContainText('Return requested | Pickup: Tomorrow');
  // The pickup day is worked out from today, so it agrees with the word 'Tomorrow' on the row
  // whenever the test runs. Exactly one photo must be on record.
  expect(await service.book('returns')).toContainEqual(
    expect.objectContaining({ orderId, pickupDay: dayFromToday(1), photos: [expect.any(String)] }),
  );

  await row.getByRole('button', { name: 'Cancel return' }).click();
  await button('Yes, cancel it').click();
  await expect(row).toContainText('Return cancelled');
  await button('Back').last().click();
  // Once cancelled, the product can be returned again, so there must be as many buttons as at the
  // start.
  await expect(button('रिटर्न')).toHaveCount(returnable);
});

test('a return that was searched for is cancelled, and then the whole list stands', async ({
  page,
  open,
  service,
}) => {
  const { button } = controlsOf(page);
  const search = page.getByPlaceholder('Search orders');
  const rows = page.getByTestId(/^return_\d/);
  const loads = async () => (await service.requests('/leader/rvp/get-returns-v2')).length;
  await open({ ...sunita, link: MY_ORDERS });
  await page.getByRole('tab', { name: 'रिटर्न' }).click();
  await search.fill(String(orderIds.awaitingPickup));
  // Waits for the search to settle. Both the press below and the count of loads depend on it: two
  // rows match, but just one may offer 'Cancel return', or the press would fail as ambiguous.
  await expect(rows).toHaveCount(2);
  // Taken after the search, so that its own loads are left out of the difference.
  const before = await loads();

  await button('Cancel return').click();
  await button('Yes, cancel it').click();
  await expect(search).toHaveValue('');
  // The search gave two rows, so a third one proves that the full list is back.
  await expect(rows.nth(2)).toBeVisible();
  const found = rows.filter({ hasText: String(orderIds.awaitingPickup) });
  await expect(found.getByText('Return cancelled')).toBeVisible();
  // Cancelling and clearing the search together may load the list just once.
  expect((await loads()) - before).toBe(1);

  await search.fill(String(orderIds.awaitingPickup));
  await expect(rows).toHaveCount(2);
});

test('a leader declares that a whole order came back', async ({ page, open }) => {
  const { button } = controlsOf(page);
  await open({ ...sunita, link: `pelorin-leader://pz/OrderDetails/${orderIds.toDeliver}` });
  await button('Return all').click();
  await page.getByRole('checkbox', { name: 'gave back the whole order' }).click();
  await button('Return the whole order').click();
  await button('See the order').click();

  await expect(page.getByText('The whole order is going back').first()).toBeVisible();
  // An order that is already going back must not offer the same step again.
  await expect(button('Return all')).toHaveCount(0);
});

test('a leader rates an order', async ({ page, open }) => {
  const { button, radio } = controlsOf(page);
  const card = page.getByTestId('order_no_0');
  const search = page.getByPlaceholder('Search orders');
  await open({ ...sunita, link: MY_ORDERS });
  await search.fill(String(orderIds.returnable));
  // The first card belongs to another order until the search takes effect, and the rating would
  // then go to that one.
  await expect(card).toContainText(String(orderIds.returnable));

  await card.getByRole('button', { name: /rate/i }).click();
  await radio('Stars: 5').click();
  await page.getByRole('checkbox', { name: 'On time' }).click();
  await button('Submit').click();
  await expect(button('Submit')).toHaveCount(0);

  await expect(search).toHaveValue('');
  // Rating has emptied the search, so the order must be looked up again to see its new words.
  await search.fill(String(orderIds.returnable));
  await expect(card).toContainText('बहुत अच्छा');
});

test('a leader rates the service, a delivery on Home, and the app', async ({
  page,
  open,
  service,
  running,
}) => {
  const { button, radio } = controlsOf(page);
  // The later 'as' replaces the approved leader, while the English record is kept.
  await open({ ...sunita, as: leaderPhones.askedToRate });
  await expect(page.getByText('You can rate our services')).toBeVisible();
  await radio('Stars: 4').click();
  await button('Submit').click();

  // Both forms have stars and a Submit button. The new question must be seen first, or the next
  // star could land in the form that is just closing.
  await expect(page.getByText('How was the delivery?')).toBeVisible();
  await radio('Stars: 3').click();
  await page.getByRole('checkbox', { name: 'Late delivery' }).click();
  await page.getByLabel('Anything else?').fill('Came at night');
  await button('Submit').click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  await button('Close').click();

  // The ledger holds codes, not labels: 'Late delivery' is kept as LATE. The match also demands
  // that there is a single rating.
  await expect
    .poll(() => running.ledger.open(deliveryRatings))
    .toMatchObject([{ stars: 3, reasons: ['LATE'], feedback: 'Came at night', isDeclined: true }]);

  // The app review is looked for after a fresh start, and Home must still come up.
  await page.reload();
  await expect
    .poll(() => service.outbox('telemetry'))
    .toContainEqual(expect.objectContaining({ service: 'appReview' }));
  await expect(page.getByTestId('home-feed')).toBeVisible();
});
