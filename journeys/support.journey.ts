/*
 * Walks through the help section as a leader would: raising a ticket, talking in it, rating it,
 * cancelling it, and asking to return after removal. The tests press what the screens offer and
 * compare the outcome with the service's own book of tickets. Where the other side has to act, by
 * answering a ticket or approving a leader, the test does so through the service while the app is
 * open. Some labels are Hindi even with the English record, so they are matched as they appear.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { ticketIds } from '../service/support/firstTickets';
import { orderIds } from '../service/trade/firstDay/orders';
import { expect, test } from './phone';

const ENGLISH = { as: leaderPhones.approved, record: { language: 'en' } };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * The same text can also stand in a hidden part of the page; the filter leaves the places that are
 * displayed.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function pickPhoto(page: Page, source: string) {
  // The wait begins before the tap, because a file chooser that opens earlier than the wait would
  // be missed.
  const choosing = page.waitForEvent('filechooser');
  await button(page, source).tap();
  const create = { width: 400, height: 300, channels: 3, background: 'orange' } as const;
  const buffer = await sharp({ create }).png().toBuffer();
  await (await choosing).setFiles({ name: 'parcel.png', mimeType: 'image/png', buffer });
  // Returns once a picture from the uploads is displayed, so the caller can submit or send
  // straight away.
  await expect(page.locator('img[src*="/media/uploads/"]').last()).toBeVisible();
}

test('from the help button over a topic, an order and a form with a photo to the ticket', async ({
  page,
  open,
  service,
}) => {
  await open(ENGLISH);
  await button(page, 'Help').tap();
  await button(page, 'Orders and deliveries').tap();
  await button(page, 'Goods were damaged or missing').tap();
  await page.getByPlaceholder('Search order').fill(String(orderIds.returnable));
  await button(page, `Select Order ${orderIds.returnable}`).tap();
  await page.getByLabel('What happened?').fill('The ghee leaked');
  await button(page, 'फोटो डालें').tap();
  await pickPhoto(page, 'गैलरी से');
  await button(page, 'Submit').tap();

  await expect(page.getByText('Your problem has been registered')).toBeVisible();
  // The newest ticket is the last in the book; the number on the page must be that one's.
  const ticket = (await service.book('tickets')).at(-1);
  await expect(page.getByText(`your ticket number is: ${ticket?.ticket_id}`)).toBeVisible();
  await button(page, 'View registered issue').tap();
  await expect(page.getByRole('tab', { name: 'Full info' })).toBeVisible();
  await expect(shown(page, 'The ghee leaked').last()).toBeVisible();
  // A picture that failed to load has a natural width of 0. 400 is the width made in `pickPhoto`,
  // so the uploaded file itself is shown.
  await expect(page.locator('img[src*="/media/uploads/"]').last()).toHaveJSProperty(
    'naturalWidth',
    400,
  );
  await page.getByRole('tab', { name: 'Full info' }).tap();
  await expect(shown(page, `Order Number - ${orderIds.returnable}`)).toBeVisible();
});

test('a raised ticket gets a reply with a photo, an answer, its solution and a low rating', async ({
  page,
  open,
  service,
}) => {
  await open({ ...ENGLISH, link: 'pelorin-leader://open?app_screen=SupportTree' });
  await button(page, 'Trouble with the app').tap();
  await button(page, 'Call me to explain the app').tap();
  await button(page, 'View registered issue').tap();

  await button(page, 'Attach a photo').tap();
  await pickPhoto(page, 'गैलरी');
  // 20 characters and 90 more make a word of 110 without a break, which cannot fit on one line of
  // a phone. The `<` in the message must come out as plain text.
  const address = `https://example.com/${'a'.repeat(90)}`;
  await page.getByPlaceholder('यहाँ मैसेज लिखें').fill(`After 5 < 6 pm\n${address}`);
  await button(page, 'Send').tap();
  await expect(page.getByPlaceholder('यहाँ मैसेज लिखें')).toHaveValue('');
  const written = page.getByText(`After 5 < 6 pm\n${address}`, { exact: true });
  await expect(written).toBeVisible();
  // The long word has to wrap inside its bubble: on a page 360 wide the limit is 288.
  expect((await written.boundingBox())!.width).toBeLessThan(0.8 * page.viewportSize()!.width);
  await expect(page.locator('img[src*="/media/uploads/"]')).toHaveCount(1);

  // Read after the message has been sent, so `conversations` already holds it and goes back
  // unchanged behind the new answer.
  const { ticket_id, conversations } = (await service.book('tickets')).at(-1)!;
  const now = new Date().toISOString();
  const answer = { created_at: now, body: 'We called you.' };
  await service.setTicket(ticket_id, {
    conversations: [answer, ...conversations],
    resolved_at: now,
  });
  await button(page, 'Back').tap();
  await expect(page.getByRole('heading', { name: 'All Tickets' })).toBeVisible();
  // The ticket was resolved while its own screen was open. The list must show the new state, in
  // the same button as the number.
  await button(page, new RegExp(`${ticket_id}.*साल्व्ड`)).tap();
  await expect(page.getByText('We called you.')).toBeVisible();
  await button(page, 'Back').tap();

  // Waits until the ticket's screen is gone, so that the rating is given in the list.
  await expect(page.getByText('We called you.')).toBeHidden();
  await button(page, 'Bad').first().tap();
  await page.getByText("What you don't like ?").tap();
  await page.getByRole('checkbox', { name: 'It took too long' }).tap();
  await button(page, 'Submit').tap();
  await expect(page.getByText('Thank you!')).toBeVisible();
  await button(page, 'Close').tap();
  await expect(button(page, 'Change your rating').first()).toBeVisible();
  await expect(button(page, 'Filter')).toBeVisible();
  // The press on Bad arrives as rating 2, and the ticked sentence as its code.
  expect((await service.book('tickets')).at(-1)).toMatchObject({
    rating: 2,
    reasons: ['TOO_SLOW'],
  });
});

test('a cancelled ticket shows so in the root list, and under its filter', async ({
  page,
  open,
}) => {
  await open({ ...ENGLISH, link: 'pelorin-leader://open?app_screen=SupportTree' });
  await button(page, /A delivery is late/).tap();
  await button(page, 'Cancel Ticket').tap();
  await button(page, 'Yes').tap();
  await expect(button(page, /A delivery is late.*कैंसिल्ड/)).toBeVisible();

  await button(page, 'View all').tap();
  // The wheel acts on what lies under the pointer, hence the move first. The limit of 500 ms ends
  // a round soon if the ticket is not there yet, and `toPass` scrolls again.
  await expect(async () => {
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 2000);
    await expect(shown(page, String(ticketIds.ratedLow))).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, 'Filter').tap();
  await page.getByRole('radio', { name: 'Cancelled' }).tap();
  await expect(button(page, /Ticket number/)).toHaveCount(2);
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'Processing' }).click();
  // With an array of one, exactly one ticket may be left, and it must be the waiting one.
  await expect(button(page, /Ticket number/)).toHaveText([new RegExp(`${ticketIds.waiting}`)]);
});

test('a removed leader asks to come back, is approved, and reaches Home at the next start', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.discarded, record: ENGLISH.record });
  await button(page, 'टिकट रेज करें').tap();
  await page.getByRole('checkbox').tap();
  await button(page, 'Submit').tap();
  await button(page, 'Okay').tap();
  await expect(page.getByRole('heading', { name: 'माफ़ कीजिये !' })).toBeVisible();

  // The request must have reached the service before it can be approved there.
  const leaders = await (await page.request.get(`${service.origin}/_local/leaders`)).json();
  expect(leaders).toContainEqual(
    expect.objectContaining({ phone: leaderPhones.discarded, awaitsApproval: true }),
  );
  // The approval happens outside the app, and the reload is the next start that picks it up. The
  // Help button stands for Home.
  await page.request.post(`${service.origin}/_local/leaders/${leaderPhones.discarded}/approval`);
  await page.reload();
  await expect(button(page, 'Help')).toBeVisible();
});
