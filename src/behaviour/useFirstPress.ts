import { useRef } from 'react';

const DOUBLE_TAP_MS = 700;

/**
 * Passes on only the first of presses that follow each other within `burstMs`. For what is handed
 * to another app and has no end to wait for; what has one runs under `useOneAtATime`.
 */
export function useFirstPress(onPress: (() => unknown) | undefined, burstMs = DOUBLE_TAP_MS) {
  const lastPress = useRef(-Infinity);

  return () => {
    const now = performance.now();
    const startsBurst = now - lastPress.current >= burstMs;
    lastPress.current = now;
    return startsBurst ? onPress?.() : undefined;
  };
}
