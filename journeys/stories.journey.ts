/*
 * Plays the leader's story lists through the browser: watching to the end, swiping, holding,
 * answering a poll and following a video to the academy. The tests sign in through `open`, press a
 * circle of the row on Home and then read what the viewer shows. What the app reported is read
 * from the service's outbox, so the screen and the events are checked against each other. Prepared
 * answers and routes are set before the press that needs them.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { POLLS } from '../service/neighbourhood/polls';
import type { RemoteControl } from '../service/remote';
import { fingerOn, swipe } from './finger';
import { expect, test } from './phone';

const sunita = { as: leaderPhones.approved, record: { language: 'en' } };
/**
 * Written as the browser reports a computed colour, since `toHaveCSS` compares with that form.
 */
const GREY = 'rgba(0, 0, 0, 0.36)';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const circles = (page: Page) => page.getByTestId('stories-row').getByRole('button');
const picture = (page: Page, name: string) => page.getByRole('img', { name });
/**
 * A bar that is not on the page's layout has no box and counts as 0 wide.
 */
const barWidth = async (page: Page) =>
  (await page.getByTestId('story-progress').boundingBox())?.width ?? 0;

/**
 * Keeps the order of the outbox and its repeats, so a story viewed twice is listed twice. Events
 * of other names become empty arrays, which `flatMap` drops.
 */
async function seen(service: RemoteControl) {
  const events = await service.outbox('event');
  return events.flatMap(({ name, payload }) =>
    name === 'Story Viewed' ? [(payload as { story_name: string }).story_name] : [],
  );
}

/** The cube has come to rest on that story. */
async function stands(page: Page, name: string) {
  // The box is measured as drawn on the screen, so a face that is still turning has another width
  // than the full 360.
  await expect.poll(async () => (await picture(page, name).boundingBox())?.width).toBe(360);
}

test('a list watched to its end moves back and turns grey, also after a restart', async ({
  page,
  open,
}) => {
  await open(sunita);
  await button(page, 'Fresh from the farm').click();
  await expect(picture(page, 'Straight from the farm')).toBeVisible();
  // Untouched, both stories run out, and the next list follows.
  await expect(picture(page, 'The season’s fruit is in')).toBeVisible({ timeout: 20_000 });
  // YES belongs to the poll in Your say, so it proves that the next list has opened. The long
  // limit leaves room for the running time of the story before it.
  await expect(button(page, 'YES')).toBeVisible({ timeout: 20_000 });
  await button(page, 'Close').click();

  // An array makes `toHaveText` check number and order too: the watched list must be the last of
  // exactly five. Your say was opened but closed early, so it must not be grey.
  async function expectWatched() {
    await expect(circles(page)).toHaveText([
      'Today’s offers',
      'Your say',
      'Learn',
      'Earn more',
      'Fresh from the farm',
    ]);
    await expect(circles(page).getByText('Fresh from the farm')).toHaveCSS('color', GREY);
    await expect(circles(page).getByText('Your say')).not.toHaveCSS('color', GREY);
  }
  await expectWatched();
  await page.reload();
  await expectWatched();
});

test('finger and mouse swipe between lists and tap between stories', async ({
  page,
  open,
  service,
}) => {
  await open(sunita);
  await page.route('**/api/cms/item?*complete=true', async (route) => {
    // Long stories: only the leader moves them on, however slow the machine.
    const list = await (await route.fetch()).json();
    // 600_000 ms are ten minutes, far longer than the test. The rest of the service's real answer
    // stays as it is.
    for (const story of list.list_items) story.autoscroll_millisecond = 600_000;
    await route.fulfill({ json: list });
  });
  await circles(page).first().click();
  await stands(page, 'Today’s best deals');
  await button(page, 'Next story').tap();
  await stands(page, 'Every spice for the kitchen');

  await swipe(page, [320, 300], [-200, 10]);
  await stands(page, 'Straight from the farm');

  // It begins and ends on the same half of the page, and is no click there.
  await page.mouse.move(20, 300);
  await page.mouse.down();
  // The ten steps make it a drag with moves in between instead of one jump. Both 20 and 150 lie
  // left of the middle of the 360 wide page, at 180.
  await page.mouse.move(150, 300, { steps: 10 });
  await page.mouse.up();
  // The first list comes back at its second story, where it was left, so there is a previous one
  // to go to.
  await stands(page, 'Every spice for the kitchen');
  await button(page, 'Previous story').click();
  await stands(page, 'Today’s best deals');

  // Coming back to a story counts as another view. The comparison is exact, so a view reported
  // twice for one visit would fail too.
  await expect
    .poll(() => seen(service))
    .toEqual([
      'Today’s best deals',
      'Every spice for the kitchen',
      'Straight from the farm',
      'Every spice for the kitchen',
      'Today’s best deals',
    ]);
});

