import { useEffect, useEffectEvent, useState } from 'react';

/** The value as it stood when it last stayed unchanged for the delay. */
export function useDebounce<Value>(value: Value, delay: number): Value {
  const [settled, setSettled] = useState(() => value);
  const settleLater = useEffectEvent((next: Value) =>
    setTimeout(() => setSettled(() => next), delay),
  );

  useEffect(() => {
    const timer = settleLater(value);
    return () => clearTimeout(timer);
  }, [value]);

  return settled;
}

/** `useDebounce` for what a person types or turns: it settles after a second, unless told. */
export const useDebouncedValue = <Value>(value: Value, delay = 1000) => useDebounce(value, delay);
