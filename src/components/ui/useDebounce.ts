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
