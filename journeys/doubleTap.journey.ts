/*
 * Checks that a quick second tap doesn't act on something that has just slid under the finger, and
 * that a deliberate one still counts. The tests with a finger aim at a spot, stop the page's clock
 * and then move it by counted milliseconds between taps. For this the clock must be installed
 * before the app is opened, so that the app's timers run on it. The outcome is read from the
 * service's request log or from the screen. The tests without a finger run in real time.
 */
import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { places } from '../service/neighbourhood/town';
import type { RemoteControl } from '../service/remote';
import { orderIds } from '../service/trade/firstDay/orders';
import { chooseInMenu } from './menu';
import { openCart, orderButton } from './ordering';
import { expect, slidingScreen, test } from './phone';
import { scrollUntil } from './scrolling';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/**
 * A finger that stays over a button, and the app's clock, which stands still between its taps:
 * so half a second is half a second on any machine.
 */
async function fingerOver(page: Page, aim: Locator, end: 'left' | 'right' = 'left') {
  // A trial click goes through the checks of a click without pressing, so the button is in view,
  // at rest and uncovered when its box is measured.
  await aim.click({ trial: true });
  const { x, y, width } = (await aim.boundingBox())!;
  // The spot lies 20 pixels in from the chosen end and 20 below the top. With x = 100 and width =
  // 200, the left end gives 120 and the right end 280. It stays there when the button moves, and
  // that is what lets another control come under it.
  const spot = [end === 'left' ? x + 20 : x + width - 20, y + 20] as const;
  // From here on a screen slides only as far as the clock is moved.
  await page.removeLocatorHandler(slidingScreen(page));
  // The clock can't be stopped at a moment that has already passed, so it jumps one second ahead
  // and stands. After that it moves just when a test asks for it.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

  const passMs = (ms: number) => page.clock.runFor(ms);
  return {
    tap: () => page.touchscreen.tap(...spot),
    passMs,
    /** Until whatever a press has started has reached the service. */
    async settle() {
      // Ten rounds give the app 500 ms of its own time and the network about as much real time.
      // Both are needed: the first fires the app's timers, the second lets requests and answers
      // travel. Tests that count pauses have to add these 500 ms.
      for (let step = 0; step < 10; step++) {
        await passMs(50);
        await page.waitForTimeout(50);
      }
    },
    // The clock moves one step before each look, so some time passes even if the condition already
    // holds. Without the steps, anything that waits for a timer would not come at all.
    until: (isSo: () => Promise<boolean>, stepMs = 16) =>
      expect.poll(() => passMs(stepMs).then(isSo)).toBe(true),
  };
}

