import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsInView } from './useIsInView';

/** Runs the task each time the screen is back in view, but not when it opens. */
export function useOnReturn(task: () => void) {
  const isInView = useIsInView();
  const wasInView = useRef(isInView);
  const run = useEffectEvent(task);

  useEffect(() => {
    if (isInView && !wasInView.current) run();
    wasInView.current = isInView;
  }, [isInView]);
}
