/*
 * Follows leaders as they give the place of their shop: by the device's position, by search, by
 * moving the map, and by writing an address. The browser's geolocation stands for where the leader
 * is, and a test that never sets it plays a refusal. Most outcomes are checked twice, by the
 * screen reached and by the bodies that the service received. Places come from the service's own
 * town, so whether one is served is decided there.
 */
import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { places } from '../service/neighbourhood/town';
import type { RemoteControl } from '../service/remote';
import { swipe } from './finger';
import { expect, test } from './phone';

const SAVE = '/leader/profile/device-coords';
const newLeader = {
  as: leaderPhones.withoutLocation,
  record: { language: 'en', earlyJourney: {} },
};

/**
 * Bodies come in the order of the service's record, so the last one is the latest save.
 */
const bodies = async (service: RemoteControl, path: string) =>
  (await service.requests(path)).map(({ body }) => body);
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const expectHome = (page: Page) => expect(page.getByRole('tab').first()).toBeVisible();

async function standAt(page: Page, { lat, lng }: { lat: number; lng: number }) {
  // The permission and the position belong to the browser context, so they can be set before the
  // app opens and changed while it runs.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: lat, longitude: lng });
}

async function pickPlace(page: Page, query: string, name: RegExp) {
  // The keys go to whatever has the focus, so typing before the field has it would lose the query.
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type(query);
  await button(page, name).click();
  await expect(page.getByRole('textbox')).toBeHidden();
}

test('a leader in a served place gives the location and is let in', async ({
  page,
  service,
  open,
}) => {
  await standAt(page, places.sector14);
  await open(newLeader);
  await button(page, 'Give location').click();

  await expectHome(page);
  // Equality with a list of one also rules out a second save.
  expect(await bodies(service, SAVE)).toEqual([{ latitude: 28.4733, longitude: 77.0452 }]);
});

test('from an unserved place, search and map lead to a served one', async ({
  page,
  service,
  open,
}) => {
  await standAt(page, places.hopeCircus);
  await open(newLeader);
  await button(page, 'Give location').click();
  await button(page, 'Change location').click();
  await expect(page.getByText(/^Hope Circus, Alwar/)).toBeVisible();

  await button(page, 'Search Area or Landmark').click();
  await pickPlace(page, 'sector 14', /^Sector 14/);
  await expect(page.getByText('Sector 14', { exact: true })).toBeVisible();

  // What lay under the closed search takes no touch for half a second.
  await page.waitForTimeout(600);
  // The map follows the finger 70 pixels down, so its centre goes north. The pattern takes 200 to
  // 290 metres.
  await swipe(page, [100, 250], [0, 70]);
  await expect(page.getByText(/^2\d0 m from Sector 14/)).toBeVisible();
  const radius = async () => Number(await page.getByTestId('served-area').getAttribute('r'));
  const before = await radius();
  await page.mouse.move(100, 300);
  await page.mouse.wheel(0, -300);
  // Doubling the radius on the screen halves the metres in a pixel. The drag below must wait for
  // that, as its distance depends on the scale.
  await expect.poll(radius).toBeCloseTo(before * 2, 0);
  await page.mouse.down();
  // Now 70 pixels up lead back south by half the first distance: of some 220 metres about 110
  // remain.
  await page.mouse.move(100, 230, { steps: 4 });
  await page.mouse.up();
  await expect(page.getByText(/^1\d0 m from Sector 14/)).toBeVisible();
  await button(page, 'Use This Location').click();

  await expectHome(page);
  // The 110 metres left over are about 0.001 degrees of latitude, from 28.4733 to 28.4743. Three
  // digits allow 0.0005 either way, some 55 metres. The drags were vertical, so the longitude is
  // held far more tightly.
  expect((await bodies(service, SAVE)).at(-1)).toEqual({
    latitude: expect.closeTo(28.4743, 3),
    longitude: expect.closeTo(77.0452, 5),
  });
});

test('a leader who refuses the permission gets in by searching', async ({ page, open }) => {
  // The position was never granted in this test, so the browser turns the app's request down.
  await open(newLeader);
  await button(page, 'Give location').click();
  await expect(page.getByRole('alertdialog')).toContainText('Please grant us Location permission');
  await button(page, 'Cancel').click();
  await expect(page.getByText('Go to settings and')).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Search Area or Landmark').click();
  await pickPlace(page, 'palam', /^Palam Vihar/);
  await button(page, 'Use This Location').click();
  await expectHome(page);
});

test('a leader moves the shop and writes its new address', async ({ page, service, open }) => {
  await standAt(page, places.palamVihar);
  await open({
    as: leaderPhones.approved,
    record: { language: 'en' },
    link: 'pelorin-leader://pz/TLAddress',
  });
  await button(page, 'Change location').click();
  await button(page, 'Use This Location').click();
  // The pincode comes from the chosen place. Waiting for it keeps the address from being written
  // before the form is filled.
  await expect(page.getByTestId('pincode')).toHaveValue('122017');

  await page.getByTestId('address1').fill('Flat 12, Block C');
  await page.getByTestId('address2').fill('Palam Vihar');
  await page.getByTestId('save_address').click();

  await expectHome(page);
  await expect(page.getByTestId('Map_View')).toHaveCount(0);
  // One request is expected, and fields beyond these four are allowed in it.
  expect(await bodies(service, '/leader/sign-up-team-leader')).toMatchObject([
    { address1: 'Flat 12, Block C', address2: 'Palam Vihar', pincode: '122017', city: 'Gurugram' },
  ]);
});

test('the first address step is reached again after a detour through an unserved place', async ({
  page,
  open,
}) => {
  const earlyJourney = { enableEJ: true, questionAnswered: 3, showAddressScreen: true };
  await standAt(page, places.hopeCircus);
  await open({ as: leaderPhones.inEarlyJourney, record: { language: 'en', earlyJourney } });
  await button(page, /^Change$/).click();
  // The unserved place is accepted by this button but leads to a screen that asks for another.
  await button(page, 'Use This Location').click();

  await expect(button(page, 'Change location')).toBeVisible();
  // The leader has to stand elsewhere before the map opens again, or it would offer the unserved
  // place once more.
  await standAt(page, places.palamVihar);
  await button(page, 'Change location').click();
  await button(page, 'Use This Location').click();

  await expect(page.getByText('Apna address dalein')).toBeVisible();
  // Being covered isn't enough: the map must have left the page, so that the detour leaves nothing
  // behind.
  await expect(page.getByTestId('Map_View')).toHaveCount(0);
  await expect(page.getByText(/^Palam Vihar, Gurugram/)).toBeVisible();
});
