/*
 * In a browser the page's own origin serves as the local one, and no version is given.
 */
import type { Installation } from './types';

export const installation: Installation = { localOrigin: window.location.origin };
