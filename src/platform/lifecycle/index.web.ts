import type { Lifecycle } from './types';

export const lifecycle: Lifecycle = {
  // The page is born with its splash.
  holdSplash() {},
  hideSplash: () => document.getElementById('splash')?.remove(),
  restart: () => window.location.reload(),
  // Browsers close only a window that has no history; otherwise the app stays.
  exit: () => window.close(),
};
