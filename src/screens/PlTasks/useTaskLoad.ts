import { useState } from 'react';

import { useFollow } from '@/behaviour/useFollow';
import { changesSoFar } from '@/store/changes';

/** A marking changes the day's tasks, and so does a customer who orders, or goes. */
export const TASK_CHANGES = ['tasks', 'orders', 'customers'] as const;

type Options = {
  hasFailed?: boolean;
  /** The count of changes when something else on the page last asked for the same. */
  alsoAskedAt?: number;
  /** What changes now is loaded by something else on the page. */
  isPaused?: boolean;
};

/** For a page of tasks: asks as it opens, and once they have changed. Returns the way to ask again. */
export function useTaskLoad(
  ask: () => void,
  { hasFailed, alsoAskedAt = 0, isPaused }: Options = {},
) {
  const [askedAt, setAskedAt] = useState<number>();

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
