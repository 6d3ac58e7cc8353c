import type { Browser } from '@playwright/test';

import { phoneScreen } from './chromium';

const CPU_SLOWDOWN = 4;
const BYTES_PER_SECOND = 1_600_000 / 8;
const LATENCY_MS = 150;
const FRAME_MS = 1000 / 60;
const FRAMES_ONLY = ['-*', 'disabled-by-default-devtools.timeline.frame'];
const SWIPE = {
  x: 180,
  y: 500,
  yDistance: -4000,
  speed: 2000,
  gestureSourceType: 'mouse',
} as const;
/** A list that hasn't moved for this long, under a finger, has ended. */
const ENDED_AFTER_MS = 1500;

export const SLOW_PHONE = `${CPU_SLOWDOWN} times slower, 1.6 Mbit/s, ${LATENCY_MS} ms to the service`;

const find = (testId: string) => `document.querySelector('[data-testid="${testId}"]')`;

// Scripts for the page are texts: the loader of this file would put its own helpers into functions.
const noteWhenShown = ({ shows, coveredBy }: Screen) => `
  new MutationObserver((_, observer) => {
    if (!${find(shows)} || ${coveredBy ? find(coveredBy) : false}) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => (window.shownAt = performance.now())));
  }).observe(document, { childList: true, subtree: true });`;

// The offset comes from scroll events: reading it in each frame would make the page lay out early.
const NOTE_FRAMES = `
  window.noted = [];
  let offset = 0;
  addEventListener('scroll', ({ target }) => (offset = target.scrollTop || offset), true);
  requestAnimationFrame(function note(time) {
    noted.push({ time, offset });
    requestAnimationFrame(note);
  });`;

const HAS_ENDED = `noted.at(-1).time - noted.find(({ offset }) => offset === noted.at(-1).offset).time > ${ENDED_AFTER_MS}`;

/** Test ids: of what the leader came for, and of what may still hide it. */
type Screen = { address: string; shows: string; coveredBy?: string };

type Frame = { time: number; offset: number };

/** The frames that the page's script missed while the list moved. Rows and presses wait then. */
function countLateFrames(frames: Frame[]) {
  const count = { due: 0, late: 0, longestMs: 0 };
  frames.slice(1).forEach(({ time, offset }, index) => {
    const before = frames[index]!;
    if (offset === before.offset) return;
    const due = Math.max(1, Math.round((time - before.time) / FRAME_MS));
    count.due += due;
    count.late += due - 1;
    count.longestMs = Math.max(count.longestMs, Math.round(time - before.time));
  });
  return { ...count, scrolled: Math.round(frames.at(-1)?.offset ?? 0) };
}

type FrameReport = { state: string; scroll_state: string; frame_sequence: number };

/** The frames of a scroll that never reached the screen, by Chromium's own record. */
function countDroppedFrames(trace: Buffer) {
  const events: { args?: { frame_reporter?: FrameReport } }[] = JSON.parse(
    trace.toString(),
  ).traceEvents;
  const reports = events
    .flatMap(({ args }) => args?.frame_reporter ?? [])
    .filter(({ scroll_state }) => scroll_state !== 'SCROLL_NONE');
  if (reports.length === 0) throw new Error('Chromium recorded no frame of the scroll.');
  const dropped = reports.filter(({ state }) => state === 'STATE_DROPPED');
  return new Set(dropped.map(({ frame_sequence }) => frame_sequence)).size;
}

type Load = { name: string; startTime: number; encodedBodySize: number };

/** A visit with no file cached, and with this in the browser's storage. */
export async function visit(browser: Browser, screen: Screen, stored: object = {}) {
  const page = await browser.newPage({ ...phoneScreen, isMobile: true, deviceScaleFactor: 2 });
  // The browser's own start is no part of the app's.
  await page.waitForTimeout(2000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: BYTES_PER_SECOND,
    uploadThroughput: BYTES_PER_SECOND / 2,
  });
  await page.addInitScript(`Object.assign(localStorage, ${JSON.stringify(stored)})`);
  await page.addInitScript(noteWhenShown(screen));
  await page.goto(screen.address, { waitUntil: 'commit' });
  await page.waitForFunction('window.shownAt', undefined, { polling: 250 });
  const shownAt = await page.evaluate<number>('window.shownAt');
  // What the screen goes on to load belongs to its weight.
  await page.waitForTimeout(4000);
  const loads = await page.evaluate<Load[]>(
    'performance.getEntriesByType("resource").map((load) => load.toJSON())',
  );
  const kilobytes = (some: Load[]) =>
    Math.round(some.reduce((sum, load) => sum + load.encodedBodySize, 0) / 1000);

  return {
    seconds: shownAt / 1000,
    scriptKilobytes: kilobytes(loads.filter(({ name }) => name.endsWith('.js'))),
    allKilobytes: kilobytes(loads),
    close: () => page.close(),

    /** Swipes up at a reader's quick pace, through all pages. */
    async scrollToEnd(lastRow?: string) {
      await browser.startTracing(page, { categories: FRAMES_ONLY });
      await page.evaluate(NOTE_FRAMES);
      do await devTools.send('Input.synthesizeScrollGesture', SWIPE);
      while (!(await page.evaluate(HAS_ENDED)));
      const dropped = countDroppedFrames(await browser.stopTracing());
      if (lastRow && !(await page.getByTestId(lastRow).isVisible())) {
        throw new Error(`The list stopped before its last row, ${lastRow}.`);
      }
      return { dropped, ...countLateFrames(await page.evaluate<Frame[]>('noted')) };
    },
  };
}

export type Visit = Awaited<ReturnType<typeof visit>>;
