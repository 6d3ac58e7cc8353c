import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { FIRST_CODE, orderIds } from '../service/trade/firstDay/orders';
import { expect, test } from './phone';

test('a wrong code is refused, and the corrected one delivers the order', async ({
  page,
  open,
  service,
}) => {
  const id = orderIds.needsCode;
  const state = async () => (await service.book('orders')).find((order) => order.id === id)?.state;
  const press = (name: string) => page.getByRole('button', { name }).click();
  await open({
    as: leaderPhones.approved,
    link: `pelorin-leader://pz/OTPVerification?action=confirmDelivery&id=${id}`,
  });
  await press('आगे');
  await expect(page.getByText('ऑर्डर डिटेल पेज', { exact: true })).toBeInViewport({ ratio: 1 });
  // The button drops a press that follows another at once.
  await page.getByRole('button', { name: 'ओके, ठीक है' }).click({ delay: 350 });

  const boxes = page.getByRole('textbox');
  await boxes.first().fill('0000');
  await press('वेरीफाई OTP');
  await expect(page.getByText('अमान्य OTP')).toBeVisible();
  await press('OK');
  expect(await state()).toBe('withLeader');

  for (const box of [3, 2, 1]) {
    await boxes.nth(box).press('End');
    await page.keyboard.press('Backspace');
    await expect(boxes.nth(box)).toHaveValue('');
    await expect(boxes.nth(box - 1)).toBeFocused();
    await expect(boxes.nth(box - 1)).toHaveValue('0');
  }
  await page.keyboard.press('Backspace');
  await page.keyboard.type(FIRST_CODE);
  await press('वेरीफाई OTP');
  await expect(boxes).toHaveCount(0);
  expect(await state()).toBe('delivered');
});
