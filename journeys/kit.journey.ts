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
      document.fonts.forEach((face) => face.status === 'loaded' && names.push(face.family));
      return names.join();
    });
  await expect.poll(loadedFaces).toContain('NotoSansDevanagari-Bold');

  const button = page.getByRole('button', { name: 'Place order' }).first();
  await button.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(button).toBeFocused();
  await expect(button).not.toHaveCSS('outline-style', 'none');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Button (pressed: 1)')).toBeVisible();

  await page.getByRole('tab', { name: 'Forms' }).click();
  const name = page.getByLabel('Account holder');
  await name.pressSequentially('a'.repeat(51));
  await expect(name).toHaveValue('a'.repeat(50));
  await expect(name).toHaveCSS('outline-style', 'none');

  await page.getByRole('tab', { name: 'Sheets' }).click();
  await page.getByRole('button', { name: 'OrderItemsModal' }).click();
  await expect(page.getByText('Cart items of Sunita Devi Chaudhary(6)')).toBeVisible();
});

for (const way of ['click', 'tap'] as const) {
  test(`a ${way} goes to what it began on, although the page moves under it`, async ({
    page,
    open,
  }) => {
    await open({ link: 'pelorin-leader://Kit' });
    await page.getByRole('tab', { name: 'Buttons' }).click();
    await page.getByRole('tab', { name: 'English' }).click();
    const button = page.getByRole('button', { name: 'Place order' }).first();
    const expectPressed = (times: number) =>
      expect(page.getByText(`Button (pressed: ${times})`)).toBeVisible();
    /** Lays an element of that kind over the button, and takes it away under the finger. */
    const cover = (kind: string) =>
      button.evaluate((pressed, name) => {
        const above = pressed.parentElement!.appendChild(document.createElement(name));
        const { offsetLeft, offsetTop, offsetWidth, offsetHeight } = pressed as HTMLElement;
        above.style.cssText = `position:absolute;left:${offsetLeft}px;top:${offsetTop}px;width:${offsetWidth}px;height:${offsetHeight}px`;
        above.addEventListener('pointerdown', () => above.remove());
      }, kind);

    await button.evaluate((pressed) => {
      const late = document.createElement('div');
      late.style.height = '70px';
      const makeRoom = () => pressed.parentElement?.prepend(late);
      pressed.addEventListener('pointerdown', makeRoom, { once: true });
    });
    await button[way]();
    await expectPressed(1);

    await button.evaluate((pressed: HTMLButtonElement) => {
      pressed.disabled = true;
      const wake = () => (pressed.disabled = false);
      addEventListener('pointerdown', wake, { once: true });
    });
    await button[way]({ force: true });
    await expect(button).toBeEnabled();

    // Neither a control that has gone nor the empty ground passes its press on.
    for (const kind of ['button', 'div']) {
      await cover(kind);
      await button[way]({ force: true });
    }
    await button.evaluate((pressed) => {
      const picture = pressed.appendChild(document.createElement('span'));
      picture.style.cssText = 'position:absolute;inset:0';
      picture.addEventListener('pointerdown', () => picture.remove());
    });
    await button[way]();
    await expectPressed(2);
  });
}
