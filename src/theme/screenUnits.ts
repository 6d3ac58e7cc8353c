import { metrics } from './metrics';

const REFERENCE = { width: 375, height: 667 };

/** Screen-scaled units, for cards that keep their share of any screen. */
export const byWidth = (size: number) => Math.round((size * metrics.screenWidth) / REFERENCE.width);
export const byHeight = (size: number) =>
  Math.round((size * metrics.screenHeight) / REFERENCE.height);
