import type { WatchUncaught } from './types';

export const watchUncaught: WatchUncaught = (report) => {
  window.addEventListener('error', ({ error, message }) => report(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason));
};
