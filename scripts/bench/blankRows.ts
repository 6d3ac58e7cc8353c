import type { Locator } from '@playwright/test';

import type { Phone } from './slowPhone';

const SWIPE = {
  x: 180,
  y: 500,
  yDistance: -4000,
  speed: 3000,
  gestureSourceType: 'mouse',
} as const;
/** A list that hasn't moved for this long, under a finger, has ended. */
const ENDED_AFTER_MS = 1500;
/** The same before its last row, where it may only be waiting for a page. */
const STUCK_AFTER_MS = 15_000;
/** Below the last row stands a spinner or a margin, which is no missing row. */
const FOOTER = 200;

/** Notes in each frame how far the list is scrolled, and how far down its rows are drawn. */
const noteFrames = (rows: string) => `
  window.noted = [];
  let list = document.body;
  // A carousel scrolls, too, but not down.
  addEventListener('scroll', ({ target }) => target.scrollTop > 0 && (list = target), true);
  requestAnimationFrame(function note(time) {
    const offset = list.scrollTop;
    const { top, height } = list.getBoundingClientRect();
    const ends = [...list.querySelectorAll(${JSON.stringify(rows)})].map(
      (row) => row.getBoundingClientRect().bottom - top + offset,
    );
    noted.push({ time, offset, bottom: offset + height, drawnTo: Math.max(0, ...ends) });
    requestAnimationFrame(note);
  });`;

const STILL_FOR_MS = `noted.at(-1).time - noted.find(({ offset }) => offset === noted.at(-1).offset).time`;

type Frame = { time: number; offset: number; bottom: number; drawnTo: number };

/** The share of the time in motion, in percent, in which the lower end of the list lacked its rows. */
function blankShare(frames: Frame[]) {
  let [moving, blank] = [0, 0];
  frames.slice(1).forEach(({ time, offset, bottom }, index) => {
    const before = frames[index]!;
    const way = offset - before.offset;
    if (way <= 0) return;
    // The browser scrolls on by itself until the next frame, over what was drawn before.
    const blankWay = Math.min(way, Math.max(0, bottom - before.drawnTo - FOOTER));
    moving += time - before.time;
    blank += (time - before.time) * (blankWay / way);
  });
  return (100 * blank) / moving;
}

/** Swipes up, quickly, through all pages. `rows` is a selector. */
export async function swipeToEnd({ page, devTools }: Phone, rows: string, lastRow?: Locator) {
  await page.evaluate(noteFrames(rows));
  const isShort = async () => !!lastRow && !(await lastRow.isVisible());
  async function hasEnded() {
    const stillFor = await page.evaluate<number>(STILL_FOR_MS);
    return stillFor > ENDED_AFTER_MS && (stillFor > STUCK_AFTER_MS || !(await isShort()));
  }
  do await devTools.send('Input.synthesizeScrollGesture', SWIPE);
  while (!(await hasEnded()));
  if (await isShort()) {
    throw new Error(`The list stopped before its last row, ${lastRow}.`);
  }
  const frames = await page.evaluate<Frame[]>('noted');
  return { blank: blankShare(frames), scrolled: Math.round(frames.at(-1)?.offset ?? 0) };
}
