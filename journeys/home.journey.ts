/*
 * Covers Home from its first load on: pop-up offers, the paging feed, late pictures, a failed
 * sync, a forced update and a turned window. The tests act on the page, then compare what it shows
 * with the requests and the outbox of the service. Where something must not happen, a test first
 * waits for the request or change that could have caused it, or for a fixed time. feedStands is
 * their common sign that Home has finished loading.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const BOOT = '/leader/setup-3';
const sunita = { as: leaderPhones.approved };

/**
 * Both conditions are needed: the feed has to be there and the skeleton has to be gone.
 */
async function feedStands(page: Page) {
  await expect(page.getByTestId('home-feed')).toBeVisible();
  await expect(page.getByTestId('home-skeleton')).toHaveCount(0);
}

test('an ordinary morning: the offers pop up, the feed pages to its end, the shop is shared', async ({
  page,
  open,
  service,
}) => {
  await open({ ...sunita, popUps: true });
  const popUp = page.getByTestId('banner-pop-up');
  await popUp.getByRole('tab').last().click();
  await expect(popUp.getByRole('button', { name: '2 में से ऑफ़र 2' })).toBeInViewport({ ratio: 0.9 });
  await popUp.getByRole('button', { name: 'बंद करें' }).click();
  await expect(popUp).toHaveCount(0);
  await feedStands(page);

  const [boot] = await service.requests(BOOT);
  // Asks for the complete list with the authorization that the app itself sent, to learn where the
  // feed ends.
  const whole = await page.request.get(`${service.origin}/api/cms/item?id=1&complete=true`, {
    headers: { Authorization: String(boot?.headers.authorization) },
  });
  const end = (await whole.json()).list_items.length;
  const askedOffsets = async () =>
    (await service.requests('/cms/home-page-2')).map(({ query }) => Number(query.offset));

  // Wheel events go to whatever lies under the pointer, so it is placed over the feed first.
  await page.mouse.move(4, 400);
  // The whole block is repeated, so each try scrolls another 900 pixels until the app has asked
  // for the offset at the end.
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    expect(await askedOffsets()).toContain(end);
  }).toPass({ intervals: [100] });
  const offsets = await askedOffsets();
  // The first page asked for starts at 10 and each later one 15 further on, cut off at the end.
  // With 52 items that gives 10, 25, 40, 52. A skipped or repeated page in the middle would break
  // the row.
  expect(offsets).toEqual(offsets.map((_, index) => Math.min(10 + 15 * index, end)));

  await expect(page.getByText('Sunita जी का', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'शॉप शेयर करें' }).first().click();
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([{ message: expect.stringContaining('मेरी पेलोरिन दुकान') }]);

  await page.getByTestId('Home').click();
  await expect(page.getByTestId('tap_home_search')).toBeVisible();

  const events = (await service.outbox('event')).map(({ name }) => name);
  // Other events may come between these, in any order; the next line rules out one name
  // altogether.
  expect(events).toEqual(expect.arrayContaining(['Homepage Loaded', 'Shop Share']));
  expect(events).not.toContain('Share Leader Shop');
  expect(await service.outbox('crash')).toEqual([]);
});

test('each offer pops up only as often as it may in a day', async ({ page, open, service }) => {
  const popUp = page.getByTestId('banner-pop-up');
  await open({ ...sunita, popUps: true });
  await expect(popUp.getByRole('tab')).toHaveCount(2);
  // Opening the last tab shows the second offer too. After the reload only one of the two may
  // still pop up.
  await popUp.getByRole('tab').last().click();
  await page.keyboard.press('Escape');
  await expect(popUp).toHaveCount(0);
  // Escape closes the pop-up alone and must not also ask about leaving the app.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await page.reload();
  await expect(popUp.getByRole('tab')).toHaveCount(1);
  await popUp.getByRole('button', { name: '1 में से ऑफ़र 1' }).click();
  await expect(page.getByTestId('home-feed')).toBeHidden();

  await page.reload();
  // One request for each of the three loads. Without waiting for the third, a missing pop-up could
  // just mean that the offers were not asked for yet.
  await expect.poll(() => service.requests('/leader/banners')).toHaveLength(3);
  await feedStands(page);
  await expect(popUp).toHaveCount(0);
});

test('pictures that arrive while the feed scrolls are shown', async ({ page, open }) => {
  const pictures = page.getByTestId('home-feed').locator('img[loading=lazy]');
  // Counts only pictures that have really loaded: a broken one is complete too, but its natural
  // width is 0. The flag chooses between those shown and those still hidden.
  const count = (isShown: boolean) =>
    pictures.evaluateAll(
      (all, visibility) =>
        (all as HTMLImageElement[]).filter(
          (one) =>
            one.complete && one.naturalWidth > 0 && getComputedStyle(one).visibility === visibility,
        ).length,
      isShown ? 'visible' : 'hidden',
    );
  await open(sunita);
  await feedStands(page);
  // More than 20 shown pictures make sure that enough arrived during the scroll for the next check
  // to mean something.
  await scrollUntil(page, async () => (await count(true)) > 20);
  await expect.poll(() => count(false)).toBe(0);
});

