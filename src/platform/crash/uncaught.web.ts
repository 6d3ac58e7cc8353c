import type { WatchUncaught } from './types';

/** How browsers tell that a change of size waits for the next frame. Nothing has failed. */
const RESIZE_NOTICE = /^ResizeObserver loop/;

export const watchUncaught: WatchUncaught = (report) => {
  window.addEventListener('error', ({ error, message }) => {
    if (!RESIZE_NOTICE.test(message)) report(error ?? message);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => report(reason));
};
