import type { CSSProperties } from 'react';

const style: CSSProperties = {
  // Until it comes near, the browser neither lays out nor paints it, and loads no font for it.
  contentVisibility: 'auto',
  containIntrinsicHeight: 'auto 300px',
};

/** For a row that is drawn far ahead. */
export const DRAWN_AHEAD = style as object;
