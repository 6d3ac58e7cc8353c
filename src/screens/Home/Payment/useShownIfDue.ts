import { useEffect, useEffectEvent, useState } from 'react';

import { useTurnToOpen } from '@/components/ui/modals/modalHold';

/** Asks `isDue` once, `delayMs` after mounting. Gives whether to show, and the way to close. */
export function useShownIfDue(isDue: () => Promise<boolean>, delayMs = 0) {
  const [isShown, setIsShown] = useState(false);
  const check = useEffectEvent(isDue);
  const [hasWaited, setWaited] = useState(false);
  // Asking may mark the thing as shown, so it waits until a pop-up could open.
  const hasTurn = useTurnToOpen(hasWaited);

  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);

  useEffect(() => {
    if (hasTurn) void check().then(setIsShown);
  }, [hasTurn]);

  return [isShown, () => setIsShown(false)] as const;
}
