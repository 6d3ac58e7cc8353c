import { createContext } from 'react';

/**
 * True among rows that are far. Android then holds none of their pictures and videos; a web page
 * loads as it comes near, and in a browser a picture does, too.
 */
export const PicturesWait = createContext(false);
