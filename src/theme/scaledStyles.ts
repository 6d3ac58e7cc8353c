/*
 * Scales styles by one factor, picked at load from the pixel ratio and the window's shape.
 * `create` applies it through `normalize` to the chosen properties, while the spacings in `s`
 * follow the window's width alone.
 */
import { StyleSheet } from 'react-native';

import { display } from '@/platform/display';

import { snap } from './scaling';

const { width, height } = display.window;

/**
 * Must run from the highest ratio down, because `find` takes the first row that fits.
 */
const BANDS = [
  { fromRatio: 3.5, narrow: 1, short: 1.2, middle: 1.25, tall: 1.4 },
  { fromRatio: 3, narrow: 1, short: 1.15, middle: 1.2, tall: 1.27 },
  { fromRatio: 2, narrow: 0.95, short: 1, middle: 1.15, tall: 1.25 },
];

/**
 * Width decides first: a window 350 wide is narrow however tall it is.
 */
function windowShape() {
  if (width < 360) return 'narrow';
  if (height < 667) return 'short';
  return height <= 735 ? 'middle' : 'tall';
}

/**
 * A ratio of 2.75 in a window of 400 by 700 gives 1.15. Below a ratio of 2 no row fits and sizes
 * keep a factor of 1.
 */
const factor = BANDS.find(({ fromRatio }) => display.pixelRatio >= fromRatio)?.[windowShape()] ?? 1;

/** The banded scaling: by pixel ratio and window shape. Only whole numbers are scaled. */
export function normalize(size: number): number;
export function normalize<Size>(size: Size): Size;
export function normalize(size: unknown) {
  return typeof size === 'number' && Number.isInteger(size) ? snap(size * factor) : size;
}

const SCALED_PROPERTIES = [
  'margin',
  'marginHorizontal',
  'marginVertical',
  'padding',
  'paddingVertical',
  'paddingHorizontal',
  'height',
  'width',
  'minHeight',
  'minWidth',
  'borderRadius',
];

const mapValues = <Value>(record: object, change: (value: Value, key: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));

/** A style sheet with the named properties scaled. */
export function create<Styles extends StyleSheet.NamedStyles<Styles>>(
  styles: Styles,
  keys = SCALED_PROPERTIES,
): Styles {
  // Properties not in `keys`, such as `fontSize` by default, pass unchanged, and so do values like
  // '50%' or 0.5.
  const scale = (style: object) =>
    mapValues(style, (value, key) => (keys.includes(key) ? normalize(value) : value));
  return StyleSheet.create(mapValues(styles, scale) as never);
}

/** Spacings, by their size on the reference phone. */
export const s = {
  2: snap(0.0055 * width),
  4: snap(0.011 * width),
  8: snap(0.022 * width),
  16: snap(0.044 * width),
  32: snap(0.088 * width),
  64: snap(0.176 * width),
};
