import { useRef } from 'react';

/**
 * Passes on only the first of presses that follow each other within `burstMs`. For what is handed
 * to another app and has no end to wait for; what has one runs under `useOneAtATime`.
 */
export function useFirstPress(onPress: (() => void) | undefined, burstMs: number) {
  const lastPress = useRef(-Infinity);

  return () => {
    const now = performance.now();
    const startsBurst = now - lastPress.current >= burstMs;
    lastPress.current = now;
    if (startsBurst) onPress?.();
  };
}
