import { useState } from 'react';

/** State that starts afresh whenever its subject changes, as it does in a recycled row. */
export function useFreshState<Value>(subject: unknown, initial: Value) {
  const [held, setHeld] = useState({ subject, value: initial });
  const current = held.subject === subject ? held : { subject, value: initial };
  if (current !== held) setHeld(current);

  const setValue = (value: Value) => setHeld((now) => ({ ...now, value }));
  return [current.value, setValue] as const;
}
