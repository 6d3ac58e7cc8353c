import { useEffect, useEffectEvent, useState } from 'react';

/** Asks `isDue` once, `delayMs` after mounting. Gives whether to show, and the way to close. */
export function useShownIfDue(isDue: () => Promise<boolean>, delayMs = 0) {
  const [isShown, setIsShown] = useState(false);
  const check = useEffectEvent(async () => setIsShown(await isDue()));

  useEffect(() => {
    const timer = setTimeout(() => check(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);

  return [isShown, () => setIsShown(false)] as const;
}
