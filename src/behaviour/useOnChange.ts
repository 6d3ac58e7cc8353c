import { useEffect, useEffectEvent, useRef } from 'react';

/** Unlike an effect, it leaves the first drawing out. */
export function useOnChange(value: unknown, react: () => void) {
  const seen = useRef(value);
  const reactNow = useEffectEvent(react);

  useEffect(() => {
    if (seen.current === value) return;
    seen.current = value;
    reactNow();
  }, [value]);
}
