/*
 * Follows a day's deliveries from Home: looking up an order, reporting one that failed, and
 * accepting an offer that then counts as a delivery. The tests start from the same signed-in
 * leader and the same stock of orders and offers, which is why fixed counts such as 3 and 4 can be
 * expected. Home is long, so its cards are scrolled to before they are pressed.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { orderIds } from '../service/trade/firstDay/orders';
import { offerIds } from '../service/trade/partnerOffers';
import { expect, test } from './phone';
import { scrollUntil } from './scrolling';

const leader = { as: leaderPhones.approved, record: { language: 'en' } };

const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

const scrollTo = (page: Page, target: Locator) => scrollUntil(page, () => target.isVisible());

/** Timed in the page, so that a loaded machine can't stretch the pause. */
async function tapTwice(target: Locator) {
  // A trial click does everything but the click: it scrolls the control into view and waits until
  // it can be pressed.
  await target.click({ trial: true });
  await target.evaluate(async (control: HTMLElement) => {
    const { x, bottom, width } = control.getBoundingClientRect();
    // Measured once, before the first tap: the middle of the control, 4 pixels above its lower
    // edge.
    const [clientX, clientY] = [x + width / 2, bottom - 4];
    const click = () => new MouseEvent('click', { bubbles: true, clientX, clientY });
    // The element is looked up at each tap, so the second one hits whatever has moved to that
    // spot, as a finger would.
    const tap = () => document.elementFromPoint(clientX, clientY)?.dispatchEvent(click());
    // The timer is set before the first tap, so the work which that tap causes counts within the
    // 350 milliseconds.
    const second = new Promise((resolve) => setTimeout(() => resolve(tap()), 350));
    tap();
    await second;
  });
}

test("a leader goes from today's deliveries to a customer's order", async ({ page, open }) => {
  await open(leader);
  await page.getByTestId('MyDeliveries').click();
  await button(page, 'Delivered: View Details').click();
  await expect(page.getByText("Today's Delivery")).toBeVisible();

  await button(page, 'Packets: 1').first().click();
  await page.getByText(`PKT${orderIds.needsCode}`).click();
  // Closes the list of packets, which would otherwise lie over the customer's address.
  await page.keyboard.press('Escape');

  await page.getByText('House 221, Gali 3').click();
  await expect(page.getByText(String(orderIds.toDeliver)).first()).toBeVisible();
});

test("a leader reports from Home's banner that an order was not delivered", async ({
  page,
  open,
  service,
}) => {
  const card = page.getByTestId(`delivery-${orderIds.toDeliver}`);
  await open(leader);
  await scrollTo(page, button(page, '3 still to deliver'));
  await button(page, '3 still to deliver').click();
  // The banner's number must agree with the cards behind it.
  await expect(button(page, 'डिलीवर्ड')).toHaveCount(3);

  await button(card, 'डिलीवर नहीं हुआ').click();
  await page.getByRole('radio', { name: 'The customer had no cash' }).click();
  await button(page, 'Submit').click();
  await expect(card.getByText('The customer had no cash')).toBeVisible();
  // The card shows the reason in words, while the book keeps it as a code.
  expect(await service.book('orders')).toContainEqual(
    expect.objectContaining({ id: orderIds.toDeliver, notDeliveredReason: 'CX_HAS_NO_CASH' }),
  );
});

test("an accepted offer is a delivery behind Home's card", async ({ page, open }) => {
  await open(leader);
  await scrollTo(page, button(page, 'Deliver next door'));
  await button(page, 'Deliver next door').click();
  await expect(page.getByText('Deliver next door, and earn more')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Read the address first')).toBeVisible();
  await button(page, 'Understood').click();

  // The second tap must not accept the offer that moves up.
  await tapTwice(button(page.getByTestId(`request-${offerIds.fresh}`), 'Accept'));
  await expect(page.getByText('You have accepted the order delivery request.')).toBeVisible();
  await page.keyboard.press('Escape');

  // The three deliveries of the start and the accepted offer make four. Had the second tap
  // accepted another, there would be five.
  await page.getByRole('button', { name: /Deliver(y|ies): 4/ }).click();
  await scrollTo(page, page.getByText('Farida Ansari'));
  await expect(page.getByRole('button', { name: String(offerIds.fresh) })).toBeVisible();
});