/** Presses where she pressed before, as soon as `next` has come there, until it has stood in view. */
async function pressOnAndOn(finger: Awaited<ReturnType<typeof fingerOver>>, next: Locator) {
  await finger.until(() => next.isVisible());
  // The pauses add up, so the taps fall 0, 300 and 700 ms after the next control has been seen.
  for (const ms of [0, 300, 400]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await finger.settle();
}

test('the press that opened a cart does not order it when it has come', async ({
  page,
  open,
  service,
}) => {
  const orders = () => service.requests('/leader/create-order-2');
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  await service.deliver({ kind: 'screen', name: 'Search', params: {} });
  const finger = await fingerOver(page, button(page, 'ऑर्डर करें').last());

  await finger.tap();
  await pressOnAndOn(finger, orderButton(page));
  expect(await orders()).toEqual([]);

  // Together with the 500 ms of settling, a full second has gone by since the last early tap, and
  // now the press has to order.
  await finger.passMs(500);
  await finger.tap();
  // The clock is pushed on with each look, because the request may still wait for a timer.
  await expect.poll(() => finger.passMs(100).then(orders)).toHaveLength(1);
});

test('taps on the busy order button do not order what was added meanwhile', async ({
  page,
  open,
  service,
}) => {
  const orders = () => service.requests('/leader/create-order-2');
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  // The answer is held back for eight seconds, so the first order is still on its way while the
  // second product is added.
  await service.answer({ method: 'POST', path: '/leader/complete-order-3', delayMs: 8000 });
  await orderButton(page).tap();
  await button(page, 'वापस जाएं').last().tap();
  await openCart(page, service, { products: { 'sunehri-desi-ghee-200ml': 1 } });
  // The button itself is busy, and can't be aimed at.
  const finger = await fingerOver(page, orderButton(page).locator('..'), 'right');

  await finger.tap();
  // What she has added waits in a strip, just there.
  const placed = page.getByTestId('order-number').first();
  await pressOnAndOn(finger, placed);
  await expect(placed).toBeInViewport();
  // The one request is that of the first tap. Had a later tap been taken, the added product would
  // have made a second.
  expect(await orders()).toHaveLength(1);
});

test('the press that chose a place does not save the old address for it', async ({
  page,
  open,
  service,
}) => {
  const { lat: latitude, lng: longitude } = places.palamVihar;
  // Both the permission and the position are set before the app opens, so that it can find the new
  // place.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude, longitude });
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/TLAddress' });
  await button(page, 'लोकेशन बदलें').tap();
  const finger = await fingerOver(page, button(page, 'यही लोकेशन चुनें'));

  await finger.tap();
  await pressOnAndOn(finger, page.getByTestId('save_address'));
  expect(await service.requests('/leader/sign-up-team-leader')).toEqual([]);
});

test('a second press on a contact means the same one, however many there are', async ({
  page,
  open,
  service,
}) => {
  const created = () => service.requests('/leader/create-tl-user');
  // The names run from Contact 100 to Contact 349 and the numbers from 9100000000 upwards. With
  // three digits in every name, Contact 103 can't be part of a longer one.
  const contacts = Array.from({ length: 250 }, (_, nth) => ({
    name: `Contact ${nth + 100}`,
    phone: String(9_100_000_000 + nth),
  }));
  await service.setPhoneBook({ permission: 'granted', contacts });
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://open?app_screen=Customer' });
  const finger = await fingerOver(page, button(page, 'Contact 103: आर्डर करें'));

  await finger.tap();
  await expect.poll(() => finger.passMs(100).then(created)).toHaveLength(1);
  // However the list has changed beneath the finger, three more taps on the same spot must create
  // no second customer.
  for (const ms of [0, 300, 600]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await finger.settle();
  expect(await created()).toHaveLength(1);
  // From here the clock runs by itself, so the way to Home can finish without further steps.
  await page.clock.resume();
  await expect(page.getByTestId('Home')).toBeVisible();
  await expect(page.getByTestId('home_visivle').getByText('Contact 103')).toBeVisible();
});

// A row holds the word for the title, the screen to open, the button to press and the pattern of
// the request that counts as done.
for (const [what, link, name, write] of [
  ['customer', 'DeliveryReturn', 'डिलीवरी मार्क करें', /as-delivered|mark-picked/],
  ['offer', 'BrownLogistics', 'एक्सेप्ट', /brown-logistics\/accept$/],
] as const) {
  test(`the next ${what} that slides under the finger takes no press for half a second`, async ({
    page,
    open,
    service,
  }) => {
    const writes = async () =>
      (await service.requests()).filter(({ path }) => write.test(path)).length;
    await service.answer({ path: '/leader/brown-logistics/config', body: {}, times: 10 });
    await page.clock.install();
    await open({ as: leaderPhones.approved, link: `pelorin-leader://pz/${link}` });

    const offered = button(page, name);
    const finger = await fingerOver(page, offered.first());
    // One entry fewer than this means that the pressed one has gone and the next has moved up.
    const before = await offered.count();
    await finger.tap();
    await finger.until(async () => (await offered.count()) < before);
    // The taps fall 0, 300 and 450 ms after that, all of them inside the half second.
    for (const ms of [0, 300, 150]) {
      await finger.passMs(ms);
      await finger.tap();
    }
    await finger.settle();
    expect(await writes()).toBe(1);

    // After the 500 ms of settling the same spot takes a press again, and the second entry is
    // written.
    await finger.tap();
    await finger.until(async () => (await writes()) === 2);
  });
}

test('the second tap on "add" adds no stranger who slides there', async ({
  page,
  open,
  service,
}) => {
  const added = async () => (await service.requests('/leader/pl-jodo')).length;
  const add = button(page, 'जोड़ें').first();
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/PzoCx' });
  // The first press only warns.
  await add.tap();
  await button(page, 'ठीक है').tap();
  const finger = await fingerOver(page, add);

  await finger.tap();
  // Once Pooja Rawat is gone, the stranger after her can stand under the finger. The taps that
  // follow come 0, 300 and 450 ms later and must add nobody.
  await finger.until(() => page.getByText('Pooja Rawat', { exact: true }).isHidden());
  for (const ms of [0, 300, 150]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await finger.settle();
  expect(await added()).toBe(1);

  // Settling has used up the rest of the wait, so this press may add the second stranger.
  await finger.tap();
  await finger.until(async () => (await added()) === 2);
});

test('a call meant for the next customer reaches no other, though the list has loaded again', async ({
  page,
  open,
  service,
}) => {
  const calls = async () => (await service.outbox('link')).map(({ url }) => url);
  const lists = async () =>
    (await service.requests()).filter(({ path }) =>
      path.endsWith('todays-details/wallet-balance-expiry'),
    ).length;
  const record = { language: 'en' };
  await page.clock.install();
  await open({ as: leaderPhones.approved, record, link: 'pelorin-leader://pz/PlTasks' });
  await button(page, /wallet amount is about to expire/).tap();
  // The finger is aimed at the next customer before the first one is called, so its spot dates
  // from the list as it was before it loaded again.
  const next = page.getByRole('article').filter({ hasText: 'बबीता सैनी' });
  const finger = await fingerOver(page, next.getByRole('button', { name: 'Call' }));
  // Counted just before the call, so a higher number later on means a list that was loaded after
  // it.
  const loaded = await lists();

  await button(page, 'Call').first().tap();
  const goOn = button(page, 'Continue the Task');
  await finger.until(() => goOn.isVisible(), 100);
  await goOn.tap();
  await finger.until(async () => (await lists()) > loaded, 100);
  await finger.settle();
  await finger.tap();
  await finger.settle();
  // The first number belongs to the button at the top, the second to the customer under the
  // finger. Two entries in this order rule out a call to anyone else.
  expect(await calls()).toEqual(['tel:+919000000104', 'tel:+919000000106']);
});

test('the second tap on an answer gives none to the question that slides there', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.inQuestionnaire, record: { language: 'en', gender: 'female' } });
  const finger = await fingerOver(page, button(page, 'Submit'));
  const answers = page
    .getByRole('radiogroup', { name: 'What do you do at present?' })
    .getByRole('radio');
  // A radio must belong to this question and be checked as well, so answers to other questions
  // don't count.
  const given = answers.and(page.getByRole('radio', { checked: true }));

  await finger.tap();
  await finger.passMs(850);
  await finger.tap();
  await finger.settle();
  // No checked answer would also be found before the question has come, so its radios have to be
  // there first.
  await expect(answers).not.toHaveCount(0);
  await expect(given).toHaveCount(0);
  // With the 500 ms of settling, 1300 ms have passed since the last tap, and the next one has to
  // choose an answer.
  await finger.passMs(800);
  await finger.tap();
  await finger.passMs(100);
  await expect(given).toHaveCount(1);
});

