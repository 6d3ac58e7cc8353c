import { type GestureResponderEvent, Keyboard } from 'react-native';

import { onTouch } from '@/behaviour/onTouch';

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

/** Further than this a finger that only presses doesn't stray. */
const SCROLLS_FROM = 12;

const AWAY = { x: -1000, y: -1000, isAway: true };

let last: Touch = { ...AWAY, at: -Infinity };

/** Where her finger pressed last, and so will press again if nothing seems to happen. */
export const lastTouch = () => last;

/** She scrolls or types: what she presses next, she has looked for. */
function goOnElsewhere() {
  last = { ...AWAY, at: -Infinity };
}

/** Her last press was on no screen, but on the key. */
export function noteBackKey() {
  last = { ...AWAY, at: performance.now() };
}

export function noteGoingOn() {
  last.goesOn = true;
}

/** For the frame around all screens, as for each modal's. */
export const hearTouches = {
  ...onTouch(({ nativeEvent: { pageX, pageY } }) => {
    last = { x: pageX, y: pageY, at: performance.now() };
  }),
  onTouchMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (Math.hypot(pageX - last.x, pageY - last.y) > SCROLLS_FROM) goOnElsewhere();
  },
  // Android takes the touch away as soon as a list scrolls with it.
  onTouchCancel: goOnElsewhere,
};

Keyboard.addListener('keyboardDidShow', goOnElsewhere);
