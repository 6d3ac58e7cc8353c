/*
 * Sends two files through the same picker steps on the Kit screen: one that cannot be read as an
 * image, then a generated PNG. After the second it compares what the page shows with the upload
 * that the service recorded.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { expect, test } from './phone';

async function pick(page: Page, name: string, buffer: Buffer) {
  await page.getByRole('button', { name: 'फोटो डालें' }).tap();
  // The wait must begin before the tap that opens the chooser; begun after it, the event could
  // already have passed.
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'गैलरी से' }).tap();
  await (await choosing).setFiles({ name, mimeType: 'image/png', buffer });
}

test('a picked photo is scaled, uploaded without a token and shown from the service', async ({
  page,
  open,
  service,
}) => {
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://Kit' });
  await page.getByRole('tab', { name: 'Device' }).tap();

  await pick(page, 'broken.png', Buffer.from('No picture'));
  await expect(page.getByText('error with uploading image')).toBeVisible();

  const create = { width: 2000, height: 1000, channels: 3, background: 'orange' } as const;
  await pick(page, 'parcel.png', await sharp({ create }).png().toBuffer());
  await expect(page.getByText('1 uploaded')).toBeVisible();
  // The picked picture is 2000 pixels wide, so 700 shows that a scaled copy is displayed.
  await expect(page.locator('img[src*="/media/uploads/"]')).toHaveJSProperty('naturalWidth', 700);

  const uploads = await service.requests('/media/upload-image');
  // The list must match in length too: the unreadable file may not have led to an upload.
  expect(uploads).toMatchObject([{ body: { image: { name: 'parcel.jpg', type: 'image/jpeg' } } }]);
  expect(uploads[0]?.headers.authorization).toBeUndefined();
});
