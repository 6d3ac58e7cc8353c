import { useEffect, useEffectEvent } from 'react';

import { useIsInView } from './useIsInView';

/** Runs the task each time the screen comes into view. `useOnReturn` leaves its opening out. */
export function useOnView(task: () => void) {
  const isInView = useIsInView();
  const run = useEffectEvent(task);

  useEffect(() => {
    if (isInView) run();
  }, [isInView]);
}
