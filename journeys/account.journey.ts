/*
 * Plays the account part of a leader's life in a browser: completing the profile, changing the
 * language, logging out, and closing the account with a request to reopen it. Each test opens the
 * app as a known phone number with some fields of the record set, then works the pages by role,
 * text or test id. What the pages can't show is checked in localStorage or in the requests the
 * service received.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { chooseInMenu, logOut } from './menu';
import { expect, test } from './phone';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a leader completes the profile, changes the language and logs out; the next finds nothing of it', async ({
  page,
  open,
  service,
}) => {
  // The record starts without a join_reason and the profile stands at 80 %. The education and the
  // phone number given below bring it to 100 %.
  await open({ as: leaderPhones.approved, record: { join_reason: null } });
  await chooseInMenu(page, 'प्रोफाइल');
  await expect(page.getByText('80 %')).toBeVisible();

  await button(page, /^पढ़ाई/).tap();
  await page.getByRole('radio', { name: 'ग्रेजुएट' }).tap();
  await button(page, 'सेव करें').tap();
  await page.getByPlaceholder('10 अंकों का नंबर').fill('9876543210');
  await button(page, 'सेव करें').tap();
  await button(page, 'Okay').tap();
  await expect(page.getByText('100 %')).toBeVisible();

  await page.getByTestId('edit_profile_btn').tap();
  await page.getByTestId('edit_Pic').tap();
  // The wait has to begin before the tap that opens the chooser, because the event is not repeated
  // for a late listener. It is awaited further down, once the picture is ready.
  const choosing = page.waitForEvent('filechooser');
  await page.getByTestId('choose_From_Library').tap();
  const create = { width: 200, height: 200, channels: 3, background: 'orange' } as const;
  const buffer = await sharp({ create }).png().toBuffer();
  await (await choosing).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  // An address with /uploads/ in it tells that the picture has been taken in, so the save below
  // doesn't run ahead of the upload.
  await expect(page.getByTestId('chosen-photo').locator('img[src*="/uploads/"]')).toBeVisible();
  await page.getByTestId('edit_name').fill('Sunita Rani');
  await page.getByTestId('save_profile_btn').tap();
  await expect(page.getByTestId('edit_Profile')).toHaveCount(0);
  await expect(page.getByTestId('BasicInfoProfile')).toContainText('Sunita Rani');
  await expect(page.getByTestId('profile_picture').locator('img[src*="/uploads/"]')).toBeVisible();
  await button(page, 'वापस जाएं').tap();

  await chooseInMenu(page, 'भाषा बदलें');
  await page.getByRole('radio', { name: 'English' }).tap();
  await button(page, 'English भाषा चुनें').tap();
  await expect(page.getByTestId('lang_selection_container')).toHaveCount(0);
  await expect(page.getByTestId('Customers')).toHaveText('Customers');
  // The service words the feed: it comes anew.
  await expect(page.getByRole('button', { name: 'Order atta' })).toBeVisible();

  await logOut(page);
  // The second leader signs in on the same page, so anything the first one left in memory or
  // storage would still be there to find.
  await signIn(page, service, leaderPhones.busy);
  await chooseInMenu(page, 'प्रोफाइल');
  await expect(page.getByTestId('BasicInfoProfile')).toContainText(leaderPhones.busy);
  // The name, the number and the picture address of the first leader, searched for in both the
  // page and the stored state of the next.
  const traces = /Sunita Rani|9876543210|\/uploads\//;
  expect(await page.content()).not.toMatch(traces);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(traces);
});

test('a leader closes the account and asks to reopen it', async ({ page, open, service }) => {
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await chooseInMenu(page, 'Profile');
  await button(page, 'Deactivate Account').tap();
  await page.getByRole('radio', { name: "I don't have time" }).tap();
  await page.getByRole('button', { name: 'Deactivate account', exact: true }).tap();
  await expect(page.getByText('Your account has been successfully deleted!')).toBeVisible();

  await button(page, 'Contact').tap();
  await page.getByPlaceholder('Type here...').fill('I have time again');
  await button(page, 'Submit').tap();
  await expect(page.getByText('Your account will be activated soon.')).toBeVisible();
  // After a reload the message can't come from the page's memory, so the request to reopen must
  // have been kept.
  await page.reload();
  await expect(page.getByText('Your account will be activated soon.')).toBeVisible();
  // An array has to match in length too, so this allows one request. It carries the reason's own
  // code, not the label that was tapped.
  expect(await service.requests('/leader/deactivate-leader-state')).toMatchObject([
    { body: { change_reason: 'donot have time' } },
  ]);
});
