import { useSyncExternalStore } from 'react';

const withoutTimer = () => () => {};

/** What depends on the time, judged anew each time the component is drawn. */
export const useClock = <Value extends string | boolean>(judge: (now: number) => Value) =>
  useSyncExternalStore(withoutTimer, () => judge(Date.now()));
