/*
 * Looks for products by words, through the filter pages and through the categories, and asks for
 * one that cannot be found. The first test shares a card from the results and changes a size in a
 * category; the second sends a request and steps back to its form. Rows far down are drawn late,
 * so Home is scrolled until the wanted button exists. Wheel turns go to whatever lies under the
 * pointer, which is why a hover comes before them.
 */
import { categories } from '../service/catalogue/shelves';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { swipe } from './finger';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const ENGLISH = { as: leaderPhones.approved, record: { language: 'en' } };
/**
 * The button on Home and the field on the search screen have the same name, so one object finds
 * both by role.
 */
const SEARCH_BOX = { name: 'Search Products and Brands' };

test('a product is searched and shared, and another found in the categories and sized', async ({
  page,
  open,
  service,
}) => {
  await open(ENGLISH);
  const box = page.getByRole('button', SEARCH_BOX).first();
  await scrollUntil(page, () => box.isVisible());
  await box.click();
  await page.getByRole('textbox', SEARCH_BOX).fill('atta');
  await page.getByRole('tab', { name: /^Above/ }).click();

  const card = page.getByTestId('filter-page-2').getByRole('link').first();
  // Waits until the page has slid in; 0.98 forgives a sliver cut off at the edge.
  await expect(card).toBeInViewport({ ratio: 0.98 });
  // Read from the card, so the check on the shared message holds for whichever product comes
  // first.
  const name = await card.getByText(/आटा, /).innerText();
  await card.getByRole('button', { name: 'शेयर करें' }).click();
  await expect.poll(() => service.outbox('share')).toHaveLength(1);
  expect((await service.outbox('share'))[0]?.message).toContain(name);

  // The finger goes from x = 330 to x = 30, which brings in the page to the right.
  await swipe(page, [330, 300], [-300, 0]);
  await expect(page.getByRole('tab', { name: 'In stock', selected: true })).toBeVisible();
  const inStock = page.getByTestId('filter-page-3').getByTestId('product_details_infinite_list0');
  await inStock.hover();
  await page.mouse.wheel(0, 400);
  await expect(inStock).not.toBeInViewport();

  await page.goBack();
  const [groceries] = categories;
  // The name comes from the service's own catalogue: the second shelf of the first category.
  const pulses = page.getByRole('button', { name: groceries?.shelves[1]?.en, exact: true }).first();
  await scrollUntil(page, () => pulses.isVisible());
  await pulses.click();
  await page.getByRole('tab', { name: 'Flour and Rice' }).click();
  await page.getByRole('tab', { name: 'Rice and Poha' }).click();

  const rices = page.getByTestId(/^products-.*\/rice-and-poha$/);
  const rice = rices.getByRole('link').first();
  await expect(rice).toBeInViewport({ ratio: 0.98 });
  await rice.getByRole('button', { name: '1 kg' }).click();
  const sheet = page.getByTestId('select_quanity_main_view');
  // An exact match, since '5 kg' is also part of '25 kg'.
  await sheet.getByText('5 kg', { exact: true }).click();
  await expect(sheet).toHaveCount(0);
  await expect(rice).toContainText('बासमती चावल, 5 किलो');

  const chips = page.getByTestId('chips-bar');
  await rices.hover();
  // Down by 500 and back by 200 leaves the list about 300 from its top. The chips must therefore
  // return on the turn upwards, not just on reaching the start.
  await page.mouse.wheel(0, 500);
  await expect(chips).not.toBeInViewport({ ratio: 0.1 });
  await page.mouse.wheel(0, -200);
  await expect(chips).toBeInViewport({ ratio: 0.98 });
});

test('a missing product is asked for, and back from the list leads to the form', async ({
  page,
  open,
}) => {
  await open({ ...ENGLISH, link: 'pelorin-leader://open?app_screen=Search' });
  await page.getByRole('textbox', SEARCH_BOX).fill('kite string');
  await expect(page.getByText('No matching results found for kite string')).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).click();
  await page.getByRole('button', { name: 'What were you looking for? Tell us' }).click();

  const field = page.getByTestId('add_product_request');
  await field.fill('Kite string, 500 m');
  await page.getByRole('button', { name: 'Submit' }).click();
  const list = page.getByTestId('product-request-container');
  await expect(list.getByText('Kite string, 500 m')).toBeVisible();

  // Back from the list must lead to the form and not past it, with the text already sent cleared
  // away.
  await page.goBack();
  await expect(list).toHaveCount(0);
  await expect(field).toBeVisible();
  await expect(field).toHaveValue('');
});
