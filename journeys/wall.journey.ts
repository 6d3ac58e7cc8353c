/*
 * Plays a leader's use of the wall in the browser: liking, commenting, following, voting and
 * paging through the feed. Each test opens the app as a leader, enters the wall by its StreamStack
 * control and finds posts by their text, scrolling where they lie further down. What the page
 * shows is compared with counts read earlier or with the requests that the service has logged. The
 * later tests watch where the feed stands after a comment.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const ENGLISH = { language: 'en' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cardWith = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });
/**
 * A click refuses to choose among several matches, so the last Back button in the page is named.
 */
const goBack = (page: Page) => button(page, 'Back').last().click();

/**
 * "Notifications: 4" gives 4. A label without digits gives 0, since Number(null) is 0.
 */
async function unreadCount(page: Page) {
  const label = await button(page, /^Notifications: /).getAttribute('aria-label');
  return Number(/\d+/.exec(label ?? ''));
}

test('a leader sees that another liked her post, commented and followed her', async ({
  page,
  open,
  service,
}) => {
  // A locator looks anew at each use, so this one serves both leaders' visits.
  const post = cardWith(page, 'मेरी सलाह');
  async function openWall(as: string) {
    await open({ as, record: ENGLISH });
    await page.getByTestId('StreamStack').click();
    await scrollUntil(page, () => post.isVisible());
  }

  await openWall(leaderPhones.approved);
  const unreadBefore = await unreadCount(page);
  const likesBefore = Number(await post.getByRole('checkbox').innerText());
  // Nothing that the app stored for this leader may remain when the next one opens it.
  await page.evaluate(() => localStorage.clear());

  await openWall(leaderPhones.feeWaived);
  await post.getByRole('checkbox').click();
  await expect(post.getByRole('checkbox')).toBeChecked();
  // Names match by part unless told otherwise, and this word also begins the label that the button
  // carries after the press.
  await post.getByRole('button', { name: 'फॉलो', exact: true }).click();
  await expect(post.getByRole('button', { name: 'फॉलोइंग' })).toBeVisible();
  await post.getByRole('button', { name: 'Comments: 1' }).click();
  await page.getByRole('textbox').fill('बहुत काम की सलाह');
  await button(page, 'Send the comment').click();
  await expect(page.getByText('बहुत काम की सलाह')).toBeVisible();
  await goBack(page);
  await expect(post.getByRole('button', { name: 'Comments: 2' })).toBeVisible();
  await page.evaluate(() => localStorage.clear());

  await openWall(leaderPhones.approved);
  // One like, one comment and one follow make three: 2 unread before would be 5 now.
  expect(await unreadCount(page)).toBe(unreadBefore + 3);
  await expect(post.getByRole('checkbox')).toHaveText(String(likesBefore + 1));
  await button(page, /^Notifications/).click();
  await button(page, /Farida Khan commented on your post/).click();
  await expect(page.getByRole('textbox')).toBeVisible();
  // The request may go out after the screen shows, hence the poll. A list must match in length
  // too, so a second visit report would fail here.
  await expect
    .poll(async () => (await service.requests()).filter(({ path }) => path.endsWith('/visited')))
    .toMatchObject([{ status: 200 }]);

  await goBack(page);
  await button(page, /Farida Khan started following you/).click();
  // The leading number tells the count of those she follows from a plain follow button.
  await button(page, /^\d+ फॉलोइंग/).click();
  await expect(button(page, /Sunita Sharma/)).toBeVisible();
});

test('a vote stays, the feed pages to its end, and the visit is measured', async ({
  page,
  open,
  service,
}) => {
  const statuses = async (path: string) => (await service.requests(path)).map((one) => one.status);
  await open({ as: leaderPhones.approved, record: ENGLISH });
  await page.getByTestId('StreamStack').click();
  await expect.poll(() => statuses('/analytics/wall-impression/5001')).toContain(200);
  await expect.poll(() => statuses('/wall/v1/user/session/wall')).toContain(200);

  await page.getByRole('radio', { name: 'At noon' }).click();
  await expect(page.getByText('Total : 15 Vote')).toBeVisible();
  await scrollUntil(page, () => cardWith(page, 'आपका स्वागत है').isVisible());
  await expect(page.getByText('Which day suits')).toHaveCount(0);

  // A reload empties the page's memory, so the vote must come back from where it was kept.
  await page.reload();
  await page.getByTestId('StreamStack').click();
  await expect(page.getByRole('radio', { name: 'At noon' })).toBeChecked();
});

test('after a comment on a post of the second page, the feed stands there and counts it', async ({
  page,
  open,
}) => {
  await open({ as: leaderPhones.approved, record: ENGLISH });
  await page.getByTestId('StreamStack').click();
  // The count is part of the name, so the same post is found by 0 before the comment and by 1
  // after it.
  const comments = (count: number) =>
    cardWith(page, 'आपका स्वागत है').getByRole('button', { name: `Comments: ${count}` });
  await scrollUntil(page, () => comments(0).isVisible());
  await comments(0).click();
  await page.getByRole('textbox').fill('धन्यवाद');
  await button(page, 'Send the comment').click();
  await expect(page.getByText('धन्यवाद')).toBeVisible();

  await goBack(page);
  // Answers that come after the return could still move the feed, so its place is judged once they
  // are in.
  await page.waitForLoadState('networkidle');
  await expect(comments(1)).toBeInViewport();
});

test('a comment below a tall picture comes into view once it has arrived', async ({
  page,
  open,
}) => {
  await open({ as: leaderPhones.approved, record: ENGLISH });
  await page.getByTestId('StreamStack').click();
  await button(page, 'Comments: 2').click();
  await page.getByRole('textbox').fill('सच में कमाल है');
  await button(page, 'Send the comment').click();
  // Ratio 1 asks for the whole comment; without it, a visible edge would do.
  await expect(page.getByText('सच में कमाल है')).toBeInViewport({ ratio: 1 });
});

test('a comment that arrives late leaves the feed where she reads by then', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved, record: ENGLISH });
  await page.getByTestId('StreamStack').click();
  const path = '/wall/v1/community/post/hundred-orders/comment';
  // Eight seconds leave time to go back and scroll before the comment is answered.
  await service.answer({ method: 'POST', path, delayMs: 8000 });
  const answered = page.waitForResponse((response) => response.url().includes(path));
  await button(page, 'Comments: 2').click();
  await page.getByRole('textbox').fill('बधाई हो');
  await button(page, 'Send the comment').click();
  await goBack(page);

  const last = cardWith(page, 'आपका स्वागत है');
  // isVisible is also true of a card below the window, so its top is measured: 550 counts as in
  // view, 900 doesn't, and a card without a box counts as infinitely far down.
  const isInView = async () =>
    (await last.isVisible()) && ((await last.boundingBox())?.y ?? Infinity) < 600;
  await scrollUntil(page, isInView);
  await answered;
  await page.waitForLoadState('networkidle');
  await expect(last).toBeInViewport();
});
