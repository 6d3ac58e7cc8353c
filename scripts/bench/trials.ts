/*
 * Lists the bench's trials by name, each driving a phone through the app and giving figures back.
 * The builders `pressing` and `swiping` hold the steps that many trials share, while the starts
 * and the memory trial are written out. What a trial only prepares, such as filling the ledger or
 * reaching a screen, comes before `slowDown`, so that the measured part alone runs on the slowed
 * phone. The first starts slow the phone before anything else, as loading is what they measure,
 * and the memory trial doesn't slow it at all.
 */
import type { Locator, Page } from '@playwright/test';

import { allSkus } from '../../service/catalogue/shelves';
import type { Ledger } from '../../service/ledger';
import { WHOLE_SHOP_LIST } from '../../service/pages/catalogue';
import { swipeToEnd } from './blankRows';
import { fillPassbook, fillWall, keepOrders, LAST_ROW } from './longBooks';
import { type Phone, withId } from './slowPhone';

export type Figure = { value: number; unit: string; digits?: number; limit?: number };

type Setting = { phone: Phone; app: string; ledger: Ledger };

/** One row of the bench. Each run of it has a new phone, and a service on its first day. */
export type Trial = { signedOut?: boolean; run(setting: Setting): Promise<Figure[]> };

/**
 * Given whole to `phone.start`. Its `shows` is also a plain selector, by which the round and the
 * feed's swipe find Home.
 */
const HOME = { shows: withId('home-feed'), coveredBy: withId('home-skeleton') };
/**
 * The rows' test ids are this with the row's number from nought, so the same text serves for the
 * first row, the last one and, as a prefix, all of them.
 */
const PRODUCT_ROW = 'product_details_infinite_list';
/**
 * Counts the first round too, after which the memory is first read: 49 more follow it.
 */
const ROUNDS = 50;

const seconds = (value: number, limit: number) => ({ value, limit, unit: 's', digits: 2 });
/**
 * The inner address is encoded whole. Otherwise the `&entityId=` of a listing would end `link` and
 * become a parameter of the outer address.
 */
const linkTo = (app: string, link: string) =>
  `${app}?link=${encodeURIComponent(`pelorin-leader://open?app_screen=${link}`)}`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const allOrdersButton = (page: Page) => button(page, 'सभी ऑर्डर्स');

/** `reach` goes from Home to the control. */
const pressing = (shows: string, reach: (page: Page) => Locator | Promise<Locator>): Trial => ({
  async run({ phone, app }) {
    await phone.start(app, HOME);
    // `reach` may tap its way through other screens. That happens at full speed and stays out of
    // the time.
    const control = await reach(phone.page);
    await phone.slowDown();
    // Every press trial has this same limit of 1.5 seconds.
    return [seconds(await phone.press(control, { shows }), 1.5)];
  },
});

const pressingTab = (tab: string, shows: string) =>
  pressing(shows, (page) => page.getByTestId(tab));

/** `open` draws the list's first page, and gives its last row. */
const swiping = (rows: string, open: (setting: Setting) => Promise<Locator | void>): Trial => ({
  async run(setting) {
    // Home's feed gives no last row, and `swipeToEnd` then gets undefined for it.
    const lastRow = (await open(setting)) ?? undefined;
    await setting.phone.slowDown();
    const { blank, scrolled } = await swipeToEnd(setting.phone, rows, lastRow);
    // With a limit of 0, any stretch without rows is over it. The distance has no limit.
    return [
      { value: blank, unit: '% of the way without rows', digits: 1, limit: 0 },
      { value: scrolled, unit: 'px' },
    ];
  },
});

/**
 * Has to end on Home with nothing left open above it, because the memory trial calls it again and
 * again from there.
 */
async function goRound(page: Page) {
  async function open(control: Locator, shows: string) {
    await control.tap();
    // A covered screen stays in the page as `display: none`, and its rows may match as well.
    // `first` is needed because Playwright refuses to wait on a locator that matches several
    // elements.
    await page.locator(shows).filter({ visible: true }).first().waitFor();
  }
  async function leave(shown: string) {
    await page.keyboard.press('Escape');
    // Waits until the screen has left the document, not merely until it is hidden, so that a round
    // doesn't begin with the last one's screens still there.
    await page.locator(shown).waitFor({ state: 'detached' });
  }
  const [product, order] = [withId('product_screen_details'), withId('order_scroll_view')];

  await open(page.getByTestId('StreamStack'), 'article');
  await open(page.getByTestId('Shop'), withId('update'));
  await open(page.getByTestId('Customers'), withId('customer-row'));
  await open(page.getByTestId('MyDeliveries'), withId('todays-work'));
  await open(allOrdersButton(page), withId('order_no_0'));
  await open(page.getByTestId('order_no_0'), order);
  // The order lies over the list it was opened from, so it is left first and the list after it.
  await leave(order);
  await leave(withId('order_no_0'));
  await open(page.getByTestId('Home'), HOME.shows);
  // Searches in Home's feed alone, not in the whole page. The round depends on the feed offering a
  // product with this name.
  await open(
    page
      .locator(HOME.shows)
      .getByText(/बासमती/)
      .first(),
    product,
  );
  await leave(product);
}

