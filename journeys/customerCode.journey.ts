/*
 * Takes one order through the customer's code. A wrong code leaves it with the leader, and the
 * corrected code delivers it. The order's state is read afresh from the service's book each time,
 * so a message on the screen alone can't satisfy the test.
 */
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
  // The whole code goes into the first box and spreads over the four, so the third box holds the
  // third digit of 4822, which is 2.
  await boxes.first().fill('4822');
  await press('वेरीफाई OTP');
  await expect(page.getByText('अमान्य OTP')).toBeVisible();
  await press('OK');
  expect(await state()).toBe('withLeader');

  // The first Backspace clears the digit, and only the next one steps back.
  await boxes.last().press('End');
  await page.keyboard.press('Backspace');
  await expect(boxes.last()).toHaveValue('');
  await expect(boxes.last()).toBeFocused();
  await page.keyboard.press('Backspace');
  await expect(boxes.nth(2)).toBeFocused();
  await expect(boxes.nth(2)).toHaveValue('2');
  await page.keyboard.press('Backspace');
  // The last two boxes are empty by now and 48 still stands in the first two. Typing just the rest
  // works as long as FIRST_CODE begins with 48.
  await page.keyboard.type(FIRST_CODE.slice(2));
  await press('वेरीफाई OTP');
  await expect(boxes).toHaveCount(0);
  expect(await state()).toBe('delivered');
});
