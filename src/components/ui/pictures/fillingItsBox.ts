import type { CSSProperties } from 'react';

/** For a browser element inside the View that gives it its size. */
export const FILLING_ITS_BOX: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
};
