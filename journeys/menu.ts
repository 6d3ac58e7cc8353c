/*
 * Opens the drawer by touch and picks an entry by its exact label; logging out waits for the phone
 * number field.
 */
import type { Page } from '@playwright/test';

import { expect } from './phone';

/** From a tab screen, by the entry's label. */
export async function chooseInMenu(page: Page, entry: string) {
  await page.getByTestId('hamburger-drawer').tap();
  await page.getByTestId('hamburger_drawer_view').getByText(entry, { exact: true }).tap();
}

export async function logOut(page: Page) {
  await chooseInMenu(page, 'Log out');
  await expect(page.getByTestId('enter_phone')).toBeVisible();
}
