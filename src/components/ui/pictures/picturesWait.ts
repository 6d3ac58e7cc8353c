import { createContext } from 'react';

/**
 * True among rows that are far: Android then holds none of their pictures, and a browser loads a
 * picture or a web page as it comes near.
 */
export const PicturesWait = createContext(false);
