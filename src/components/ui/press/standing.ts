import type { View } from 'react-native';

import { isStillAt, lastTouch, STRAY, type Touch } from './lastTouch';

/** What is new under her last touch is pressed again by those who wait: they see it first. */
export const SEEN_AFTER_MS = 800;

/** Longer than a finger takes to stop once its aim has gone. */
export const STEADY_AFTER_MS = 500;

export type Box = { left: number; top: number; width: number; height: number };

/** Whatever can be pressed, for as long as it is there. */
export type Standing = {
  view: () => View | null;
  /** Keeps presses from it for so long, or from one spot of it, counted from its corner. */
  cover: (forMs: number, spot?: Box) => void;
};

/** Both systems can tell a view's place at once. The renderer of the unit tests can't. */
export const elementOf = (view: View | null | undefined) => {
  const element = view as unknown as HTMLElement | null;
  return element?.getBoundingClientRect ? element : undefined;
};

/** Since when each has stood. */
const standing = new Map<Standing, number>();

export function stand(one: Standing) {
  standing.set(one, performance.now());
  return () => void standing.delete(one);
}

function within({ width, height }: Box, spot: Box): Box {
  const [left, top] = [Math.max(0, spot.left), Math.max(0, spot.top)];
  return {
    left,
    top,
    width: Math.min(width, spot.left + spot.width) - left,
    height: Math.min(height, spot.top + spot.height) - top,
  };
}

/** Lays a glass over what has come or changed, if her touch fell there or `near` it. */
export function coverUnderFinger({ view, cover }: Standing, near = STRAY, touch = lastTouch()) {
  if (touch.goesOn || touch.isAway || !isStillAt(touch)) return;
  const box = elementOf(view())?.getBoundingClientRect();
  if (!box) return;
  const [x, y] = [touch.x - box.left, touch.y - box.top];
  const isNear = x > -near && x < box.width + near && y > -near && y < box.height + near;
  // Elsewhere on it, nobody presses by mistake.
  const spot = { left: x - STRAY, top: y - STRAY, width: 2 * STRAY, height: 2 * STRAY };
  if (isNear) cover(SEEN_AFTER_MS, within(box, spot));
}

/** What has slid since a dialog last came or went. Beneath an open one, she hasn't seen it yet. */
export const slidSince = new Set<Standing>();

export function coverSlid(one: Standing) {
  one.cover(STEADY_AFTER_MS);
  slidSince.add(one);
}

/** What came after her touch, and moves on to lie there, is new to her only once it has. */
export function coverIfNew(one: Standing) {
  if ((standing.get(one) ?? -Infinity) >= lastTouch().at) coverUnderFinger(one);
}

/**
 * After a screen or a dialog has changed: over all there that has come since `after`. The touch before
 * the change counts, unless she has pressed elsewhere meanwhile: what lies there, she saw.
 */
export function coverAllUnderFinger(touch: Touch, after: number) {
  for (const [one, since] of standing) if (since >= after) coverUnderFinger(one, STRAY, touch);
}
