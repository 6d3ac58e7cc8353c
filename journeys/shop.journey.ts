/*
 * Places an order, finds its update in the Shop feed, opens it and comes back, then compares the
 * monthly report with the list of months. Much of it is about the feed's scroll position: it must
 * survive a visit to the order, but start from the top when the tab is entered anew.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { placeOrder } from './ordering';
import { expect, test } from './phone';

test('from a new order to its update and back, then to the report of an earlier month', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved });
  const order = await placeOrder(page, service);
  await page.getByTestId('Shop').click();
  const feed = page.getByTestId('Scroll_Updates');
  const update = feed.getByTestId('update').filter({ hasText: '₹304' });
  // A function, so that each call reads the position afresh and it can be polled.
  const place = () => feed.evaluate((list) => list.scrollTop);

  await update.getByTestId('update-items').click();
  await expect(page.getByRole('dialog').getByText(/देसी घी/)).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const words = update.getByText('Asha Mehta का ऑर्डर आया');
  // A click that is kept off at first would scroll the list.
  await words.click({ trial: true });
  // Set after the trial click has done its scrolling, so the real click need not move the list and
  // 30 is what the way back must restore.
  await feed.evaluate((list) => (list.scrollTop = 30));
  await words.click();
  await expect(page.getByText(String(order.id)).filter({ visible: true }).first()).toBeVisible();
  await page.goBack();
  await expect(update).toBeVisible();
  expect(await place()).toBe(30);

  await page.getByTestId('Home').click();
  await page.getByTestId('Shop').click();
  // Polled, because the jump to the top may come a moment after the tab is shown.
  await expect.poll(place).toBe(0);

  await page.getByTestId('Home').click();
  await page.getByText(/महीने का शॉप परफॉरमेंस/).click();
  const sales = page.getByTestId('report-sales');
  const thisMonth = await sales.innerText();
  await page.getByTestId('month_selected').click();
  await expect(page.getByRole('radio').first()).toContainText(thisMonth);
  const earlier = page.getByRole('radio').nth(1);
  // The amount must be read before the choice is made, as the list may close with it.
  const earlierSales = await earlier.getByText('₹').innerText();
  await earlier.click();
  await expect(sales).toHaveText(earlierSales);

  await page.getByTestId('ibutton1').click();
  await expect(page.getByTestId('info-popover')).toBeVisible();
  await sales.click();
  await expect(page.getByTestId('info-popover')).toHaveCount(0);
  expect(await service.outbox('crash')).toEqual([]);
});
