/*
 * Checks in a browser the feedback that a phone gives by itself: alerts, sheets, dialogs, toasts,
 * pull to refresh, shares and the back key. The first test works through the Kit screen's tabs in
 * one session, so its steps depend on each other: each must leave the screen free for the next.
 * The second follows Escape from a text field out to leaving the app.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { swipe } from './finger';
import { expect, test } from './phone';

/**
 * Names are matched exactly, since Playwright otherwise also accepts a name that merely contains
 * the text.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test("the browser's alert, toast, pull and share behave like the phone's", async ({
  page,
  open,
  service,
}) => {
  await open({ link: 'pelorin-leader://Kit' });
  const alert = page.getByRole('alertdialog');

  await test.step('an alert above a sheet alone hears Escape, a tap outside and Back', async () => {
    await page.getByRole('tab', { name: 'Feedback' }).click();
    await press(page, 'BottomSheet');
    const ways = [
      () => page.keyboard.press('Escape'),
      () => page.mouse.click(10, 10),
      () => page.evaluate(() => history.back()),
    ];
    // Each round presses a button inside the sheet, so a dismissal that closed the sheet as well
    // would make the next round fail.
    for (const dismiss of ways) {
      await press(page, 'Alert above it');
      await expect(alert).toBeVisible();
      await dismiss();
      await expect(alert).toHaveCount(0);
    }
    await expect(page.getByRole('dialog')).toBeVisible();
    // With no alert above it, the same key now reaches the sheet.
    await page.keyboard.press('Escape');
    await expect(page.getByText('Alert above it')).toHaveCount(0);
  });

  await test.step('a modal hears Escape and Back while it is still arriving', async () => {
    const browser = await page.context().newCDPSession(page);
    // At rate 0 the browser's animations stand still, which holds the modal in its arrival for as
    // long as the test needs.
    await browser.send('Animation.setPlaybackRate', { playbackRate: 0 });
    for (const dismiss of [
      () => page.keyboard.press('Escape'),
      () => page.evaluate(() => history.back()),
    ]) {
      await press(page, 'Dialog');
      // Counts instead of asking for visibility, because a modal frozen at its start may not be
      // visible yet.
      await expect(page.getByRole('dialog')).toHaveCount(1);
      await dismiss();
      await expect(page.getByText('Alert above it')).toHaveCount(0);
    }
    // The later steps need running animations again.
    await browser.send('Animation.setPlaybackRate', { playbackRate: 1 });
  });

  await test.step('one that is not cancelable waits for its button; a toast comes and goes', async () => {
    await press(page, 'Not cancelable');
    await page.keyboard.press('Escape');
    await page.mouse.click(10, 10);
    // This press also proves that Escape and the tap outside left the alert open.
    await alert.getByRole('button', { name: 'हाँ' }).click();
    await expect(page.getByRole('status')).toHaveText('ऑर्डर कैंसल हो गया');
    await expect(page.getByRole('status')).toHaveCount(0);
  });

  await test.step('only a long pull straight down refreshes', async () => {
    await page.getByRole('tab', { name: 'Loading' }).click();
    await expect(page.getByText('Load 1, row 1')).toBeVisible();
    const top = (await page.getByTestId('pulled-list').boundingBox())?.y ?? 0;
    // 60 pixels down is too short a pull, and the next swipe goes 300 to the left for 200 down, so
    // it is too slanted. Neither may start a refresh.
    await swipe(page, [180, top + 20], [0, 60]);
    await swipe(page, [330, top + 20], [-300, 200]);
    expect(await page.getByRole('progressbar').count()).toBe(0);
    // Straight down for 200 pixels, which is far enough.
    await swipe(page, [180, top + 20], [0, 200]);
    await expect(page.getByText('Load 2, row 1')).toBeVisible();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  });

  await test.step('shares leave the phone', async () => {
    await page.getByRole('tab', { name: 'Sharing' }).click();
    await press(page, 'Share text');
    await press(page, 'Share picture');
    const message = 'दाल & चावल पर छूट';
    // The message holds an ampersand, which has to be encoded as %26, or it would end the text
    // parameter of the link.
    await expect
      .poll(() => service.outbox('link'))
      .toMatchObject([
        { url: `whatsapp://send?text=${encodeURIComponent(message)}&phone=+919876543210` },
      ]);
    // The number has no plus sign here, unlike in the link, and the picture is listed by its type.
    await expect
      .poll(() => service.outbox('share'))
      .toMatchObject([{ message, recipient: '919876543210', types: ['image/webp'] }]);
  });
});

test('Escape leaves a text field’s screen, then the drawer, then, once asked, the app', async ({
  page,
  open,
}) => {
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://Kit' });
  await page.getByRole('tab', { name: 'Forms' }).click();
  // Pressing through the locator focuses the field first, so the key is heard from inside it.
  await page.getByRole('textbox').first().press('Escape');
  await expect(page.getByTestId('home_visivle')).toBeVisible();

  await page.getByTestId('hamburger-drawer').click();
  const drawerIsOpen = page.getByRole('button', { name: 'Close drawer' });
  await expect(drawerIsOpen).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(drawerIsOpen).toHaveCount(0);
  // The Escape that closed the drawer must not also ask about leaving.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await page.getByRole('alertdialog').getByRole('button').first().click();
  // Leaving the app shows in the browser as a move to version.json.
  await expect(page).toHaveURL(/version\.json$/);
});
