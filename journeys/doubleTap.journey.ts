import type { Locator, Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { places } from '../service/neighbourhood/town';
import type { RemoteControl } from '../service/remote';
import { orderIds } from '../service/trade/firstDay/orders';
import { fingerOn } from './finger';
import { chooseInMenu } from './menu';
import { openCart, orderButton } from './ordering';
import { expect, slidingScreen, test } from './phone';
import { scrollUntil } from './scrolling';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

function takesPress(control: HTMLElement | SVGElement) {
  const { x, y } = control.getBoundingClientRect();
  return control.contains(document.elementFromPoint(x + 20, y + 20));
}

/**
 * A finger that stays over a button, and the app's clock, which stands still between its taps:
 * so half a second is half a second on any machine.
 */
async function fingerOver(page: Page, aim: Locator) {
  // A trial click would scroll the list on and on while its rows take no press yet.
  await aim.scrollIntoViewIfNeeded();
  await expect.poll(() => aim.evaluate(takesPress)).toBe(true);
  const { x = 0, y = 0 } = (await aim.boundingBox()) ?? {};
  const spot = [x + 20, y + 20] as const;
  // From here on a screen slides only as far as the clock is moved.
  await page.removeLocatorHandler(slidingScreen(page));
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

  const passMs = (ms: number) => page.clock.runFor(ms);
  const meetsButton = () =>
    page.evaluate(([left, top]) => !!document.elementFromPoint(left, top)?.closest('button'), spot);
  return {
    tap: () => page.touchscreen.tap(...spot),
    async press(ms: number) {
      const finger = await fingerOn(page);
      await finger.touch(spot);
      await passMs(ms);
      await finger.lift();
    },
    passMs,
    /** Until whatever a press has started has reached the service. */
    async settle() {
      for (let step = 0; step < 10; step++) {
        await passMs(50);
        await page.waitForTimeout(50);
      }
    },
    meetsButton,
    untilItMeets: (wanted: boolean, stepMs = 16) =>
      expect.poll(() => passMs(stepMs).then(meetsButton)).toBe(wanted),
  };
}

/** Presses where she pressed before, as soon as `next` has come there, until it has stood in view. */
async function pressOnAndOn(finger: Awaited<ReturnType<typeof fingerOver>>, next: Locator) {
  await expect.poll(() => finger.passMs(50).then(() => next.isVisible())).toBe(true);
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

  await finger.untilItMeets(true, 100);
  await finger.tap();
  await expect.poll(() => finger.passMs(100).then(orders)).toHaveLength(1);
});

test('the press that chose a place does not save the old address for it', async ({
  page,
  open,
  service,
}) => {
  const { lat: latitude, lng: longitude } = places.palamVihar;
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
  const contacts = Array.from({ length: 250 }, (_, nth) => ({
    name: `Contact ${nth + 100}`,
    phone: String(9_100_000_000 + nth),
  }));
  await service.setPhoneBook({ permission: 'granted', contacts });
  await page.clock.install();
  await open({ as: leaderPhones.approved, link: 'pelorin-leader://open?app_screen=Customer' });
  const finger = await fingerOver(page, button(page, 'Contact 103: आर्डर करें'));

  await finger.tap();
  await expect
    .poll(() => finger.passMs(100).then(() => service.requests('/leader/create-tl-user')))
    .toHaveLength(1);
  await finger.untilItMeets(true, 100);
  await finger.tap();
  await finger.settle();
  expect(await service.requests('/leader/create-tl-user')).toHaveLength(1);
  await page.clock.resume();
  await expect(page.getByTestId('Home')).toBeVisible();
  await expect(page.getByTestId('home_visivle').getByText('Contact 103')).toBeVisible();
});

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

    const finger = await fingerOver(page, button(page, name).first());
    await finger.tap();
    await finger.untilItMeets(false);
    await finger.tap();
    await finger.passMs(450);
    await finger.tap();
    expect(await finger.meetsButton()).toBe(false);
    await finger.passMs(100);
    expect(await writes()).toBe(1);

    // The list that is asked for after the mark may come only now, and begin the half second anew.
    await expect.poll(() => finger.passMs(100).then(finger.meetsButton)).toBe(true);
    await finger.tap();
    await expect.poll(() => finger.passMs(16).then(writes)).toBe(2);
  });
}