test('under another screen an endless feed does not page on, and is found where it was left', async ({
  page,
  open,
  service,
}) => {
  const feed = page.getByTestId('home-feed');
  const picture = {
    image_link: `${service.origin}/media/picture.webp`,
    image_dimension_width: 1,
    image_dimension_height: 2,
  };
  const banner = { type: 'BANNER', data: picture };
  const body = { list_items: Array(15).fill(banner) };
  // Every page comes back full with the same 15 banners, so the feed finds no end by itself and
  // would page on if it were let.
  await service.answer({ path: '/cms/home-page-2', body, times: 1000 });
  await open(sunita);
  await feedStands(page);
  await page.mouse.move(4, 400);
  await page.mouse.wheel(0, 300);
  await expect(feed).toHaveJSProperty('scrollTop', 300);

  await page.getByRole('button', { name: 'प्रोडक्टस और ब्रांड्स खोजें' }).click();
  await expect(feed).toBeHidden();
  await page.keyboard.press('Escape');
  await page.getByTestId('Customers').click();
  await expect(feed).toBeHidden();
  // A request that must not come cannot be waited for, so the test gives the hidden feed three
  // seconds to make one.
  await page.waitForTimeout(3000);
  await page.getByTestId('Home').click();

  // The same 300 pixels as before the two other screens covered the feed.
  await expect(feed).toHaveJSProperty('scrollTop', 300);
  expect((await service.requests('/cms/home-page-2')).length).toBeLessThanOrEqual(2);
  expect(await service.outbox('crash')).toEqual([]);
});

test('a failed sync offers another try, and the skeleton stays for as long as that takes', async ({
  page,
  open,
}) => {
  await open({ ...sunita, record: { language: 'en' } });
  await feedStands(page);
  // The reload must find a saved leader, so the test waits until the state has been written.
  await expect.poll(() => page.evaluate("localStorage.getItem('root')")).toContain('Sunita');

  let isDown = true;
  let letThrough = () => {};
  const mayPass = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(`**${BOOT}`, async (route) => {
    // isDown is read at each request: the sync gets a 503 until the flag changes, and after that
    // it is held until letThrough is called.
    if (isDown) return route.fulfill({ status: 503, json: {} });
    await mayPass;
    await route.continue();
  });
  // Installed before the reload, so that the new page's timers run on the controlled clock.
  await page.clock.install();
  await page.reload();

  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  isDown = false;
  await tryAgain.click();
  // Two seconds of timers pass while the sync is still held, and the skeleton must outlast them.
  await page.clock.runFor(2000);
  await expect(page.getByTestId('home-skeleton')).toBeVisible();
  await expect(page.getByTestId('home_visivle')).toHaveCount(0);

  letThrough();
  await feedStands(page);
});

test('an outdated app is blocked until "Update" has loaded the newest build', async ({
  page,
  open,
  service,
}) => {
  // With 18 the app counts as outdated; the 17 set further down is accepted.
  await service.setBoot({ version: { versionId: 18 } });
  await open({ ...sunita, popUps: true });
  const update = page.getByRole('button', { name: 'Update', exact: true });
  await expect(update).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(4, 4);
  // Neither Escape nor the tap in the corner may close the block or bring up another alert.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // The offers have been answered by now, so a missing pop-up is due to the block and not to a
  // slow reply.
  await expect.poll(() => service.requests('/leader/banners')).toMatchObject([{ status: 200 }]);
  await feedStands(page);
  await expect(page.getByTestId('banner-pop-up')).toHaveCount(0);
  // An offer held back by the block must not count as shown today.
  expect(await page.evaluate(() => localStorage.getItem('bannersShowInADay'))).toBeNull();

  // This page is served again, so the service has to accept it as the newest.
  await service.setBoot({ version: { versionId: 17 } });
  await page.route('**/version.json', (route) =>
    route.fulfill({ json: { build: 'newer', files: [] } }),
  );
  // The wait begins before the click, or a quick load could be over before anyone listens for it.
  const restarted = page.waitForEvent('load');
  await update.click();
  await restarted;
  await feedStands(page);
  await expect(update).toHaveCount(0);
});

test('opened sideways and turned upright, Home and its help button fit the window', async ({
  page,
  open,
}) => {
  await page.setViewportSize({ width: 740, height: 360 });
  await open({ ...sunita, record: { language: 'en' } });
  const help = page.getByRole('button', { name: 'Help', exact: true }).last();
  await expect(help).toBeInViewport({ ratio: 1 });
  // The window turns without a reload, so the layout has to follow the new size while the app
  // runs.
  await page.setViewportSize({ width: 360, height: 740 });
  await expect(help).toBeInViewport({ ratio: 1 });

  await page.keyboard.press('Escape');
  // Escape at Home asks about leaving, and that alert must fit the upright window as well.
  await expect(page.getByRole('button', { name: /^yes$/i })).toBeInViewport({ ratio: 1 });
});
