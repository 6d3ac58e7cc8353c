/*
 * Runs an online order and a refund at the pace of somebody who knows the screens by heart. Each
 * test makes one press function that taps the touchscreen shortly after a control stands still and
 * remembers where it tapped last. It does not repeat a tap, so a press that the app loses leaves a
 * later step waiting until it times out. At the end the order or the refund is checked in what the
 * service holds.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { FIRST_CODE } from '../service/trade/firstDay/orders';
import { placedOrder } from './ordering';
import { expect, test } from './phone';

/** Sooner than this nobody presses what has just come, however often she has been here. */
const SOON_MS = 250;

/**
 * In pixels. A tap is allowed only farther than this from the one before it.
 */
const FAR = 50;

/** Presses each control once, soon after it stands still: whatever is lost, the journey waits for in vain. */
function practisedHand(page: Page) {
  let last = { x: 0, y: 0 };

  return async function press(aim: Locator) {
    // The trial waits until the control is visible, still and uncovered, and scrolls to it, but
    // does not press. The box must be read afterwards, because scrolling moves it.
    await aim.click({ trial: true });
    const { x, y, width, height } = (await aim.boundingBox())!;
    // The middle is tried first, then a fifth and four fifths of the width. For a control 200 wide
    // at x = 100 these are 200, 140 and 260. If the last tap was on the middle, 140 is 60 away and
    // is taken.
    const spots = [0.5, 0.2, 0.8].map((part) => ({ x: x + part * width, y: y + height / 2 }));
    const spot = spots.find((one) => Math.hypot(one.x - last.x, one.y - last.y) > FAR);
    if (!spot) throw new Error('She has just pressed there.');
    await page.waitForTimeout(SOON_MS);
    await page.touchscreen.tap(spot.x, spot.y);
    last = spot;
  };
}

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

const ENGLISH = { as: leaderPhones.approved, record: { language: 'en' } };

test('an order, from Home to Home', async ({ page, open, service }) => {
  const press = practisedHand(page);
  await open(ENGLISH);
  await press(page.getByLabel('Order atta'));
  await press(button(page, 'Asha Mehta: आर्डर करें'));
  await press(page.getByTestId('order_kre_bottom_strip').last());
  await press(button(page, 'One more'));
  await press(page.getByRole('radio', { name: 'Pay online' }));
  await press(page.getByTestId('place-order').last());
  await press(page.getByTestId('payment-paid'));
  const order = await placedOrder(page, service);
  await press(page.getByTestId('leave-to-home'));
  await press(page.getByTestId('Shop'));
  await press(page.getByTestId('Home'));
  await expect(page.getByTestId('Home')).toBeInViewport();
  expect(order).toMatchObject({ payment: 'online' });
});

test('a refund paid, with the customer’s code', async ({ page, open, service }) => {
  const refunds = async () =>
    (await service.book('returns')).filter(({ state }) => state === 'refunded').length;
  const press = practisedHand(page);
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/Refund' });

  // Counted before the first press, so the check needs no fixed number of earlier refunds.
  const before = await refunds();
  await press(button(page, 'कस्टमर को रिफंड करें').first());
  // Turning the question down must leave the refund open, since the same button is needed again.
  await press(button(page, 'अभी नहीं'));
  await press(button(page, 'कस्टमर को रिफंड करें').first());
  await press(button(page, 'हाँ, दे दिए'));
  await press(button(page, /आगे/));
  await press(button(page, /ओके, ठीक है/));
  await page.getByRole('textbox').first().fill(FIRST_CODE);
  await press(button(page, 'वेरीफाई OTP'));
  await expect.poll(refunds).toBe(before + 1);
  await press(button(page, 'वापस जाएं').last());
  await expect(page.getByTestId('Home')).toBeInViewport();
});