test('a call meant for the next customer reaches no other, who slid there beneath the thanks', async ({
  page,
  open,
  service,
}) => {
  const calls = async () => (await service.outbox('link')).map(({ url }) => url);
  const record = { language: 'en' };
  await page.clock.install();
  await open({ as: leaderPhones.approved, record, link: 'pelorin-leader://pz/PlTasks' });
  await button(page, /wallet amount is about to expire/).tap();
  const next = page.getByRole('article').filter({ hasText: 'बबीता सैनी' });
  const finger = await fingerOver(page, next.getByRole('button', { name: 'Call' }));
  const before = await next.boundingBox();

  await button(page, 'Call').first().tap();
  const goOn = button(page, 'Continue the Task');
  await expect.poll(() => finger.passMs(100).then(() => goOn.isVisible())).toBe(true);
  await expect.poll(() => finger.passMs(100).then(() => next.boundingBox())).not.toEqual(before);
  await finger.passMs(1500);
  const slid = await next.boundingBox();
  await goOn.tap();
  for (const ms of [300, 400]) {
    await finger.passMs(ms);
    await finger.tap();
  }
  await finger.settle();
  expect(await calls()).toEqual(['tel:+919000000104']);
  // The focus returns to her button, which is far down by now.
  expect(await next.boundingBox()).toEqual(slid);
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
  const given = answers.and(page.getByRole('radio', { checked: true }));

  await finger.tap();
  await finger.passMs(850);
  await finger.tap();
  await finger.settle();
  await expect(answers).not.toHaveCount(0);
  await expect(given).toHaveCount(0);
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
    await finger.passMs(ms);
    await finger.tap();
    await expect(no).toHaveCount(0);
  }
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
  await finger.untilItMeets(false);
  await finger.tap();
  await finger.passMs(1000);
  await expect(menu).not.toBeInViewport();

  await finger.passMs(300);
  await finger.tap();
  await page.clock.resume();
  await expect(menu).toBeInViewport();
});

for (const [what, link, opened] of [
  ['an order', 'pelorin-leader://pz/DeliveryReturn', 'ऑर्डर 480112 खोलें'],
  ['a page with a search bar', 'https://link.pelorin.example/myOrders0001', undefined],
] as const) {
  test(`the next press may follow "back" from ${what} half a second after the first touch`, async ({
    page,
    open,
  }) => {
    await page.clock.install();
    await open({ as: leaderPhones.approved, link });
    if (opened) await button(page, opened).tap();
    const back = button(page, 'वापस जाएं');
    await expect(back.last()).toBeInViewport();
    const before = await back.count();
    const finger = await fingerOver(page, back.last());

    await finger.press(150);
    await expect(back).toHaveCount(before - 1);
    await finger.passMs(300);
    expect(await finger.meetsButton()).toBe(false);
    await finger.passMs(100);
    expect(await finger.meetsButton()).toBe(true);
  });
}

test('who has pressed elsewhere on a new screen has seen what lies where she pressed before', async ({
  page,
  open,
  service,
}) => {
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  await openCart(page, service);
  await service.deliver({ kind: 'screen', name: 'Search', params: {} });
  const finger = await fingerOver(page, button(page, 'ऑर्डर करें').last());

  await finger.tap();
  await expect.poll(() => finger.passMs(50).then(() => orderButton(page).isVisible())).toBe(true);
  await finger.passMs(400);
  expect(await finger.meetsButton()).toBe(false);
  await page.getByRole('radio', { name: 'ऑनलाइन पेमेंट' }).tap();
  await finger.passMs(50);
  expect(await finger.meetsButton()).toBe(true);
});

