import { expect, type Page } from '@playwright/test';

/** Long lists draw a row only when it comes near. */
export async function scrollUntil(page: Page, isThere: () => Promise<boolean>) {
  await page.mouse.move(180, 400);
  await expect
    .poll(
      async () => {
        await page.mouse.wheel(0, 400);
        return isThere();
      },
      { intervals: [100], timeout: 30_000 },
    )
    .toBe(true);
}
