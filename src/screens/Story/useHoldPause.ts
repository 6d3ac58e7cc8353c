import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { appState } from '@/platform/appState';

/** The leader's own pause. Coming back, from another screen or another app, ends it. */
export function useHoldPause() {
  const [isHeld, setHeld] = useState(false);
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused) setHeld(false);
  }

  useEffect(() => appState.subscribe((state) => state === 'active' && setHeld(false)), []);

  return { isHeld, pause: () => setHeld(true), resume: () => setHeld(false) };
}
