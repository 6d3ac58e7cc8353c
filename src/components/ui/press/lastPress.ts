import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// On a slow line people press again. When that press falls where the last one fell, but on another
// control, then that control has come there since, and she may not have seen it yet.

/** So long a control stands in view before a press on it is surely meant. */
export const SEEN_AFTER_MS = 800;

/** So long a screen or a dialog slides in or out. */
const SLIDES_FOR_MS = 350;

/** Android's own measure: whoever taps twice within it taps once. */
const DOUBLE_TAP_MS = 300;

/** How far the second tap of a double tap may stray from the first. */
const STRAY = 32;

/** One control, for as long as it stands there and means the same. */
export type Control = {
  /** Since when it takes presses, by the clock of `performance`, which nobody sets back. */
  since: number;
};

type Press = { x: number; y: number; at: number; control: Control; goesOn?: boolean };

let last: Press | undefined;

/** Since when the open screen or dialog stands still. */
let viewSince = -Infinity;

/** A screen or a dialog comes or goes: whatever lies there then is new to her. */
export function noteNewView() {
  viewSince = performance.now() + SLIDES_FOR_MS;
}

/** For whatever lies over the screen, and so uncovers it again. */
export function useNewView(isShown = true) {
  useLayoutEffect(() => {
    if (!isShown) return;
    noteNewView();
    return noteNewView;
  }, [isShown]);
}

const isThere = (x: number, y: number) => !!last && Math.hypot(x - last.x, y - last.y) <= STRAY;

/** She types, scrolls or touches elsewhere: what she presses next, she has looked for. */
export function forgetLastPress() {
  last = undefined;
}

function forgetIfElsewhere({ nativeEvent }: GestureResponderEvent) {
  const [touch] = nativeEvent.touches;
  if (touch && !isThere(touch.pageX, touch.pageY)) forgetLastPress();
}

/** Whether she may press once more where she has just pressed. */
export const isPressing = () => !!last;

/** For the frame around the whole app, as for each modal's. */
export const forgetsElsewhere = {
  onTouchStart: forgetIfElsewhere,
  onTouchMove: forgetIfElsewhere,
  // Android takes the touch away as soon as a list scrolls with it.
  onTouchCancel: forgetLastPress,
};

function isTooSoon(now: number, control: Control, before: Press) {
  if (control === before.control) return false;
  // What she taps on through brings nothing that she must read first, unless it leaves the screen.
  if (before.goesOn) return viewSince > before.at && now < before.at + DOUBLE_TAP_MS;
  return now < Math.max(control.since, viewSince) + SEEN_AFTER_MS;
}

/** Whether she has seen what she presses. Only then does the press count as her last one. */
export function takePress(
  event: GestureResponderEvent | undefined,
  control: Control,
  goesOn?: boolean,
) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  // A key and a screen reader press at no place.
  if (!x && !y) return true;
  const now = performance.now();
  if (last && isThere(x, y) && isTooSoon(now, control, last)) return false;
  last = { x, y, at: now, control, goesOn };
  return true;
}
