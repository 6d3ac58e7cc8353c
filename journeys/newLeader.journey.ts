/*
 * Brings a new leader in through another leader's link and checks her welcome on Home, then signs
 * a second leader in on the same phone, who must get neither welcome nor video. Both share one
 * page and its storage, so anything remembered for the first could show up for the second. The
 * sessions are separated by reloads, and the order of the steps matters throughout.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { locationFields, places } from '../service/neighbourhood/town';
import { expect, NO_POP_UPS, test } from './phone';
import { signIn } from './signIn';

const NEW_NUMBER = '9876571001';
const NAME = '/leader/update-leader-name';

const welcome = (page: Page) => page.getByRole('heading', { name: /^Welcome/ });
const video = (page: Page) => page.getByTestId('home-feed').locator('video');

async function feedStands(page: Page) {
  // The feed alone isn't enough, as the skeleton may still stand in for its content.
  await expect(page.getByTestId('home-feed')).toBeVisible();
  await expect(page.getByTestId('home-skeleton')).toHaveCount(0);
}

test('whoever comes by a leader’s link is welcomed, the next leader on that phone is not', async ({
  page,
  service,
}) => {
  test.slow();
  await service.answer(NO_POP_UPS);
  await service.setLeader(NEW_NUMBER, { language: 'en' });
  // Decoded, the referrer reads "hash=joinSunita01".
  await page.goto(`${service.origin}/app/?referrer=hash%3DjoinSunita01`);
  await signIn(page, service, NEW_NUMBER);

  // The answer to her name is lost, and she starts the app again.
  await page.route(`**${NAME}`, async (route) => {
    // The service does get the name, and only its answer is dropped. The reload must therefore go
    // by what the service knows.
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('enter_name_field').fill('Lata Devi');
  await page.getByTestId('enter_name').getByRole('button').click();
  await expect.poll(() => service.requests(NAME)).toMatchObject([{ status: 200 }]);
  // With a location and no early journey left, the reload can lead straight to Home.
  await service.setLeader(NEW_NUMBER, { ...locationFields(places.sector14), earlyJourney: {} });
  await page.reload();
  await feedStands(page);
  await expect(welcome(page)).toHaveText('Welcome Lata !');
  await expect(page.getByText(/^Sunita Sharma and The Pelorin family/)).toBeVisible();
  await expect(video(page)).toBeVisible();

  // In the next session the video is there again.
  await page.reload();
  await feedStands(page);
  await expect(video(page)).toBeVisible();

  // The refusal ends the first leader's session at the next start, without a logout from the menu.
  await service.answer({ path: '/leader/setup-3', status: 401 });
  await page.reload();
  await service.setLeader(leaderPhones.busy, { language: 'en' });
  await signIn(page, service, leaderPhones.busy);
  await feedStands(page);
  // Home has stood three times, the last time for the busy leader. Waiting for the third request
  // keeps the two checks below from passing too early.
  await expect.poll(() => service.requests('/leader/delayed-setup-3')).toHaveLength(3);
  await expect(video(page)).toHaveCount(0);
  await expect(welcome(page)).toHaveCount(0);
  expect(await service.outbox('crash')).toEqual([]);
});
