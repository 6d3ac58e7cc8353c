import type { Locator } from '@playwright/test';

import type { Phone } from './slowPhone';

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
/** The same before its last row, where it may only be waiting for a page. */
const STUCK_AFTER_MS = 15_000;

// The offset comes from scroll events: reading it in each frame would make the page lay out early.
const NOTE_FRAMES = `
  window.noted = [];
  let offset = 0;
  addEventListener('scroll', ({ target }) => (offset = target.scrollTop || offset), true);
  requestAnimationFrame(function note(time) {
    noted.push({ time, offset });
    requestAnimationFrame(note);
  });`;

const STILL_FOR_MS = `noted.at(-1).time - noted.find(({ offset }) => offset === noted.at(-1).offset).time`;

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

/** Swipes up at a reader's quick pace, through all pages. */
export async function scrollToEnd({ browser, page, devTools }: Phone, lastRow?: Locator) {
  await browser.startTracing(page, { categories: FRAMES_ONLY });
  await page.evaluate(NOTE_FRAMES);
  const isShort = async () => !!lastRow && !(await lastRow.isVisible());
  async function hasEnded() {
    const stillFor = await page.evaluate<number>(STILL_FOR_MS);
    return stillFor > ENDED_AFTER_MS && (stillFor > STUCK_AFTER_MS || !(await isShort()));
  }
  do await devTools.send('Input.synthesizeScrollGesture', SWIPE);
  while (!(await hasEnded()));
  const dropped = countDroppedFrames(await browser.stopTracing());
  if (await isShort()) {
    throw new Error(`The list stopped before its last row, ${lastRow}.`);
  }
  return { dropped, ...countLateFrames(await page.evaluate<Frame[]>('noted')) };
}
