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
