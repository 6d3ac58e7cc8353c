import { createContext } from 'react';

/**
 * True among rows that are drawn far ahead: a browser then loads a picture or a web page
 * as it comes near.
 */
export const PicturesWait = createContext(false);
