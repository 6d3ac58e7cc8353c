/*
 * Writes posts for the wall in a browser: one with photos that others see only after approval, and
 * one in which a pasted image gives way to a video. Pictures are made on the spot and the video is
 * fetched from the service. The first test plays three parts in turn, the author, another leader
 * and whoever approves on the service's page, so it keeps their stored state apart.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { videoAddress } from '../service/media/addresses';
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';

const TEXT = 'नया सामान आ गया है';
/**
 * Six colours are one more than the five photos a post may hold, so choosing them all brings up
 * the limit's message.
 */
const COLOURS = ['orange', 'teal', 'purple', 'gold', 'crimson', 'navy'];

/**
 * Several buttons can share a name, and the last in document order is taken.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

async function photoIn(background: string) {
  const create = { width: 800, height: 600, channels: 3, background } as const;
  const buffer = await sharp({ create }).png().toBuffer();
  return { name: `${background}.png`, mimeType: 'image/png', buffer };
}

/**
 * Hands the chooser back and leaves the files to the caller. The wait starts before the press,
 * because the event is not repeated for a late listener.
 */
async function openGallery(page: Page, kind: 'Photo' | 'Video') {
  await button(page, 'Gallery').click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, kind).click();
  return choosing;
}

test('a post with photos reaches another leader once it is approved', async ({
  page,
  open,
  service,
  context,
}) => {
  const post = page.getByRole('article').filter({ hasText: TEXT });
  async function openWall(as: string) {
    await open({ as, record: { language: 'en' } });
    await page.getByTestId('StreamStack').click();
    await expect(page.getByRole('article').first()).toBeVisible();
  }

  await openWall(leaderPhones.approved);
  await page.getByRole('button', { name: /Post$/ }).first().click();
  await page.getByRole('textbox').fill(TEXT);
  await (await openGallery(page, 'Photo')).setFiles(await Promise.all(COLOURS.map(photoIn)));
  await expect(page.getByText('You can only upload 5 photos')).toBeVisible();
  await button(page, 'Post').click();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  // The author sees the post before it is approved, while the next leader must not.
  await openWall(leaderPhones.approved);
  await expect(post).toBeVisible();
  // Clears the author's stored state, which would otherwise still be there when the next leader
  // opens the app.
  await page.evaluate(() => localStorage.clear());

  await openWall(leaderPhones.feeWaived);
  await expect(post).toHaveCount(0);
  const phonePage = await context.newPage();
  await phonePage.setViewportSize({ width: 1400, height: 900 });
  // This page shares localStorage with the first, as both belong to one context. An app running
  // here could change the leader's state, so whatever lies under /app/ is kept from loading.
  await phonePage.route('**/app/**', (route) => route.abort());
  await phonePage.goto(service.origin);
  await phonePage.getByText('Posts', { exact: true }).click();
  const row = phonePage.getByRole('row').filter({ hasText: TEXT });
  await row.getByRole('button', { name: 'Approve' }).click();
  await expect(row).toHaveCount(0);
  await phonePage.close();

  await openWall(leaderPhones.feeWaived);
  const pictures = post.locator('img[src*="/media/uploads/"]');
  await expect(pictures).toHaveCount(5);
  // naturalWidth is 0 until a picture has loaded, so 800, the width photoIn gave it, shows that it
  // arrived and was not scaled down.
  await expect(pictures.first()).toHaveJSProperty('naturalWidth', 800);
});

test('a pasted image gives way to a video, which plays and is posted', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved, record: { language: 'en' } });
  await page.getByTestId('StreamStack').click();
  await page.getByRole('button', { name: /Post$/ }).first().click();
  // The argument is serialised on its way into the page, so the picture travels as a list of
  // numbers and is made into bytes and a file again there.
  await page.getByRole('textbox').evaluate(
    (field, bytes) => {
      const clipboardData = new DataTransfer();
      clipboardData.items.add(
        new File([new Uint8Array(bytes)], 'smile.png', { type: 'image/png' }),
      );
      field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
    },
    [...(await photoIn('gold')).buffer],
  );
  await expect(button(page, 'Remove the GIF')).toBeVisible();

  const buffer = await (await page.request.get(videoAddress(service.origin, 'landscape'))).body();
  await (
    await openGallery(page, 'Video')
  ).setFiles({ name: 'shop.mp4', mimeType: 'video/mp4', buffer });
  const video = page.locator('video[src^="blob:"]');
  // A time above 0 shows that the video really plays, not just that its element is there.
  await expect
    .poll(() => video.evaluate((one: HTMLVideoElement) => one.currentTime))
    .toBeGreaterThan(0);
  // Nothing was typed, so the post goes out with '_blank' as its content, and with the video as
  // its one attachment.
  await button(page, 'Post').click();
  await expect
    .poll(() => service.requests('/wall/v2/community/post'))
    .toMatchObject([
      { status: 200, body: { content: '_blank', attachments: [{ type: 'video' }] } },
    ]);
  // The image that the video replaced must be deleted from the service, and only once.
  expect(await service.requests('/media/delete-image')).toHaveLength(1);
});
