/*
 * Signs in by three ways: typing alone on an empty phone, with a call that has to be answered, and
 * inside the frame of the phone page. The steps shared with other journeys come from the sign-in
 * helpers, which take a page or a frame alike. Besides the screens, the tests look at the stored
 * token and at the requests that reached the service.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';
import { askForCode, expectCodeInBoxes, giveName, signIn } from './signIn';

const NEW_NUMBER = '9876501234';

test('from an empty phone to the accepted name, by the keyboard alone', async ({
  page,
  service,
  open,
}) => {
  await open();
  await expect(page.getByTestId('enter_phone')).toBeFocused();
  // The field already has the focus, so no tap is needed; the line break presses Enter.
  await page.keyboard.type(`${NEW_NUMBER}\n`);
  await expect(page.getByTestId('otp_box')).toBeVisible();
  const code = await service.lastCode();
  // Nothing has been typed here: the app must fill the boxes from the SMS by itself.
  await expectCodeInBoxes(page, code);

  // A wrong code first: the boxes empty, and the right one is typed.
  await page.getByTestId('otp_input_3').focus();
  await page.keyboard.press('Backspace');
  // One more than the last digit, wrapped at ten: 7 becomes 8 and 9 becomes 0. The result is still
  // one digit and surely wrong.
  await page.keyboard.type(`${(Number(code[3]) + 1) % 10}\n`);
  await expect(page.getByTestId('otp_input_0')).toHaveValue('');
  await expect(page.getByTestId('otp_input_0')).toBeFocused();
  await page.keyboard.type(`${code}\n`);

  await page.getByTestId('enter_name_field').fill('Meena Devi');
  await page.getByRole('checkbox', { name: 'मेरे पास रेफरल कोड है' }).click();
  await page.keyboard.type('SUNITA10\n');
  await expect(page.getByTestId('enter_name_field')).toHaveCount(0);

  expect(await service.requests('/leader/update-leader-name')).toMatchObject([
    { status: 200, body: { phone_number: NEW_NUMBER, name: 'Meena Devi', code: 'SUNITA10' } },
  ]);
  expect(await service.outbox('crash')).toEqual([]);
});

test('a strange phone signs in once the call is answered', async ({ page, service, open }) => {
  const phone = leaderPhones.verifiedByCall;
  const storedToken = () => page.evaluate(() => localStorage.getItem('user_token'));
  const waiting = page.getByText('वेरीफाई करें कि यह आप ही हैं');
  await open();

  await signIn(page, service, phone);
  await expect(waiting).toBeVisible();
  // The code alone must not yield a token; that waits for the call.
  expect(await storedToken()).toBeNull();

  await service.answerCall(phone);
  await expect(waiting).toHaveCount(0);
  // The expected token is read once, before polling begins. The notice must therefore be gone
  // first, or the value could still be null.
  await expect
    .poll(async () => (await service.requests('/leader/setup-3')).at(-1)?.headers.authorization)
    .toContain(await storedToken());
  await expect(page.getByText('कृपया प्रतीक्षा करें...')).toHaveCount(0);
});

test('on the phone page a newcomer signs in with the SMS beside the phone', async ({
  page,
  service,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto(service.origin);
  const app = page.frameLocator('#phone');

  await askForCode(app, leaderPhones.newcomer);
  const shownCode = page.locator('#sms b');
  // Waits for all four digits, since reading the text straight away could return an empty line.
  await expect(shownCode).toHaveText(/^\d{4}$/);
  await expectCodeInBoxes(app, await shownCode.innerText());
  await app.getByTestId('enter_otp').click();

  await giveName(app, 'Meena Devi');
});
