import { type GestureResponderEvent, Keyboard } from 'react-native';

import { onTouch } from '@/behaviour/onTouch';
import { createSignal } from '@/store/signal';

export type Touch = {
  /** In the window's points. */
  x: number;
  y: number;
  /** By the clock of `performance`, which nobody sets back. */
  at: number;
  /** It pressed something that she taps on through. */
  goesOn?: boolean;
  /** Her finger lies over nothing. */
  isAway?: boolean;
};

/** How far the second tap of a double tap may stray from the first. */
export const STRAY = 32;

/** Further than this a finger that only presses doesn't stray. */
const SCROLLS_FROM = 12;

const AWAY = { x: -1000, y: -1000, isAway: true };

let last: Touch = { ...AWAY, at: -Infinity };

/** Where her finger pressed last, and so will press again if nothing seems to happen. */
export const lastTouch = () => last;

/** Whether her finger is still where it touched then. */
export const isStillAt = ({ x, y }: Touch) =>
  Math.abs(last.x - x) <= STRAY && Math.abs(last.y - y) <= STRAY;

const { subscribe, tell } = createSignal();

/** Calls back once she has touched elsewhere, scrolled or typed. */
export const onceElsewhere = subscribe;

function touchAt(next: Touch) {
  const wasThere = isStillAt(next);
  last = next;
  if (!wasThere) tell();
}

/** She scrolls or types: what she presses next, she has looked for. */
const goOnElsewhere = () => touchAt({ ...AWAY, at: -Infinity });

/** Her last press was on no screen, but on the key. */
export function noteBackKey() {
  last = { ...AWAY, at: performance.now() };
}

export function noteGoingOn() {
  last.goesOn = true;
}

/** For the frame around the whole app, as for each modal's. */
export const hearTouches = {
  ...onTouch(({ nativeEvent: { pageX, pageY } }) => {
    touchAt({ x: pageX, y: pageY, at: performance.now() });
  }),
  onTouchMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (Math.hypot(pageX - last.x, pageY - last.y) > SCROLLS_FROM) goOnElsewhere();
  },
  // Android takes the touch away as soon as a list scrolls with it.
  onTouchCancel: goOnElsewhere,
};

Keyboard.addListener('keyboardDidShow', goOnElsewhere);
