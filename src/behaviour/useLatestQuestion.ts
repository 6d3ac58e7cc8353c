import { useEffect, useRef } from 'react';

/**
 * For a question that a handler asks: `const isWanted = ask()` before the await, `isWanted()` after
 * it. That turns false with the next `ask()`, and when the component has gone.
 */
export function useLatestQuestion() {
  const latest = useRef(0);
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return function ask() {
    const question = latest.current + 1;
    latest.current = question;
    return () => isMounted.current && latest.current === question;
  };
}
