/*
 * Walks through the component kit on one page: language switch, loaded fonts, keyboard use, a
 * length-limited field and a modal. The steps build on each other, so the tab and the language
 * left by one are what the next starts from.
 */
import { expect, test } from './phone';

test('the kit follows the language, draws in our faces and works by keyboard', async ({
  page,
  open,
}) => {
  await open({ link: 'pelorin-leader://Kit' });
  await page.getByRole('tab', { name: 'Buttons' }).click();
  await expect(page.getByRole('button', { name: 'WhatsApp पर शेयर करें' })).toBeVisible();
  await page.getByRole('tab', { name: 'English' }).click();

  const loadedFaces = () =>
    page.evaluate(() => {
      const names: string[] = [];
      // A face that is declared but not yet fetched is listed here too, hence the look at its
      // status.
      document.fonts.forEach((face) => face.status === 'loaded' && names.push(face.family));
      return names.join();
    });
  await expect.poll(loadedFaces).toContain('NotoSansDevanagari-Bold');

  const button = page.getByRole('button', { name: 'Place order' }).first();
  // Leaving the button and coming back puts the focus there by keyboard, for which the outline
  // below is expected.
  await button.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(button).toBeFocused();
  await expect(button).not.toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Button (pressed: 1)')).toBeVisible();

  await page.getByRole('tab', { name: 'Forms' }).click();
  const name = page.getByLabel('Account holder');
  // The 51st keystroke has to be dropped.
  await name.pressSequentially('a'.repeat(51));
  await expect(name).toHaveValue('a'.repeat(50));
  await expect(name).toHaveCSS('outline-style', 'none');

  await page.getByRole('tab', { name: 'Sheets' }).click();
  await page.getByRole('button', { name: 'OrderItemsModal' }).click();
  await expect(page.getByText('Cart items of Sunita Devi Chaudhary(6)')).toBeVisible();
});
