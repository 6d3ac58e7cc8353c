import { useRef } from 'react';

const DOUBLE_TAP_MS = 700;

/**
 * Of several presses within `burstMs`, only the first counts. For a call or a share, which another app
 * takes over without telling when it ends. A write, which does end, uses `useOneAtATime`.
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
