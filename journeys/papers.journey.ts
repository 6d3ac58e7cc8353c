import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { chooseInMenu, logOut } from './menu';
import { expect, test } from './phone';
import { signIn } from './signIn';

const { approved, busy } = leaderPhones;
const button = (page: Page, name: string) => page.getByRole('button', { name });
const storedPhotos = (page: Page) => page.locator('img[src*="/uploads/private-"]');
const localCopies = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('kyc_')));

async function openForm(page: Page) {
  await chooseInMenu(page, 'KYC डिटेल्स');
  await expect(page.getByTestId('enter_PAN')).toBeVisible();
  await expect(page.getByText('कृपया प्रतीक्षा करें')).toHaveCount(0);
}

async function addPhoto(page: Page, slot: string) {
  await page.getByTestId(slot).tap();
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'गैलरी से').tap();
  const create = { width: 400, height: 300, channels: 3, background: 'teal' } as const;
  const buffer = await sharp({ create }).png().toBuffer();
  await (await choosing).setFiles({ name: 'paper.png', mimeType: 'image/png', buffer });
  await expect(page.getByTestId(slot)).toHaveCount(0);
}

async function fillAadhaar(page: Page) {
  await page.getByTestId('enter_aadhar').fill('123412341234');
  await addPhoto(page, 'aadhar_front');
  await addPhoto(page, 'aadhar_back');
}

async function submit(page: Page) {
  await button(page, 'सबमिट करें').tap();
  await button(page, 'Okay').tap();
  await expect(page.getByTestId('KYC-container')).toHaveCount(0);
}

test('a leader hands in everything, has one item rejected, and fills its section again', async ({
  page,
  open,
  service,
}) => {
  await open({ as: approved });
  await openForm(page);
  await addPhoto(page, 'user_photo');
  await fillAadhaar(page);
  await page.getByTestId('enter_PAN').fill('ABCDE1234F');
  await addPhoto(page, 'pan_image');
  await page.getByRole('radio', { name: 'नहीं' }).tap();
  await expect(button(page, 'सबमिट करें')).toBeDisabled();
  await addPhoto(page, 'address_document');
  await submit(page);
  expect(await localCopies(page)).toEqual([]);

  await service.reviewPapers(approved, {
    item: 'aadhar_back',
    verdict: 'REJECTED',
    comment: 'फोटो धुंधली है',
  });
  await service.reviewPapers(approved, { verdict: 'VERIFIED' });
  await openForm(page);
  await expect(page.getByText('फोटो धुंधली है')).toBeVisible();
  await expect(page.getByTestId('enter_aadhar')).toHaveValue('');
  await expect(page.getByTestId('enter_PAN')).not.toBeEditable();
  await fillAadhaar(page);
  await submit(page);

  await openForm(page);
  await expect(page.getByText('वेरिफिकेशन प्रोसेस में है')).toBeVisible();
  await expect(storedPhotos(page)).toHaveCount(5);
  await expect(button(page, 'सबमिट करें')).toHaveCount(0);
});

test('what is entered again after a rejection waits for its leader, and not for the next', async ({
  page,
  open,
  service,
}) => {
  const rejected = [{ kyc_item_name: 'user_photo', kyc_status: 'REJECTED' }];
  await service.answer({ method: 'GET', path: '/leader/get-kyc', body: rejected, times: 2 });
  await open({ as: approved });
  await openForm(page);
  await fillAadhaar(page);
  await button(page, 'फोटो हटाएं: बैक साइड की फोटो').tap();
  await expect(storedPhotos(page)).toHaveCount(1);
  await button(page, 'वापस जाएं').tap();

  await openForm(page);
  await expect(page.getByTestId('enter_aadhar')).toHaveValue('123412341234');
  await expect(storedPhotos(page)).toHaveJSProperty('naturalWidth', 400);
  await button(page, 'वापस जाएं').tap();
  await logOut(page);
  expect(await localCopies(page)).toEqual([]);

  await signIn(page, service, busy);
  await openForm(page);
  await expect(page.getByTestId('enter_aadhar')).toHaveValue('');
  await expect(storedPhotos(page)).toHaveCount(0);
});
