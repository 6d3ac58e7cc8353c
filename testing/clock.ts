/** Moves the time; timers go on as they do. `jest.useRealTimers` brings it back. */
export const setClock = (now: Date | number) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      'nextTick',
      'performance',
      'queueMicrotask',
      'setImmediate',
      'clearImmediate',
      'setInterval',
      'clearInterval',
      'setTimeout',
      'clearTimeout',
    ],
  });
