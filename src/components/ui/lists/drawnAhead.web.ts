import type { CSSProperties } from 'react';

// What changes in one row, a picture that comes or a clock that ticks, leaves the others alone.
const style: CSSProperties = { contain: 'content' };

/** For a row that is drawn far ahead. */
export const DRAWN_AHEAD = style as object;
