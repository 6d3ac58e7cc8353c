import type { Lifecycle } from './types';

export const lifecycle: Lifecycle = {
  // The page is born with its splash.
  holdSplash() {},
  hideSplash: () => document.getElementById('splash')?.remove(),
  restart: () => window.location.reload(),
  // Past the back key's extra history entry, to the page before the app. Without one, it stays.
  exit: () => window.history.go(-2),
};
