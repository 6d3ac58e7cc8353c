import type { FrameLocator, Page } from '@playwright/test';

import type { RemoteControl } from '../service/remote';
import { expect } from './phone';

/** The app's own page, or its frame on the phone page. */
type App = Page | FrameLocator;

export async function askForCode(app: App, phone: string) {
  await app.getByTestId('enter_phone').fill(phone);
  await app.getByTestId('enter_phone_move').click();
  await expect(app.getByTestId('otp_box')).toBeVisible();
}

export async function expectCodeInBoxes(app: App, code: string) {
  for (const [box, digit] of [...code].entries()) {
    await expect(app.getByTestId(`otp_input_${box}`)).toHaveValue(digit);
  }
}

/** From the first screen to the accepted code, which the app reads from the SMS. */
export async function signIn(app: App, service: RemoteControl, phone: string) {
  await askForCode(app, phone);
  await expectCodeInBoxes(app, await service.lastCode());
  await app.getByTestId('enter_otp').click();
  await expect(app.getByTestId('otp_box')).toHaveCount(0);
}

/** A newcomer's next step. It ends when the gate has moved on. */
export async function giveName(app: App, name: string) {
  await app.getByTestId('enter_name_field').fill(name);
  await app.getByTestId('enter_name').getByRole('button').click();
  await expect(app.getByTestId('enter_name_field')).toHaveCount(0);
}