test('plus takes a press at once where "add" has just stood', async ({ page, open, service }) => {
  const shelf = { list_items: [{ id: 1002, type: 'PL_NON_INVENTORY_SKU_LIST' }] };
  await service.answer({ method: 'GET', path: '/cms/home-page-2', body: shelf });
  await page.clock.install();
  await open({ as: leaderPhones.approved });
  const buy = button(page, 'अभी खरीदें').first();
  await scrollUntil(page, () => buy.isVisible());
  await buy.click();
  const finger = await fingerOver(page, page.getByTestId('add_product_to_cart'));

  await finger.tap();
  await finger.passMs(50);
  expect(await button(page, 'एक बढ़ाएं').evaluate(takesPress)).toBe(true);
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
    await finger.passMs(ms);
    await finger.tap();
    await expect(no).toBeVisible();
  }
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
  const { x, y } = (await reason.boundingBox())!;

  await page.touchscreen.tap(x + 20, y + 20);
  await page.waitForTimeout(200);
  await page.touchscreen.tap(x + 20, y + 20);
  await expect.poll(async () => (await reason.boundingBox())!.y).toBeLessThan(y - 40);
  await expect(reason).toBeChecked();
});

test('a page that arrives while the list scrolls takes no press from the rows above it', async ({
  page,
  open,
}) => {
  await open({ as: leaderPhones.busy, link: 'https://link.pelorin.example/myOrders0001' });
  await page.getByTestId('order_no_0').click({ trial: true });

  const lost = await page.evaluate(async () => {
    const rows = () =>
      Array.from(document.querySelectorAll<HTMLElement>('[data-testid^="order_no_"]'));
    let scroller = rows()[0]?.parentElement;
    while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY)) {
      scroller = scroller.parentElement;
    }
    const pressable = new Set<string>();
    const covered = new Set<string>();
    for (let frame = 0; frame < 400; frame++) {
      await new Promise(requestAnimationFrame);
      scroller?.scrollBy(0, 20);
      for (const row of rows()) {
        const { x, y, width, height } = row.getBoundingClientRect();
        const middle = document.elementFromPoint(x + width / 2, y + height / 2);
        // Its middle has scrolled out, or lies under a bar.
        if (!scroller?.contains(middle)) continue;
        const name = row.dataset.testid ?? '';
        if (row.contains(middle)) pressable.add(name);
        else if (pressable.has(name)) covered.add(name);
      }
    }
    return { covered: [...covered], seen: pressable.size };
  });
  expect(lost.seen).toBeGreaterThan(15);
  expect(lost.covered).toEqual([]);
});

test('ten deliveries, each tapped once it has stood still, are ten marks', async ({
  page,
  open,
  service,
}) => {
  const delivered = async () =>
    (await service.book('orders')).filter(
      ({ leaderPhone, state }) => leaderPhone === leaderPhones.busy && state === 'delivered',
    ).length;
  await open({ as: leaderPhones.busy, link: 'pelorin-leader://pz/DeliveryReturn' });
  const before = await delivered();
  for (let nth = 1; nth <= 10; nth++) {
    await button(page, 'डिलीवरी मार्क करें').first().tap();
    await expect.poll(delivered).toBe(before + nth);
  }
});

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
    const mayCome = new Promise<void>((resolve) => (letThrough = resolve));
    await open({ as: leaderPhones.approved });
    await expect(page.getByTestId('home-skeleton')).toHaveCount(0);
    await page.route('**/api/cms/item?*', async (route) => {
      await mayCome;
      await route.continue();
    });
    await show(page, service);
    await control(page).click({ trial: true });
    const top = async () => (await control(page).boundingBox())!.y;
    const before = await top();

    letThrough();
    await expect(page.getByTestId(banner)).toBeVisible();
    expect(Math.abs((await top()) - before)).toBeLessThan(2);
  });
}
