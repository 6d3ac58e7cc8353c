import { useSyncExternalStore } from 'react';

import { watchDay } from '@/i18n/useDates';

/** What depends on the time, judged anew at each draw, at midnight, and when the app comes back. */
export const useClock = <Value extends string | boolean>(judge: (now: number) => Value) =>
  useSyncExternalStore(watchDay, () => judge(Date.now()));
