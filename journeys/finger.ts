/*
 * Sends touch events through a DevTools session, either one by one with fingerOn or as a whole
 * stroke with swipe. Pages thus get touch input from the browser itself, not events made by a
 * script.
 */
import type { Page } from '@playwright/test';

type Spot = readonly [x: number, y: number];

/** A finger that touches, moves and is lifted when told. */
export async function fingerOn(page: Page) {
  const device = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...spots: Spot[]) =>
    device.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: spots.map(([x, y]) => ({ x, y })),
    });
  return {
    touch: (spot: Spot) => send('touchStart', spot),
    moveTo: (spot: Spot) => send('touchMove', spot),
    // touchEnd goes without spots, as the protocol demands an empty list for it.
    lift: () => send('touchEnd'),
  };
}

/**
 * The second pair is a distance, not a target: [0, 200] moves 20 pixels down in each of the ten
 * steps.
 */
export async function swipe(page: Page, [x, y]: Spot, [right, down]: Spot) {
  const finger = await fingerOn(page);
  await finger.touch([x, y]);
  for (let step = 1; step <= 10; step++) {
    await finger.moveTo([x + (right * step) / 10, y + (down * step) / 10]);
  }
  await finger.lift();
}
