/*
 * Puts a newer build on the server while the app is running, and checks that the leader gets over
 * to it without losing her session, her way or her order. Routes stand in for the server: they
 * announce the build, hold back or count its files, and answer for scripts that have gone. `phone`
 * provides the page and the service, and `release` is shared by the last two tests.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { openCart, orderButton, placedOrder } from './ordering';
import { expect, HOTSPOT_PAGE, test } from './phone';

/** A newer build takes the place of this one, of which only the files loaded so far are left. */
async function release(page: Page, answerForMissing: object = { status: 404 }) {
  // The home feed's own files may still be on their way.
  await page.waitForLoadState('networkidle');
  // Taken after the network has gone quiet; a script still on its way would be missing here and be
  // treated as deleted.
  const loaded = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => name),
  );
  await page.route('**/version.json', (route) =>
    route.fulfill({ json: { build: 'newer', files: [] } }),
  );
  // Routes added later are asked first, so when `release` is called again, its new answer for
  // missing files applies.
  await page.route('**/*.js', (route) =>
    loaded.includes(route.request().url()) ? route.fallback() : route.fulfill(answerForMissing),
  );
}

test('a newer build is downloaded behind the modal and started once, the session kept', async ({
  page,
  service,
  open,
}) => {
  await open({ as: leaderPhones.approved });
  // A start of the app asks for the setup once, so the list counts the starts, and equal tokens
  // show that the session was kept.
  const bootTokens = async () =>
    (await service.requests('/leader/setup-3')).map(({ headers }) => headers.authorization);
  await expect.poll(bootTokens).toEqual([expect.any(String)]);
  const [token] = await bootTokens();

  // The page itself stays the old one, as it would behind a stubborn cache.
  const files = [
    { address: '/app/first.js', bytes: 400 },
    { address: '/app/second.js', bytes: 600 },
  ];
  // Holds the second file back until the test calls this. Progress then rests at 400 of 1000
  // bytes, the 40% expected below.
  let letSecondThrough = () => {};
  const secondMayCome = new Promise<void>((resolve) => (letSecondThrough = resolve));
  await page.route('**/version.json', (route) =>
    route.fulfill({ json: { build: 'newer', files } }),
  );
  let downloads = 0;
  await page.route('**/first.js', (route) => {
    downloads += 1;
    return route.fulfill({ body: ' '.repeat(400) });
  });
  await page.route('**/second.js', async (route) => {
    await secondMayCome;
    await route.fulfill({ body: ' '.repeat(600) });
  });

  await page.reload();
  const title = page.getByText('आपकी पेलोरिन ऍप अपडेट हो रही है');
  await expect(title).toBeVisible();
  await expect(page.getByText('40%', { exact: true })).toBeVisible();

  await expect.poll(bootTokens).toHaveLength(2);
  const restarted = page.waitForEvent('load');
  letSecondThrough();
  await restarted;
  await expect(page.locator('#splash')).toHaveCount(0);

  await expect.poll(bootTokens).toEqual([token, token, token]);
  // The page is still the old build and `version.json` still names a newer one, yet the modal must
  // not return and the first file must not be fetched again.
  await expect(title).toBeHidden();
  expect(downloads).toBe(1);
});

test('a screen that a newer build has deleted restarts the app, as often as it is asked for', async ({
  page,
  open,
}) => {
  await open({ as: leaderPhones.approved });
  const wall = page.getByTestId('StreamStack');
  await expect(wall).toBeVisible();
  // Many hosts answer for a missing file with a page.
  for (const answer of [{ status: 404 }, HOTSPOT_PAGE]) {
    // The second round meets the loss again after a restart, so the first restart must not use up
    // the remedy.
    await release(page, answer);
    const restarted = page.waitForEvent('load');
    await wall.tap();
    await restarted;
    await expect(page.locator('#splash')).toHaveCount(0);
  }
});

test('an order is said to be placed, though a newer build came while the cart was open', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  // From here on, scripts not loaded so far answer with 404, so the order and its message must
  // manage without them.
  await release(page);
  await orderButton(page).tap();
  await placedOrder(page, service);
});
