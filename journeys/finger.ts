import type { Page } from '@playwright/test';

export async function swipe(page: Page, [x, y]: [number, number], [right, down]: [number, number]) {
  const finger = await page.context().newCDPSession(page);
  for (let step = 0; step <= 10; step++) {
    const touchPoints = [{ x: x + (right * step) / 10, y: y + (down * step) / 10 }];
    const type = step === 0 ? 'touchStart' : 'touchMove';
    await finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
