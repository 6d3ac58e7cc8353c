import { createContext, type PropsWithChildren } from 'react';

/** How far the list around has been scrolled, to the screenful. */
export const ScrolledTo = createContext(0);

/** The frame of a row that stays once it is drawn. `isAhead`: it was drawn before it came near. */
export type RowFrameProps = PropsWithChildren<{ isAhead: boolean }>;
