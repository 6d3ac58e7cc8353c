/*
 * Tries the cards of Home, and the rating tips behind a link, in a browser against the local
 * service. A sheet's closing is confirmed by a count of zero, so that the next step doesn't meet
 * it half gone. Shares and events are polled for in the service's outbox, since they can arrive a
 * little after the press.
 */
import type { Locator } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { TIP_CARD } from '../service/pages/cards';
import { linkTo } from '../service/pages/entry';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const sunita = { as: leaderPhones.approved, record: { language: 'en' } };

/** A press on a sheet that is still rising can miss. */
const expectRisen = (sheet: Locator) => expect(sheet).toHaveCSS('opacity', '1');

test('a leader goes through the cards of Home', async ({ page, open, service }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const events = () => service.outbox('event');
  await open(sunita);

  const card = page.getByTestId('store-card');
  // Both amounts must begin with 1 to 9, so a card showing zeros doesn't pass:
  // Sales₹1,240Commission₹85 matches, Sales₹0 doesn't.
  await expect(card).toContainText(/Sales₹[1-9][\d,]+Commission₹[1-9]/);
  await button('Some tips to maintain').click();
  await expect(page.getByTestId('rating-tips')).toContainText('Very Good');
  await expectRisen(page.getByTestId('rating-tips'));
  await button('Close').click();
  await expect(page.getByTestId('rating-tips')).toHaveCount(0);

  await scrollUntil(page, () => page.getByTestId('group-buys').isVisible());
  await page.getByTestId('group-buys').getByRole('button', { name: 'See details' }).first().click();
  const details = page.getByTestId('group-buy-details');
  await expect(details).toContainText('Buy the big pack with your neighbours');
  await expectRisen(details);
  await details.getByRole('button', { name: 'शेयर करें' }).click();
  await expect
    .poll(() => service.outbox('share'))
    .toMatchObject([
      { message: expect.stringContaining('https://shop.'), urls: [expect.any(String)] },
    ]);
  await button('Close').click();

  const tip = page.getByTestId(`web-entity-${TIP_CARD}`);
  await scrollUntil(page, () => tip.isVisible());
  await tip.scrollIntoViewIfNeeded();
  // This message comes from the app's own window and not from the card's frame, so its event must
  // not be passed on. The press inside the iframe below is the genuine one.
  await page.evaluate(() => postMessage({ type: 'event', payload: { eventName: 'Forged' } }));
  await tip.frameLocator('iframe').getByText('I like it').click();
  await expect
    .poll(events)
    .toContainEqual(
      expect.objectContaining({ name: 'Tip Liked', payload: { tip: 'share_early' } }),
    );
  // Checked only after 'Tip Liked' has arrived: the forged message was posted earlier, so it has
  // had its chance to show up.
  expect(await events()).not.toContainEqual(expect.objectContaining({ name: 'Forged' }));

  await scrollUntil(page, () => page.getByText('a ₹500 reward').isVisible());
  await button(/^Refer$/).click();
  await expect.poll(events).toContainEqual(expect.objectContaining({ name: 'Click Refer Link' }));
  expect(await service.outbox('crash')).toEqual([]);
});

test('the rating tips behind a link close by their cross and by either back key', async ({
  page,
  open,
  service,
}) => {
  // The listing opened by the link gets this one banner as its answer, and pressing the banner
  // leads to the rating tips.
  const body = { type: 'BANNER', pl_title: 'Your stars', ...linkTo('PlRating') };
  await service.answer({ method: 'GET', path: '/cms/item', body });
  await open({ ...sunita, link: 'pelorin-leader://pz/DynamicCMSListing/7' });

  // The cross, the keyboard's Escape and the browser's own back. Each pass opens the sheet from
  // the same banner, so a way that went back a page too far would leave the next pass without its
  // button.
  const ways = [
    () => page.getByRole('button', { name: 'Close' }).click(),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
  ];
  for (const close of ways) {
    await page.getByRole('button', { name: 'Your stars' }).click();
    await expectRisen(page.getByTestId('rating-tips'));
    // A press on the sheet's own text must leave it open for the way of closing under test.
    await page.getByText('Deliver orders timely').click();
    await close();
    await expect(page.getByTestId('rating-tips')).toHaveCount(0);
  }
  // The last way has no further pass to prove that the banner is still there. A trial click waits
  // until the button could be pressed, but doesn't press it.
  await page.getByRole('button', { name: 'Your stars' }).click({ trial: true });
});