for (const hand of ['finger', 'mouse']) {
  test(`a held ${hand} stops the bar, and lifting it is no tap`, async ({
    page,
    open,
    service,
  }) => {
    await open(sunita);
    await button(page, 'Your say').click();
    // Puts the mouse over Next story before it is pressed: if lifting counted as a tap, the viewer
    // would move on.
    await button(page, 'Next story').hover({ position: { x: 90, y: 120 } });
    const finger = await fingerOn(page);

    await (hand === 'mouse' ? page.mouse.down() : finger.touch([270, 120]));
    let held = 0;
    // The bar may run on for a moment after the press. The round repeats until two measurements a
    // second apart agree, and `held` keeps that width for the comparison after the release.
    await expect(async () => {
      held = await barWidth(page);
      await page.waitForTimeout(1000);
      expect(await barWidth(page)).toBe(held);
    }).toPass();
    await (hand === 'mouse' ? page.mouse.up() : finger.lift());

    await expect.poll(() => barWidth(page)).toBeGreaterThan(held);
    // Read after the bar has moved on again; a second name here would mean that the release had
    // changed the story.
    expect(await seen(service)).toEqual(['Would evening deliveries suit you?']);
  });
}

test('a poll is refused, then accepted, and stays answered', async ({ page, open, service }) => {
  const path = `/leader/submit-poll-response/${POLLS.evening}`;
  const answered = page.getByText('You have submitted your answer.');
  await open(sunita);
  await service.answer({ method: 'POST', path, status: 400, body: { message: 'Not now' } });
  await button(page, 'Your say').click();
  await button(page, 'YES').tap();
  await expect(page.getByRole('alert')).toContainText('Not now');
  await expect(answered).toHaveCount(0);
  await button(page, 'NO').tap();
  await expect(answered).toBeVisible();
  // The refused try stays in the record beside the accepted one. NO was pressed the second time,
  // and it is sent as answer 2.
  expect(await service.requests(path)).toMatchObject([
    { status: 400 },
    { status: 200, body: { answerId: 2 } },
  ]);

  await page.reload();
  await button(page, 'Your say').click();
  await expect(answered).toBeVisible();
});

test('a video story leads to the academy, where a lesson plays', async ({
  page,
  open,
  service,
}) => {
  // Takes the last video on the page, so the same function serves the story and later the lesson
  // in the dialog. A time above 0 shows that it plays, not merely that it is there.
  const playedSeconds = () =>
    page
      .locator('video')
      .last()
      .evaluate((video: HTMLVideoElement) => video.currentTime);
  await open(sunita);
  await button(page, 'Learn').click();
  await expect(page.getByTestId('story-viewer').locator('video')).toBeVisible();
  await expect.poll(playedSeconds).toBeGreaterThan(0);
  await button(page, 'View details').click();

  await expect(page.getByRole('heading', { name: 'Training Academy' })).toBeVisible();
  await page
    .getByTestId('leader-training-container')
    .getByRole('button', { name: 'View all' })
    .nth(1)
    .click();
  await expect(page.getByTestId('leader-training-container')).toBeHidden();
  await button(page, 'Get ready for the festivals').click();
  await expect(page.getByRole('dialog').locator('video')).toBeVisible();
  await expect.poll(playedSeconds).toBeGreaterThan(0.5);
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await service.outbox('event')).toContainEqual(
    expect.objectContaining({
      name: 'Video Played',
      payload: expect.objectContaining({ video_name: 'Get ready for the festivals' }),
    }),
  );
  expect(await service.outbox('crash')).toEqual([]);
});
