import type { Page } from '@playwright/test';

import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { orderIds } from '../service/trade/firstDay/orders';
import type { ScreenName } from '../src/routes/tree';
import { everyStop, paramsOf } from '../testing/visits';
import { expect, test } from './phone';
import { Walker } from './walk/Walker';

// What shows money or work lies open while something happens. Afterwards each screen reads as if it
// had been opened then: where one doesn't, a load lacks a name in `follows`, or a write in `touches`.

/** In the order in which they come to lie above each other. */
const SCREENS: ScreenName[] = [
  // Tabs, at the bottom.
  'MyDeliveries',
  'Customers',
  'DeliveryReturn',
  'DeliveryPage',
  'DeliveryOrdersList',
  'BrownLogistics',
  'OrdersList',
  'SavloMoney',
  'Passbook',
  'WithdrawMoney',
  'PlTasks',
  'CashbackTask',
  'LeaderGrowthLadder',
  'ShopPerformance',
  'TodaysCustomers',
];

const DAY_MS = 86_400_000;
const RealDate = Date;

/** The service runs in this process; the phone has a clock of its own. */
async function layAside(page: Page, forMs: number, meanwhile?: () => Promise<unknown>) {
  const turn = (visibilityState: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibilityState);

  await turn('hidden');
  await meanwhile?.();
  globalThis.Date = class extends RealDate {
    constructor(...parts: []) {
      super(...((parts.length > 0 ? parts : [RealDate.now() + forMs]) as []));
    }
    static override now = () => RealDate.now() + forMs;
  } as DateConstructor;
  await page.clock.setSystemTime(Date.now());
  await turn('visible');
}

test.afterEach(() => void (globalThis.Date = RealDate));

const press = ({ page }: Walker, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();

const openOrder = (walker: Walker, order_id: number) => walker.show('OrderDetails', { order_id });

const API = '**/api/**';

type Happening = {
  what: string;
  beforeTheyOpen?(page: Page): Promise<unknown>;
  happen(walker: Walker): Promise<unknown>;
};

const happenings: Happening[] = [
  { what: 'a new day', happen: ({ page }) => layAside(page, DAY_MS) },
  {
    what: 'an order that moved on while the phone lay aside',
    happen: ({ page, remote }) =>
      layAside(page, 10 * 60_000, async () => {
        while ((await remote.advance(orderIds.packed)).state !== 'withLeader');
      }),
  },
  {
    what: 'a cancelled and a delivered order',
    async happen(walker) {
      await openOrder(walker, orderIds.packed);
      await press(walker, 'Cancel Order');
      await walker.page.getByRole('radio', { name: 'Ordered by mistake' }).click();
      await press(walker, 'Cancel Order');
      await press(walker, 'Ok');
      await openOrder(walker, orderIds.toDeliver);
      await press(walker, /Mark deliver/);
      await press(walker, 'Yes, delivered');
    },
  },
  {
    what: 'a failed load',
    beforeTheyOpen: (page) => page.route(API, (route) => route.fulfill({ status: 404 })),
    async happen(walker) {
      await walker.page.unroute(API);
      await press(walker, 'Try again');
      // The message about the failure goes by itself.
      await expect(walker.page.getByText('OKAY')).toHaveCount(0);
    },
  },
];

/** The texts in view, whichever row of a list draws them. */
const textsOn = (page: Page) =>
  page.evaluate(() => {
    const texts: string[] = [];
    const walk = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = walk.nextNode(); node; node = walk.nextNode()) {
      const holder = node.parentElement;
      if (!holder?.checkVisibility() || holder.closest('[aria-hidden=true]')) continue;
      const { x, y, width, height } = holder.getBoundingClientRect();
      // By its middle: a screen that has just slid in may stand a little aside.
      const [across, down] = [(x + width / 2) / innerWidth, (y + height / 2) / innerHeight];
      const isInView = width > 0 && across > 0 && across < 1 && down > 0 && down < 1;
      // Not the time that is left.
      if (isInView && !/\d+s$/.test(node.textContent!)) texts.push(node.textContent!);
    }
    return texts.sort();
  });

for (const { what, beforeTheyOpen, happen } of happenings) {
  test(`after ${what}, no screen of money or work shows the past`, async ({ page, running }) => {
    test.setTimeout(120_000);
    // Tips would take turns meanwhile.
    await page.addInitScript(() => {
      const begin = window.setInterval;
      window.setInterval = ((task: TimerHandler, ms = 0) =>
        ms < 3000 ? begin(task, ms) : 0) as typeof setInterval;
    });
    const stops = SCREENS.map((name) => everyStop.find(({ route }) => route === name)!);
    const walker = new Walker(page, running, stops[0]!);
    await walker.signIn('en');
    const token = await walker.remote.setLeader(leaderPhones.approved);
    const params = await Promise.all(stops.map((stop) => paramsOf(stop, running, token)));

    async function read(place: number) {
      await walker.show(SCREENS[place]!, params[place]);
      return textsOn(page);
    }

    await walker.start();
    await beforeTheyOpen?.(page);
    for (const place of SCREENS.keys()) await read(place);
    await happen(walker);
    await walker.rest();
    const shown: string[][] = [];
    for (const place of [...SCREENS.keys()].reverse()) shown[place] = await read(place);

    await walker.start();
    for (const [place, name] of SCREENS.entries()) {
      expect.soft(shown[place], name).toEqual(await read(place));
    }
  });
}
