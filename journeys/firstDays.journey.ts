/*
 * Follows a new leader from the questionnaire through the shop's name, address and invitations to
 * Home, with a reload on the way and one at the end. A second test turns the age wheel by tap,
 * mouse, finger and scroll wheel. Both read the saved answers from the service's requests, and
 * expectWheelOn makes them wait until the wheel has come to rest.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { swipe } from './finger';
import { expect, test } from './phone';

const SAVE = '/leader/update-pl-profile-other-details';
const ENABLED = 'rgb(228, 0, 70)';

const option = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function middleOf(element: Locator) {
  const box = await element.boundingBox();
  // Without a box the middle is NaN. Any comparison with NaN is false, so a poll goes on until the
  // element is laid out.
  return box ? { x: box.x + box.width / 2, y: box.y + box.height / 2 } : { x: NaN, y: NaN };
}

/** Without an age: on whichever row it has reached. */
async function expectWheelOn(page: Page, age?: string) {
  const wheel = page.getByTestId('wheel');
  // An undefined name sets no condition, so any checked row fits.
  const row = wheel.getByRole('radio', { name: age, checked: true });
  // Row and wheel are measured anew at each poll. Less than one pixel between their middles counts
  // as centred.
  const offCentre = async () => Math.abs((await middleOf(row)).y - (await middleOf(wheel)).y);
  await expect.poll(offCentre).toBeLessThan(1);
}

test('a new leader walks from the first question to Home', async ({ page, open, service }) => {
  await open({ as: leaderPhones.inQuestionnaire, record: { language: 'en' } });
  await option(page, 'Female').tap();
  await expectWheelOn(page, '25');
  await button(page, 'Submit').tap();
  await option(page, 'Homemaker').tap();

  // Half way, the app is closed and opened again.
  await expect.poll(async () => (await service.requests(SAVE)).length).toBe(3);
  // Reloaded only after the third save was sent, so the reload cannot come before the answers
  // given so far.
  await page.reload();
  await expect(option(page, 'Homemaker')).toBeChecked();
  await page.getByRole('textbox').fill('To earn from home');
  await button(page, 'Submit').tap();
  await option(page, 'WhatsApp').tap();
  // Waits for the computed colour of the enabled button, so the tap below does not come too early.
  await expect(button(page, "Let's go ahead")).toHaveCSS('background-color', ENABLED);
  await button(page, "Let's go ahead").tap();

  await button(page, 'Chaliye! aage badhte hein').tap();
  await option(page, 'A commission on every delivered order').tap();
  await button(page, 'Next question').tap();
  await option(page, 'Yes, every week').tap();
  await button(page, 'Next question').tap();
  await option(page, 'I do, in my neighbourhood').tap();
  // A ratio of 1 asks for the whole button to be in the window, not just an edge of it.
  await expect(button(page, 'Open your shop')).toBeInViewport({ ratio: 1 });
  await button(page, 'Open your shop').tap();

  await page.getByText('Badhayi ho!').tap();
  await button(page, 'Set up your shop').tap();
  // The name is typed on the keyboard, which goes to whatever has the focus, so the field must
  // already have it.
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('Pooja');
  await button(page, 'Save the name').tap();
  await page.getByText('Pooja Ji ki', { exact: true }).tap();
  await button(page, 'Add the address').tap();

  await expect(page.getByText('Arjun Nagar')).toBeVisible();
  await page.getByLabel('House / Flat / Floor No.*').fill('House 12 B');
  await page.getByLabel('Apartment / Road / Area*').fill('Gali number 4');
  await button(page, 'Dukaan ka address add karen').tap();

  await button(page, 'Anil Bhaiya: Invite').tap();
  await expect(page.getByText('1 invited')).toBeVisible();
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([{ app: 'whatsapp', recipient: '919000000701' }]);
  await button(page, 'Aage Badhen').tap();
  await expect(page.getByTestId('Home')).toBeVisible();

  // The service knows too that the journey is over.
  await expect
    .poll(async () => (await service.requests('/leader/early-journey-questions/answer')).at(-1))
    .toMatchObject({ body: { key: 'cms_2_viewed', value: true }, status: 200 });
  // Without the saved state the app must learn from the service that the questions are over, or it
  // would begin them again.
  await page.evaluate(() => localStorage.removeItem('root'));
  await page.reload();
  await expect(page.getByTestId('Home')).toBeVisible();
  expect(await service.outbox('crash')).toEqual([]);
});

test('the wheel follows a tap, a mouse and a finger, and rests on a row', async ({
  page,
  open,
  service,
}) => {
  // The gender is already recorded, so the app opens at the age wheel.
  await open({ as: leaderPhones.inQuestionnaire, record: { language: 'en', gender: 'female' } });
  await expectWheelOn(page, '25');
  await option(page, '26').tap();
  await expectWheelOn(page, '26');

  const { x, y } = await middleOf(page.getByTestId('wheel'));
  await page.mouse.move(x, y + 40);
  await page.mouse.down();
  // The drag goes from 40 below the middle to 50 above it. These 90 pixels upwards take the wheel
  // from 26 to 28.
  await page.mouse.move(x, y - 50, { steps: 6 });
  await page.mouse.up();
  await expectWheelOn(page, '28');

  // How far it runs on depends on the finger's speed.
  await swipe(page, [x, y - 40], [0, 130]);
  // Has to come first: row 28 is still centred when the swipe begins, so the next check could pass
  // before the wheel has moved.
  await expect(option(page, '28')).not.toBeChecked();
  await expectWheelOn(page);

  await page.mouse.move(x, y);
  // Far more than the wheel has left, so it must stop at its last row, 70.
  await page.mouse.wheel(0, 5000);
  await expectWheelOn(page, '70');
  // A timer of the page's own ends after the wheel's rest, however busy the machine is.
  await page.evaluate(() => new Promise((rested) => setTimeout(rested, 400)));
  await button(page, 'Submit').tap();
  // Exactly one save is expected, with the age as a number: turning the wheel saves nothing by
  // itself.
  await expect.poll(() => service.requests(SAVE)).toMatchObject([{ body: { age: 70 } }]);
});