test('a closing question keeps the taps that fall on it', async ({ page, open }) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/Refund' });
  const finger = await fingerOver(page, button(page, 'कस्टमर को रिफंड करें').first());
  const no = button(page, 'अभी नहीं');

  await finger.tap();
  await finger.passMs(1200);
  await no.tap();
  await expect(no).toHaveCount(0);
  // It slides out, then the button beneath stands in view.
  for (const ms of [300, 700]) {
    // The taps fall 300 and 1000 ms after the question was closed, and neither may open it again.
    await finger.passMs(ms);
    await finger.tap();
    await expect(no).toHaveCount(0);
  }
  // This one comes 1200 ms after the closing but a mere 200 ms after the last tap, and it counts.
  // So an ignored tap doesn't start the wait over.
  await finger.passMs(200);
  await finger.tap();
  await expect(no).toBeVisible();
});

test('a question that a tap has closed leaves the rest of the screen to the next tap', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/Refund' });
  const refunds = button(page, 'कस्टमर को रिफंड करें');
  const finger = await fingerOver(page, refunds.last());
  const no = button(page, 'अभी नहीं');

  await finger.tap();
  await finger.passMs(600);
  await no.tap();
  await expect(no).toHaveCount(0);
  // At the last refund button 100 ms are enough, whereas the first one in the test before still
  // refused a tap after a full second.
  await finger.passMs(100);
  await finger.tap();
  await finger.passMs(100);
  await expect(no).toBeVisible();
});

