import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `react` when the value changes, but not for the value that it begins with. */
export function useOnChange(value: unknown, react: () => void) {
  const seen = useRef(value);
  const reactNow = useEffectEvent(react);

  useEffect(() => {
    if (seen.current === value) return;
    seen.current = value;
    reactNow();
  }, [value]);
}
