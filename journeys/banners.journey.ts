/*
 * Walks a leader down Home in a browser: through a carousel slide, a shelf opened from the grid,
 * and a greeting that is shared and then saved twice. It is one long test in which each part
 * starts from the page the last one left, so the steps that go back matter as much as the checks.
 * Shares, events and crashes are read from the service's outbox.
 */
import { readFile } from 'node:fs/promises';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

test('a morning on Home: the carousel, a shelf from the grid, a greeting shared and saved', async ({
  page,
  open,
  service,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // first() is needed because isVisible fails on a locator that matches more than one element, and
  // the same words may stand on Home twice.
  const reach = (name: string) => scrollUntil(page, () => page.getByText(name).first().isVisible());
  await open({ as: leaderPhones.approved, record: { language: 'en' } });

  await page
    .getByTestId('carousel-slider')
    .first()
    .evaluate((slider) => slider.scrollIntoView());
  // The third slide comes by itself, and leads to a page under a picture with its own arrow.
  await expect(button('Strong tea and snacks')).toBeInViewport({ ratio: 0.9, timeout: 30_000 });
  await button('Strong tea and snacks').click();
  await expect(page.getByRole('heading', { name: 'Tea and Drinks' })).toBeVisible();
  await page.getByTestId('header-banner').getByRole('button').click();

  await reach('Save on everyday goods');
  await page.getByTestId('grid-row').getByRole('button', { name: 'Pulses' }).click();
  await expect(page.getByTestId('sku-list')).toContainText('अरहर दाल');
  await page.keyboard.press('Escape');

  await reach('Today’s greetings');
  await page.getByText('Today’s greetings').locator('..').getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Good thoughts' })).toBeVisible();
  const greeting = page.getByTestId('tile-3113');
  await greeting.getByRole('button').first().click();
  await page.getByTestId('quote-sheet').getByRole('button', { name: 'शेयर करें' }).click();
  // Polled, as the share can reach the outbox some time after the click. The list must match in
  // length, so a second share would fail here.
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([
      {
        message: expect.stringMatching(/^Good morning! .+ https:\S+\?utm_source=DPG$/),
        urls: [expect.stringMatching(/^data:image\/jpeg/)],
      },
    ]);
  await page.getByTestId('quote-sheet').getByRole('button', { name: 'Close' }).click();

  // Listens before the click, or a quick download could be missed.
  const download = page.waitForEvent('download');
  await greeting.getByRole('button', { name: 'Save' }).click();
  const saved = await readFile(await (await download).path());
  // A JPEG starts with the bytes ff d8, so this looks at the content and not at the file's name.
  expect(saved.subarray(0, 2).toString('hex')).toBe('ffd8');
  await expect(page.getByRole('status').filter({ hasText: 'Photo saved' })).toBeVisible();
  await greeting.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('status').filter({ hasText: 'Photo already saved' })).toBeVisible();
  const events = await service.outbox('event');
  // Save was pressed twice, but the second press found the photo already there and must not count
  // as another save.
  expect(events.filter(({ name }) => name === 'DPG Save')).toHaveLength(1);
  expect(await service.outbox('crash')).toEqual([]);
});
