import { useState } from 'react';

import { changesSoFar, tellChanged } from '@/store/changes';

import { useFollow } from './useFollow';

const NOTHING = [] as const;

/**
 * For a way to try again. What it returns is for the press, which asks for all that has failed on the
 * screen. The network's return does the same.
 */
export function useRetry(retry: () => void) {
  const [askedAt, setAskedAt] = useState(changesSoFar);

  function ask() {
    setAskedAt(changesSoFar());
    retry();
  }
  useFollow(NOTHING, ask, { askedAt, hasFailed: true, outlastsDay: true });

  return () => tellChanged('retry');
}
