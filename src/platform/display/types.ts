export type Size = { width: number; height: number };

/** Measured once, at the start, in layout units. */
export type Display = {
  /** The whole display, system bars included. In the browser: the window that the app runs in, upright. */
  screen: Size;
  /** What the app can draw on. */
  window: Size;
  pixelRatio: number;
  /** The value for `useNativeDriver`: in the browser, a loop that asks for it runs only once. */
  hasNativeDriver: boolean;
};
