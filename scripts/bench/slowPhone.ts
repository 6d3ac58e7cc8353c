import type { Browser, Locator } from '@playwright/test';

import { phoneScreen } from '../chromium';

const CPU_SLOWDOWN = 4;
const BYTES_PER_SECOND = 1_600_000 / 8;
const LATENCY_MS = 150;

export const SLOW_PHONE = `${CPU_SLOWDOWN} times slower, 1.6 Mbit/s, ${LATENCY_MS} ms to the service`;

/** CSS selectors: of what the leader came for, and of what may still hide it. */
export type Screen = { shows: string; coveredBy?: string };

export const withId = (testId: string) => `[data-testid="${testId}"]`;

const find = (selector?: string) =>
  selector ? `document.querySelector(${JSON.stringify(selector)})` : 'null';

// Scripts for the page are texts: the loader of this file would put its own helpers into functions.
const noteWhenShown = ({ shows, coveredBy }: Screen) => `
  new MutationObserver((_, observer) => {
    if (!${find(shows)} || ${find(coveredBy)}) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.shownAt = performance.now())));
  }).observe(document, { childList: true, subtree: true });`;

const NOTE_PRESS = `
  window.shownAt = undefined;
  addEventListener('pointerup', ({ timeStamp }) => (window.pressedAt = timeStamp), true);`;

type Load = { name: string; encodedBodySize: number };

const kilobytes = (loads: Load[]) =>
  loads.reduce((sum, load) => sum + load.encodedBodySize, 0) / 1000;

/** A phone with no file cached, and with this in the browser's storage. It is fast until slowed. */
export async function newPhone(browser: Browser, stored: object) {
  const page = await browser.newPage({ ...phoneScreen, isMobile: true, deviceScaleFactor: 2 });
  const devTools = await page.context().newCDPSession(page);
  await page.addInitScript(
    `if (!localStorage.length) Object.assign(localStorage, ${JSON.stringify(stored)})`,
  );

  async function shownAt() {
    await page.waitForFunction('window.shownAt', undefined, { polling: 250 });
    return page.evaluate<number>('window.shownAt');
  }

  return {
    browser,
    page,
    devTools,

    async slowDown() {
      // What the browser or the app is still busy with is no part of what is measured next.
      await page.waitForTimeout(2000);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
      await devTools.send('Network.enable');
      await devTools.send('Network.emulateNetworkConditions', {
        offline: false,
        latency: LATENCY_MS,
        downloadThroughput: BYTES_PER_SECOND,
        uploadThroughput: BYTES_PER_SECOND / 2,
      });
    },

    async start(address: string, screen: Screen) {
      await page.goto('about:blank');
      await page.addInitScript(noteWhenShown(screen));
      await page.goto(address, { waitUntil: 'commit' });
      return (await shownAt()) / 1000;
    },

    /** In kilobytes as sent. What the screen goes on to load belongs to its weight. */
    async weigh() {
      await page.waitForTimeout(4000);
      const loads = await page.evaluate<Load[]>(
        'performance.getEntriesByType("resource").map((load) => load.toJSON())',
      );
      const scripts = loads.filter(({ name }) => name.endsWith('.js'));
      return { script: kilobytes(scripts), all: kilobytes(loads) };
    },

    /** The seconds from the lifted finger to the first frame with that screen's rows. */
    async press(control: Locator, screen: Screen) {
      if (await page.locator(screen.shows).count()) {
        throw new Error(`${screen.shows} stands before the press.`);
      }
      await page.evaluate(NOTE_PRESS + noteWhenShown(screen));
      await control.tap();
      return ((await shownAt()) - (await page.evaluate<number>('window.pressedAt'))) / 1000;
    },

    async scriptMegabytes() {
      await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
    },
  };
}

export type Phone = Awaited<ReturnType<typeof newPhone>>;
