/*
 * Covers a leader's days off, from marking, moving and deleting them on the vacation screen to the
 * cards that Home shows about them. Days are given as a distance from today and turned into the
 * calendar's test ids or into the label of a marked day, so the tests hold on whatever date they
 * run. Each test opens the app afresh, and the steps within it depend on the days left by the
 * earlier ones.
 */
import type { Page } from '@playwright/test';

import { dayFromToday } from '../service/neighbourhood/days';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { chooseInMenu } from './menu';
import { expect, test } from './phone';

/**
 * Exact, since a loose match for "Delete" would also find "Yes delete", and one for "6 May" would
 * find "16 May".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tapDay = (page: Page, ahead: number) =>
  page.getByTestId(`day-${dayFromToday(ahead)}`).click();

function chip(page: Page, ahead: number) {
  // Without a zone the text is read as local time, and noon keeps the label on the intended day.
  const noon = new Date(`${dayFromToday(ahead)}T12:00:00`);
  return button(page, noon.toLocaleDateString('en-GB', { day: 'numeric', month: 'long' }));
}

test('a leader marks three days, moves one and deletes one', async ({ page, open }) => {
  // The anchor keeps "Paid" from matching "Unpaid leaves".
  const balance = (type: string) =>
    page.getByRole('button', { name: new RegExp(`^${type} leaves`) });
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await chooseInMenu(page, 'Take Vacation');
  await expect(page.getByText("Vacation's Delivery Orders")).toBeVisible();

  await balance('Paid').click();
  await expect(page.getByText('You keep the commission')).toBeVisible();
  // A tap elsewhere is enough to put the explanation away.
  await page.getByText('Your vacations').click();
  await expect(page.getByText('You keep the commission')).toHaveCount(0);

  await button(page, 'Mark vacation').click();
  for (const ahead of [11, 12, 13]) await tapDay(page, ahead);
  await button(page, 'Submit').click();
  await expect(page.getByText('You have no more leave left').first()).toBeVisible();

  await chip(page, 12).click();
  await button(page, 'Change day').click();
  await tapDay(page, 15);
  await button(page, 'Update').click();
  await expect(chip(page, 15)).toBeVisible();
  // The move must take the old day away, not just add the new one. Of 11, 12 and 13 there remain
  // 11, 13 and 15.
  await expect(chip(page, 12)).toHaveCount(0);

  await chip(page, 13).click();
  await button(page, 'Delete').click();
  await button(page, 'Yes delete').click();
  await expect(chip(page, 13)).toHaveCount(0);
  // Two days are left by now, 11 and 15, and one of them counts as unpaid.
  await expect(balance('Unpaid')).toContainText('01');
});

test('Home shows one card at a time: the suspension, the leave, then the offers', async ({
  page,
  open,
  service,
}) => {
  const record = { language: 'en', is_suspended: true };
  const data = [{ id: 1, num_of_times_in_day: 2 }];
  await service.answer({ path: '/leader/banners', body: { data } });
  // The suspension is known last.
  await service.answer({ path: '/leader/pl-profile-dropdown-option-1', delayMs: 1500 });
  await open({ as: leaderPhones.onLeave, record, popUps: true });
  const cards = [
    [page.getByText('Your account Has been suspended.'), 'Close'],
    [page.getByText('You are on vacation today!'), 'Okay'],
    [page.getByText('Your next leave'), 'Okay'],
    [page.getByTestId('banner-pop-up'), 'Close'],
  ] as const;
  // The suspension must lead although its answer comes 1.5 seconds late, so showing cards in order
  // of arrival would fail the first round. Closing one lets the next in, and the count of one
  // dialog catches a second lying beneath it.
  for (const [card, close] of cards) {
    await expect(card).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await button(page, close).click();
  }
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('Home tells of leave today, and moves the next one', async ({ page, open }) => {
  const nextLeave = page.getByText('Your next leave');
  await open({ as: leaderPhones.onLeave, record: { language: 'en' } });
  await expect(page.getByText('You are on vacation today!')).toBeVisible();
  await button(page, 'Okay').click();

  await button(page, 'Change day').click();
  await expect(button(page, 'Update')).toBeVisible();
  // The card gives way to the calendar, and leaving the calendar without a choice brings it back.
  await expect(nextLeave).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(nextLeave).toBeVisible();
  // While it slides out, the former calendar would take the tap that is meant for the next.
  await expect(page.getByTestId(`day-${dayFromToday(6)}`)).toHaveCount(0);

  await button(page, 'Change day').click();
  await tapDay(page, 6);
  await button(page, 'Update').click();
  await expect(chip(page, 6)).toBeVisible();
  // After a completed move, Escape leads to Home itself and the card doesn't return.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('hamburger-drawer')).toBeVisible();
  await expect(nextLeave).toHaveCount(0);
});
