import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

// On a slow line people press again. When that press falls where the last one fell, but on another
// control, then that control has come there since, and she may not have seen it yet.

/** So long a control stands in view before a press on it is surely meant. */
export const SEEN_AFTER_MS = 800;

/** So long a screen or a dialog slides in or out. */
const SLIDES_FOR_MS = 350;

/** What a vanished control uncovers takes no press for so long: a finger needs less to stop. */
export const STOPS_AFTER_MS = 500;

/** Android counts two taps within this time as one double tap. */
const DOUBLE_TAP_MS = 300;

/** How far the second tap of a double tap may stray from the first. */
const STRAY = 32;

/** One control, for as long as it stands there and means the same. */
export type Control = {
  /** Since when it takes presses, by the clock of `performance`, which nobody sets back. */
  since: number;
};

/**
 * True for a control that is tapped several times in a row while another takes its place, as plus does
 * after "add": the next press there counts at once, unless the screen has changed. With "back", the next
 * press there counts on the new screen, too, unless both are one double tap.
 */
export type GoesOn = boolean | 'back';

type Press = {
  x: number;
  y: number;
  at: number;
  control: Control;
  goesOn: GoesOn;
  /** When its control went away, and left the place to others. */
  goneAt: number;
};

let last: Press | undefined;

/** Since when the open screen or dialog stands still. */
let viewSince = -Infinity;

let isTyping = false;

/** A screen or a dialog comes or goes: whatever lies there then is new to her. */
export function noteNewView() {
  viewSince = performance.now() + SLIDES_FOR_MS;
}

/** For whatever covers the screen: both its coming and its going show her something new. */
export function useNewView(isShown = true) {
  useLayoutEffect(() => {
    if (!isShown) return;
    noteNewView();
    return noteNewView;
  }, [isShown]);
}

/** She types, so her next press is no repeat of the last one. */
export function noteTyping() {
  last = undefined;
  isTyping = true;
}

/** Whether she has typed since her last touch: then a list grows shorter because she searches it. */
export const typesNow = () => isTyping;

export function noteGone(control: Control) {
  if (last?.control === control) last.goneAt = performance.now();
}

const isThere = (x: number, y: number) => !!last && Math.hypot(x - last.x, y - last.y) <= STRAY;

function forgetIfElsewhere({ nativeEvent }: GestureResponderEvent) {
  const [touch] = nativeEvent.touches;
  isTyping = false;
  if (touch && !isThere(touch.pageX, touch.pageY)) last = undefined;
}

/**
 * For the frame around the whole app, and around each modal. After a scroll or a touch elsewhere, a press
 * at the old place is no repeat.
 */
export const hearTouches = {
  onTouchStart: forgetIfElsewhere,
  onTouchMove: forgetIfElsewhere,
  // Android takes the touch away as soon as a list scrolls with it.
  onTouchCancel: () => void (last = undefined),
};

/** A tap on a busy control does nothing, yet what comes there next is new to her. */
export function noteIdleTap({ nativeEvent }: GestureResponderEvent, control: Control) {
  const [touch] = nativeEvent.touches;
  if (!touch) return;
  const { pageX: x, pageY: y } = touch;
  last = { x, y, at: performance.now(), control, goesOn: false, goneAt: -Infinity };
}

function isTooSoon(now: number, control: Control, { goesOn, at, goneAt, ...before }: Press) {
  if (control === before.control) return false;
  if (goesOn === 'back') return now < at + DOUBLE_TAP_MS;
  if (goesOn && viewSince < at) return false;
  return now < Math.max(control.since, viewSince) + SEEN_AFTER_MS || now < goneAt + STOPS_AFTER_MS;
}

/** Whether she has seen what she presses. Only then does the press count as her last one. */
export function takePress(
  event: GestureResponderEvent | undefined,
  control: Control,
  { goesOn, isSliding }: { goesOn: GoesOn; isSliding: boolean },
) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  // A key and a screen reader press at no place.
  if (!x && !y) return true;
  const now = performance.now();
  if (isSliding || (last && isThere(x, y) && isTooSoon(now, control, last))) return false;
  last = { x, y, at: now, control, goesOn, goneAt: -Infinity };
  isTyping = false;
  return true;
}
