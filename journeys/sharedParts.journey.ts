/*
 * Tries the shared controls on the Kit screen, where no order or leader is needed: tabs and a
 * locked pager, sheets with a date dialog, and a centred notice. The same controls are worked by
 * press, by finger and by mouse drag, and the texts that the Kit shows afterwards tell what came
 * of it. The two mouse helpers belong together, as the drag starts from where the measuring leaves
 * the pointer.
 */
import type { Locator, Page } from '@playwright/test';

import { swipe } from './finger';
import { expect, test } from './phone';

const KIT = { link: 'pelorin-leader://Kit' };

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/**
 * Besides measuring, this leaves the mouse on the middle of the element.
 */
async function middleOf(element: Locator): Promise<[number, number]> {
  // Waits until it stands still.
  await element.hover();
  const box = (await element.boundingBox())!;
  return [box.x + box.width / 2, box.y + box.height / 2];
}

/**
 * The button goes down without a move before it, because middleOf has already put the pointer
 * there. The ten steps give the page a path to follow instead of one jump.
 */
async function dragByMouse(page: Page, element: Locator, [right, down]: [number, number]) {
  const [x, y] = await middleOf(element);
  await page.mouse.down();
  await page.mouse.move(x + right, y + down, { steps: 10 });
  await page.mouse.up();
}

test('tabs follow a press, a finger and their content; a locked pager only its owner', async ({
  page,
  open,
}) => {
  await open(KIT);
  await tab(page, 'Tabs').click();
  await tab(page, 'पिछली').click();
  await expect(page.getByText('past 1')).toBeInViewport({ ratio: 1 });
  // The neighbouring tab's content is not drawn before that tab is opened.
  await expect(page.getByText('upcoming 1')).toHaveCount(0);
  // Past half the page: a shorter swipe counts only when it is quick.
  const [, y] = await middleOf(page.getByText('past 2'));
  // From x = 50 to x = 310, at the height of a row so that the finger lands on the list.
  await swipe(page, [50, y], [260, 0]);
  await expect(tab(page, 'आने वाली')).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('button', { name: 'Open the first tab' }).nth(1).click();
  await expect(page.getByText('today 1')).toBeInViewport();
  await expect(
    page.getByText('TopTabs: past by press. upcoming by swipe. today by open.'),
  ).toBeVisible();

  // The locked pager must ignore this drag: the text below lists page 6 alone.
  await dragByMouse(page, page.getByText('Page 1'), [-150, 0]);
  await press(page, 'To page 6');
  await expect(page.getByText('without swipes: 6.')).toBeVisible();
  // Just the open page and its two neighbours are in the document.
  await expect(page.getByText(/^Page \d/)).toHaveText(['Page 5', 'Page 6', 'Page 7']);
});

test('a date is picked above a sheet, which then closes on a drag', async ({ page, open }) => {
  await open(KIT);
  await tab(page, 'Sheets').click();
  await press(page, 'Dragged sheet');
  // The label may belong to more than one element; this keeps the input itself.
  const field = page.getByLabel('डेट सेलेक्ट करें').and(page.locator('input'));

  await press(page, 'DateDialog');
  // This day is outside what the dialog accepts, so it cannot be confirmed. Escape then drops it,
  // and the reopened field shows the earlier date.
  await field.fill('2026-06-01');
  await expect(page.getByRole('button', { name: 'ठीक है' })).toBeDisabled();
  await page.keyboard.press('Escape');
  await press(page, 'DateDialog');
  await expect(field).toHaveValue('2026-05-09');
  await field.fill('2026-05-20');
  await press(page, 'ठीक है');

  const title = page.getByRole('heading', { name: '2026-05-20' });
  await swipe(page, await middleOf(title), [0, 100]);
  await expect(title).toHaveCount(0);

  // The sheet opens again with the picked date as its heading, and now has to close for the mouse
  // as it did for the finger.
  await press(page, 'Dragged sheet');
  await dragByMouse(page, title, [0, 100]);
  await expect(title).toHaveCount(0);
});

test('a centred notice closes at a tap on its card, not on its control', async ({ page, open }) => {
  await open(KIT);
  await tab(page, 'Sheets').click();
  await press(page, 'CenteredModal');
  // A press on the control must count and leave the notice open; the counter disappears only with
  // the card.
  await press(page, 'Pressed: 0');
  await expect(page.getByText('Pressed: 1')).toBeVisible();
  await page.getByText('इस दिन छुट्टी').click();
  await expect(page.getByText('Pressed: 1')).toHaveCount(0);
});