test('the second tap on a way out meets no button of the screen beneath', async ({
  page,
  open,
  service,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  await orderButton(page).tap();
  const finger = await fingerOver(page, page.getByTestId('leave-to-home'));
  const menu = page.getByTestId('hamburger_drawer_view');

  await finger.tap();
  await finger.until(async () => !(await page.getByTestId('leave-to-home').isVisible()));
  // Taps at 0, 300 and 700 ms fall on the screen beneath, and at 1000 ms the menu must still be
  // out of view.
  for (const ms of [0, 300, 400]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await finger.passMs(300);
  await expect(menu).not.toBeInViewport();

  // Now 600 ms have passed since the last early tap, so the next may open the menu.
  await finger.passMs(300);
  await finger.tap();
  // The menu slides in on the page's clock, so the clock has to run again before it can come into
  // view.
  await page.clock.resume();
  await expect(menu).toBeInViewport();
});

test('"back" may follow "back" after 0.3 seconds, but not as a double tap', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/DeliveryReturn' });
  await button(page, 'ऑर्डर 480112 खोलें').tap();
  const finger = await fingerOver(page, button(page, 'वापस जाएं').last());
  const home = page.getByTestId('Home');

  await finger.tap();
  // Counted from the first tap, the second falls at 250 ms and is dropped, which the look at 270
  // ms confirms. The third falls at 320 ms and leads to Home.
  await finger.passMs(250);
  await finger.tap();
  await finger.passMs(20);
  await expect(home).not.toBeInViewport();
  await finger.passMs(50);
  await finger.tap();
  await finger.passMs(500);
  await expect(home).toBeInViewport();
});

test('who has pressed elsewhere on a new screen has seen what lies where she pressed before', async ({
  page,
  open,
  service,
}) => {
  const orders = () => service.requests('/leader/create-order-2');
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  await service.deliver({ kind: 'screen', name: 'Search', params: {} });
  const finger = await fingerOver(page, button(page, 'ऑर्डर करें').last());

  await finger.tap();
  await finger.until(() => orderButton(page).isVisible());
  await finger.passMs(400);
  await finger.tap();
  // The clock stands still between this tap and the next, so no waiting helps the order through.
  // The press elsewhere is the only thing that sets this test apart from the one where the same
  // spot refuses.
  await page.getByRole('radio', { name: 'ऑनलाइन पेमेंट' }).tap();
  await finger.tap();
  await expect.poll(() => finger.passMs(100).then(orders)).toHaveLength(1);
});

test('plus takes a press at once where "add" has just stood', async ({ page, open, service }) => {
  // Home gets a single shelf of products, so the first button to buy belongs to it.
  const shelf = { list_items: [{ id: 1002, type: 'PL_NON_INVENTORY_SKU_LIST' }] };
  await service.answer({ method: 'GET', path: '/cms/home-page-2', body: shelf });
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  const buy = button(page, 'अभी खरीदें').first();
  await scrollUntil(page, () => buy.isVisible());
  await buy.click();
  // The right end is chosen because that is where plus appears once the product has been added.
  const finger = await fingerOver(page, page.getByTestId('add_product_to_cart'), 'right');

  await finger.tap();
  await finger.until(() => button(page, 'एक बढ़ाएं').isVisible());
  // No pause is put before this tap, and the quantity of 2 shows that it was taken.
  await finger.tap();
  await expect(page.getByText('2', { exact: true })).toBeVisible();
});

test('the second tap on the last "one less" takes none of the product that slides there', async ({
  page,
  open,
  service,
}) => {
  const products = { 'kolhu-desi-ghee-500ml': 1, 'sunehri-chakki-atta-5kg': 1 };
  const lines = page.getByTestId('cart-line');
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service, { products });
  const finger = await fingerOver(page, button(page, 'एक कम करें').first());

  await finger.tap();
  // So long the cart waits for further taps before it sends them.
  await finger.passMs(500);
  // One line left means that the first product is gone and the other can move up under the finger.
  await finger.until(async () => (await lines.count()) === 1);
  // Taps at 0, 300 and 450 ms must leave the quantity of the remaining product at 1.
  for (const ms of [0, 300, 150]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await expect(lines.getByText('1', { exact: true })).toBeVisible();

  // At 550 ms the press counts again. The stopped clock also holds back the sending, so the line
  // can still be seen with its 0.
  await finger.passMs(100);
  await finger.tap();
  await expect(lines.getByText('0', { exact: true })).toBeVisible();
});

test('a question takes its answer at once, but not where she has just pressed', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://pz/Refund' });
  const finger = await fingerOver(page, button(page, 'कस्टमर को रिफंड करें').first());
  const no = button(page, 'अभी नहीं');

  await finger.tap();
  await expect(no).toBeVisible();
  // The dimmed screen around the question would close it.
  for (const ms of [300, 400, 400]) {
    // The taps fall 300, 700 and 1100 ms after the one that opened the question, and it has to
    // outlast them all.
    await finger.passMs(ms);
    await finger.tap();
    await expect(no).toBeVisible();
  }
  // At 1200 ms the same spot is free again, and a tap beside the question closes it.
  await finger.passMs(100);
  await finger.tap();
  await expect(no).toHaveCount(0);
});

