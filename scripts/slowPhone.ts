import type { Browser } from '@playwright/test';

import { phoneScreen } from './chromium';

const CPU_SLOWDOWN = 4;
const BYTES_PER_SECOND = 1_600_000 / 8;
const LATENCY_MS = 150;
const FRAME_MS = 1000 / 60;
const SCROLL = { distance: 20_000, pixelsPerSecond: 2000 };

export const SLOW_PHONE = `${CPU_SLOWDOWN} times slower, 1.6 Mbit/s, ${LATENCY_MS} ms to the service`;

const byTestId = (testId: string) => `[data-testid="${testId}"]`;

// Scripts for the page are texts: the loader of this file would put its own helpers into functions.
const noteWhenDrawn = (selector: string) => `
  new MutationObserver((_, observer) => {
    if (!document.querySelector('${selector}')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.drawnAt = performance.now())));
  }).observe(document, { childList: true, subtree: true });`;

const NOTE_FRAMES = `
  window.frameTimes = [];
  requestAnimationFrame(function note(time) {
    frameTimes.push(time);
    requestAnimationFrame(note);
  });`;

type Load = { name: string; startTime: number; encodedBodySize: number };

/** A first visit, with nothing cached. It ends when the element with that test id is drawn. */
export async function visit(browser: Browser, address: string, testId: string, token?: string) {
  const page = await browser.newPage(phoneScreen);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: BYTES_PER_SECOND,
    uploadThroughput: BYTES_PER_SECOND / 2,
  });
  if (token) await page.addInitScript(`localStorage.user_token = '${token}'`);
  await page.addInitScript(noteWhenDrawn(byTestId(testId)));
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction('window.drawnAt', undefined, { polling: 250 });
  const drawnAt = await page.evaluate<number>('window.drawnAt');
  // What the screen goes on to load belongs to its weight.
  await page.waitForTimeout(4000);
  const loads = await page.evaluate<Load[]>(
    'performance.getEntriesByType("resource").map((load) => load.toJSON())',
  );
  const kilobytes = (some: Load[]) =>
    Math.round(some.reduce((sum, load) => sum + load.encodedBodySize, 0) / 1000);

  return {
    seconds: drawnAt / 1000,
    scriptKilobytes: kilobytes(loads.filter(({ name }) => name.endsWith('.js'))),
    allKilobytes: kilobytes(loads),
    close: () => page.close(),

    /** Swipes up at a reader's quick pace and counts the frames that the page missed. */
    async scroll() {
      await page.evaluate(NOTE_FRAMES);
      await devTools.send('Input.synthesizeScrollGesture', {
        x: 180,
        y: 500,
        yDistance: -SCROLL.distance,
        speed: SCROLL.pixelsPerSecond,
        gestureSourceType: 'mouse',
      });
      const times = await page.evaluate<number[]>('frameTimes');
      const due = Math.round(((times.at(-1) ?? 0) - (times[0] ?? 0)) / FRAME_MS) + 1;
      const scrolled = await page.evaluate<number>(
        'Math.max(...[...document.querySelectorAll("div")].map((box) => box.scrollTop))',
      );
      return { due, dropped: Math.max(0, due - times.length), scrolled: Math.round(scrolled) };
    },
  };
}

export type Visit = Awaited<ReturnType<typeof visit>>;