export const trials: Record<string, Trial> = {
  'start: sign-in': {
    signedOut: true,
    async run({ phone, app }) {
      await phone.slowDown();
      const time = await phone.start(app, { shows: withId('enter_phone') });
      const { script, all } = await phone.weigh();
      return [
        seconds(time, 3),
        { value: script, unit: 'KB of script', digits: 1, limit: 365 },
        { value: all, unit: 'KB in all' },
      ];
    },
  },
  'start: Home': {
    async run({ phone, app }) {
      await phone.slowDown();
      const time = await phone.start(app, HOME);
      const { script, all } = await phone.weigh();
      return [
        seconds(time, 4.4),
        { value: script, unit: 'KB of script', digits: 1, limit: 490 },
        { value: all, unit: 'KB in all', limit: 800 },
      ];
    },
  },
  // From then on Chrome has the scripts' compiled code, too.
  'start: Home, third time': {
    async run({ phone, app }) {
      // These two starts are neither slowed nor timed. They only fill the browser's caches for the
      // third.
      await phone.start(app, HOME);
      await phone.start(app, HOME);
      await phone.slowDown();
      return [seconds(await phone.start(app, HOME), 2)];
    },
  },

  'press: wall': pressingTab('StreamStack', 'article'),
  'press: shop': pressingTab('Shop', withId('update')),
  'press: deliveries': pressingTab('MyDeliveries', withId('todays-work')),
  'press: customers': pressingTab('Customers', withId('customer-row')),
  'press: cart': pressing(withId('cart-line'), async (page) => {
    await page.getByLabel(/आटा ऑर्डर/).tap();
    await button(page, 'Asha Mehta: आर्डर करें').tap();
    return page.getByTestId('order_kre_bottom_strip');
  }),
  'press: orders': pressing(withId('order_no_0'), async (page) => {
    await page.getByTestId('MyDeliveries').tap();
    return allOrdersButton(page);
  }),
  'press: wallet': pressing(withId('wallet-figures'), (page) => button(page, 'वॉलेट')),

  "swipe: Home's feed": swiping(
    // All but the spinner and the footer.
    `${HOME.shows} > div > :not(:last-child):not(:has(> [role=progressbar]))`,
    async ({ phone, app }) => void (await phone.start(app, HOME)),
  ),
  'swipe: 500 products': swiping(`[data-testid^=${PRODUCT_ROW}]`, async ({ phone, app }) => {
    // The listing's id travels inside the link, after the screen's name.
    const address = linkTo(app, `DynamicCMSListing&entityId=${WHOLE_SHOP_LIST}`);
    await phone.start(address, { shows: withId(`${PRODUCT_ROW}0`) });
    // Rows count from nought, so with 500 products the last is number 499.
    return phone.page.getByTestId(`${PRODUCT_ROW}${allSkus.length - 1}`);
  }),
  'swipe: 200 orders': swiping('[data-testid^=order_no_]', async ({ phone, app, ledger }) => {
    // The orders must be in the ledger before the app starts, so that it finds them when it first
    // asks.
    keepOrders(ledger, 200);
    await phone.start(app, HOME);
    await phone.page.getByTestId('MyDeliveries').tap();
    // Serves only to open the list and wait for its first row. The time it gives is dropped.
    await phone.press(allOrdersButton(phone.page), { shows: withId('order_no_0') });
    return phone.page.getByTestId('order_no_199');
  }),
  'swipe: 200 posts': swiping('article', async ({ phone, app, ledger }) => {
    fillWall(ledger, 200);
    await phone.start(app, HOME);
    await phone.press(phone.page.getByTestId('StreamStack'), { shows: 'article' });
    // Posts are found by the text of the last one, as the selector `article` carries no number.
    return phone.page.getByText(LAST_ROW);
  }),
  'swipe: 500 passbook rows': swiping(
    `${withId('transactions')} > div > div > *`,
    async ({ phone, app, ledger }) => {
      fillPassbook(ledger, 500);
      await phone.start(linkTo(app, 'Passbook'), { shows: withId('transactions') });
      return phone.page.getByText(LAST_ROW);
    },
  ),

  [`memory: ${ROUNDS} rounds`]: {
    async run({ phone, app }) {
      await phone.start(app, HOME);
      // The first round may load scripts and data that later rounds find in place. Measuring after
      // it keeps that out of the growth.
      await goRound(phone.page);
      const first = await phone.scriptMegabytes();
      for (let round = 2; round <= ROUNDS; round++) await goRound(phone.page);
      const last = await phone.scriptMegabytes();
      // From 40 MB to 43 MB is 100 * (43 / 40 - 1) = 7.5% more, within the limit of 10. A
      // shrinking heap gives a negative figure.
      return [
        { value: 100 * (last / first - 1), unit: '% more', digits: 1, limit: 10 },
        { value: first, unit: 'MB after the first', digits: 1 },
        { value: last, unit: 'MB after the last', digits: 1 },
      ];
    },
  },
};