test('a second tap on a reason means the same one, though the page scrolls on', async ({
  page,
  open,
}) => {
  const order = `pelorin-leader://pz/OrderDetails/${orderIds.returnable}`;
  await open({ as: leaderPhones.approved, record: { language: 'en' }, link: order });
  await button(page, 'रिटर्न').first().tap();
  const reason = page.getByRole('radio', { name: 'It is damaged' });
  await reason.click({ trial: true });
  // The place is measured before the first tap and used for both, since the page is going to
  // scroll away beneath it.
  const { x, y } = (await reason.boundingBox())!;

  await page.touchscreen.tap(x + 20, y + 20);
  await page.waitForTimeout(200);
  await page.touchscreen.tap(x + 20, y + 20);
  // The reason must have moved up by more than 40 pixels. Otherwise the second tap would have met
  // the same radio anyway and proved nothing.
  await expect.poll(async () => (await reason.boundingBox())!.y).toBeLessThan(y - 40);
  await expect(reason).toBeChecked();
});

test('ten deliveries, each pressed half a second after it has come, are ten marks', async ({
  page,
  open,
  service,
}) => {
  const ofPath = async (path: RegExp) =>
    (await service.requests()).filter((request) => path.test(request.path)).length;
  const marks = () => ofPath(/mark-cx-order-as-delivered/);
  const lists = () => ofPath(/deliveries-pickups$/);
  const next = button(page, 'डिलीवरी मार्क करें').first();
  await page.clock.install();
  await open({ as: leaderPhones.busy, link: 'pelorin-leader://pz/DeliveryReturn' });
  const finger = await fingerOver(page, next);
  for (let nth = 1; nth <= 10; nth++) {
    const loaded = await lists();
    await next.scrollIntoViewIfNeeded();
    // The button is measured anew for every delivery, because scrolling and the shorter list move
    // it. From the finger just the clock is used here, not its spot.
    const { x, y } = (await next.boundingBox())!;
    await page.touchscreen.tap(x + 20, y + 20);
    await finger.until(async () => (await lists()) > loaded);
    await finger.settle();
    // Settling and this make 600 ms since the new list was loaded, a little more than the half
    // second that a press has to wait.
    await finger.passMs(100);
    expect(await marks()).toBe(nth);
  }
});

