import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { FIRST_CODE, orderIds } from '../service/trade/firstDay/orders';
import { expect, test } from './phone';

test('the phone page shows the app, and beside it what the phone sent', async ({
  page,
  service,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto(service.origin);
  await expect(page.frameLocator('#phone').locator('#root')).not.toBeEmpty();

  await page.request.get(`${service.origin}/api/leader/nothing`);
  await page.getByRole('button', { name: 'Send push' }).click();

  await expect(page.getByText("/leader/nothing — the local service doesn't know")).toBeVisible();
  await expect(page.locator('summary', { hasText: 'FEED_REFRESH_EVENT' })).toBeVisible();
  // That call was ours: one of the app's would fail the journey.
  await service.reset();
});

test('on a narrow window the phone page is the app itself', async ({ page, service }) => {
  await page.goto(service.origin);
  expect(await page.locator('#phone').boundingBox()).toEqual({
    x: 0,
    y: 0,
    width: 360,
    height: 740,
  });
});

test('the code and the verification call arrive on the phone page', async ({ page, service }) => {
  const phone_number = leaderPhones.verifiedByCall;
  const api = `${service.origin}/api/leader`;
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto(service.origin);

  await page.request.post(`${api}/get-otp-v2`, { data: { phone_number } });
  const otp = await page.locator('#sms b').textContent();
  const held = await page.request.post(`${api}/verify-tl-user`, { data: { phone_number, otp } });
  const params = { phone_number, ivrSessionId: (await held.json()).ivrSessionId };

  await page.getByRole('button', { name: "Yes, it's me" }).click();
  await expect(page.getByText('Pelorin is calling')).toBeHidden();
  const status = await page.request.get(`${api}/device-verification/ivr-session-status`, {
    params,
  });
  expect(await status.json()).toMatchObject({ is_device_verified: 'ACCEPTED' });
});

test('an order is moved on to the leader’s door, and the page still fits', async ({
  page,
  service,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto(service.origin);
  await page.getByRole('button', { name: 'Orders' }).click();
  const rowOf = (id: number) => page.getByRole('row', { name: String(id) });
  await expect(rowOf(orderIds.needsCode)).toContainText(`code ${FIRST_CODE}`);

  for (const state of ['Packed', 'At the hub', 'On the way', 'With the leader']) {
    await rowOf(orderIds.placed).getByRole('button', { name: 'Move on' }).click();
    await expect(rowOf(orderIds.placed)).toContainText(state);
  }
  await expect(rowOf(orderIds.placed).getByRole('button')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Back to the first day' })).toBeInViewport({
    ratio: 1,
  });
});
