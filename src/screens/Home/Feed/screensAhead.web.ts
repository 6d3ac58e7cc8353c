/**
 * Far enough that the next page is drawn before the finger gets there. A browser loads that page's
 * pictures only as they come near, so it costs a few kilobytes.
 */
export const SCREENS_AHEAD = 20;
