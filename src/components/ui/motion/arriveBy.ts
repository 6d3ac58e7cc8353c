import type { View } from 'react-native';

const EASE_OUT = 'cubic-bezier(0.215, 0.61, 0.355, 1)';

/** For the browser, as the `ref` of a view: the browser moves it, however busy the script is. */
export const arriveBy =
  (keyframes: PropertyIndexedKeyframes, duration = 250) =>
  (view: View | null) =>
    void (view as HTMLElement | null)?.animate(keyframes, { duration, easing: EASE_OUT });
