/*
 * Places an order as an approved leader and checks that the first target ring on the growth ladder
 * counts it, in figures and in the drawn arc. It then opens the details of two levels. The count
 * is read before the order and compared after it, so the test doesn't depend on how many orders
 * the leader starts with.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { placeOrder } from './ordering';
import { expect, test } from './phone';

test('an order moves a ring, and the levels open', async ({ page, open, service }) => {
  const banner = page.getByRole('button', { name: /Your level/ }).last();
  const ladder = page.getByTestId('growth-ladder');
  const details = page.getByTestId('level-details');
  const orders = ladder.getByTestId('target-ring').first();
  const unfilled = async () =>
    Number(await orders.locator('circle').last().getAttribute('stroke-dashoffset'));

  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await banner.click();
  // parseInt stops at the slash, so "19/80" gives 19.
  const placed = parseInt(await orders.innerText());
  await page.goBack();
  await placeOrder(page, service);

  await banner.click();
  await expect(orders).toBeInViewport({ ratio: 0.98 });
  await expect(orders).toContainText(`${placed + 1}/80`);
  const length = Number(await orders.locator('circle').last().getAttribute('stroke-dasharray'));
  // The offset is the undrawn part of the arc: with 20 of 80 it is three quarters of the length.
  await expect.poll(unfilled).toBeCloseTo(length * (1 - (placed + 1) / 80));

  await ladder.getByRole('button', { name: 'Bronze: View details' }).click();
  await expect(details.getByText("Last Month's Achievement")).toBeVisible();
  await page.goBack();
  await expect(details).toHaveCount(0);

  await ladder.getByRole('button', { name: /Unlock Gold/ }).click();
  await expect(
    details.getByText('Meet both targets within one month.', { exact: true }),
  ).toBeVisible();
  await expect(details.getByRole('button', { name: /₹1200/ })).toBeDisabled();
  // Gradients are looked up by id in the whole document, so a repeated id could paint one drawing
  // with another's colours.
  const ids = await page.locator('linearGradient').evaluateAll((all) => all.map(({ id }) => id));
  expect(new Set(ids).size).toBe(ids.length);
});