for (const ms of [300, 450]) {
  test(`a second tap ${ms} ms after the first marks no other delivery`, async ({
    page,
    open,
    service,
  }) => {
    const marks = async () =>
      (await service.requests()).filter(({ path }) => path.includes('as-delivered')).length;
    await page.clock.install();
    await open({ as: leaderPhones.busy, link: 'pelorin-leader://pz/DeliveryReturn' });
    // A late one: its customer moves on to those who are not.
    const late = page.getByTestId('delivery-entry').filter({ hasText: 'देरी' }).first();
    const finger = await fingerOver(page, late.getByRole('button', { name: 'डिलीवरी मार्क करें' }));
    await finger.tap();
    await finger.until(async () => (await marks()) === 1);
    for (let tap = 0; tap < 2; tap++) {
      await finger.passMs(ms / 3);
      await finger.tap();
    }
    // Whatever the extra taps may have started gets time to reach the service before the marks are
    // counted.
    await finger.settle();
    expect(await marks()).toBe(1);
  });
}

// A row holds the name for the title, the way to the screen, the control whose place is watched
// and the banner that comes late.
for (const [screen, show, control, banner] of [
  [
    'cart',
    (page: Page, service: RemoteControl) => openCart(page, service),
    (page: Page) => page.getByText('कूपन लगाएं'),
    'banner-205',
  ],
  [
    "papers' form",
    (page: Page) => chooseInMenu(page, 'KYC डिटेल्स'),
    (page: Page) => page.getByTestId('user_photo'),
    'banner-261',
  ],
  [
    'invitation list',
    (_page: Page, service: RemoteControl) =>
      service.deliver({ kind: 'screen', name: 'InviteFriends', params: {} }),
    (page: Page) => button(page, 'Anil Bhaiya: Invite'),
    'banner-281',
  ],
] as const) {
  test(`the ${screen} stands still when its banner comes late`, async ({ page, open, service }) => {
    let letThrough = () => {};
    // The promise hands out its resolver at once, so letThrough is ready before the first request
    // is held.
    const mayCome = new Promise<void>((resolve) => (letThrough = resolve));
    await open({ as: leaderPhones.approved });
    // Home has to be loaded before the route is set, or its own requests for such items would be
    // held back too.
    await expect(page.getByTestId('home-skeleton')).toHaveCount(0);
    await page.route('**/api/cms/item?*', async (route) => {
      await mayCome;
      await route.continue();
    });
    await show(page, service);
    // The control has to be at rest without the banner, so that the place measured next is a
    // settled one.
    await control(page).click({ trial: true });
    const top = async () => (await control(page).boundingBox())!.y;
    const before = await top();

    letThrough();
    await expect(page.getByTestId(banner)).toBeVisible();
    // Less than 2 pixels leaves room for rounding: a move from 300.4 to 301.1 passes, one from 300
    // to 302 does not.
    expect(Math.abs((await top()) - before)).toBeLessThan(2);
  });
}
