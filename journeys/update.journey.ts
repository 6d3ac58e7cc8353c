import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, HOTSPOT_PAGE, test } from './phone';

test('a newer build is downloaded behind the modal and started once, the session kept', async ({
  page,
  service,
  open,
}) => {
  await open({ as: leaderPhones.approved });
  const bootTokens = async () =>
    (await service.requests('/leader/setup-3')).map(({ headers }) => headers.authorization);
  await expect.poll(bootTokens).toEqual([expect.any(String)]);
  const [token] = await bootTokens();

  // The page itself stays the old one, as it would behind a stubborn cache.
  const files = [
    { address: '/app/first.js', bytes: 400 },
    { address: '/app/second.js', bytes: 600 },
  ];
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
  // The home feed's own files may still be on their way.
  await page.waitForLoadState('networkidle');
  const loaded = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => name),
  );
  await page.route('**/version.json', (route) =>
    route.fulfill({ json: { build: 'newer', files: [] } }),
  );

  // Many hosts answer for a missing file with a page.
  for (const answer of [{ status: 404 }, HOTSPOT_PAGE]) {
    await page.route('**/*.js', (route) =>
      loaded.includes(route.request().url()) ? route.fallback() : route.fulfill(answer),
    );
    const restarted = page.waitForEvent('load');
    await wall.tap();
    await restarted;
    await expect(page.locator('#splash')).toHaveCount(0);
  }
});
