import { createContext, type PropsWithChildren } from 'react';

/** How far the list around has been scrolled, to the screenful. */
export const ScrolledTo = createContext(0);

/**
 * The frame of a row that stays once it is drawn. It must be a direct child of the scrolling content,
 * because it measures its place there.
 * `isAhead`: the row was drawn before it came near.
 */
export type RowFrameProps = PropsWithChildren<{ isAhead: boolean }>;
