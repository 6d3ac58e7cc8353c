/*
 * Reports uncaught errors through the global handler and, where Hermes offers its tracker, promise
 * rejections that nobody handled.
 */
import type { WatchUncaught } from './types';

type Hermes = {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, error: unknown): void;
  }): void;
};

export const watchUncaught: WatchUncaught = (report) => {
  const systemHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    // Reported first, since the system's handler may end the app on a fatal error.
    report(error);
    systemHandler(error, isFatal);
  });

  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => report(error),
  });
};
