import { display } from '@/platform/display';

const REFERENCE_WIDTH = 360;

/** To the nearest physical pixel. */
export const snap = (size: number) => Math.round(size * display.pixelRatio) / display.pixelRatio;

/** Scales a size from the reference phone to the given width, in whole units. */
export const scaleTo = (width: number) => (size: number) =>
  Math.round(snap(size * (width / REFERENCE_WIDTH)));
