import { useRef } from 'react';

import { useIsMounted } from './useIsMounted';

/**
 * For a question that a handler asks: `const isWanted = ask()` before the await, `isWanted()` after
 * it. That turns false with the next `ask()`, and when the component has gone.
 */
export function useLatestQuestion() {
  const latest = useRef(0);
  const isMounted = useIsMounted();

  return function ask() {
    const question = latest.current + 1;
    latest.current = question;
    return () => isMounted() && latest.current === question;
  };
}
