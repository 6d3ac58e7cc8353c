import { useState } from 'react';

import { useFollow } from '@/behaviour/useFollow';
import { useIsInView } from '@/behaviour/useIsInView';
import { changesSoFar } from '@/store/changes';

/** A marking changes the day's tasks, and so does a customer who orders, or goes. */
export const TASK_CHANGES = ['tasks', 'orders', 'customers'] as const;

type Options = {
  /** Asks again on each return, too: a customer may have ordered alone. */
  atEachView?: boolean;
  hasFailed?: boolean;
  /** The count of changes when something else on the page last asked for the same. */
  alsoAskedAt?: number;
  /** What changes now is loaded by something else on the page. */
  isPaused?: boolean;
};

/** For a page of tasks: asks as it opens, and once they have changed. Returns the way to ask again. */
export function useTaskLoad(
  ask: () => void,
  { atEachView, hasFailed, alsoAskedAt = 0, isPaused }: Options = {},
) {
  const [askedAt, setAskedAt] = useState<number>();
  const isInView = useIsInView();
  if (atEachView && !isInView && askedAt !== undefined) setAskedAt(undefined);

  function load() {
    setAskedAt(changesSoFar());
    ask();
  }
  useFollow(TASK_CHANGES, load, {
    askedAt: Math.max(askedAt ?? 0, alsoAskedAt),
    isDue: askedAt === undefined,
    enabled: askedAt === undefined || !isPaused,
    hasFailed,
  });

  return load;
}
