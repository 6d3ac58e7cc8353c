import { useEffect, useEffectEvent, useState } from 'react';

import { twoDigits } from '@/i18n/dates';

/**
 * Counts whole seconds down to 0 from the first showing, and again after each `restart`. While
 * `isWatched` is false the figure stands still, then jumps to the time that is really left.
 */
export function useCountdown(seconds: number, isWatched = () => true) {
  const [round, setRound] = useState(0);
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isSeen = useEffectEvent(isWatched);

  useEffect(() => {
    // By the clock: timers rest while the leader reads an SMS or takes a call.
    let startedAt = Date.now();
    const timer = setInterval(() => {
      // The clock itself may be set back meanwhile, by hours.
      startedAt = Math.min(startedAt, Date.now());
      if (!isSeen()) return;
      const passed = Math.round((Date.now() - startedAt) / 1000);
      setSecondsLeft(Math.max(0, seconds - passed));
      if (passed >= seconds) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [round, seconds]);

  function restart() {
    setSecondsLeft(seconds);
    setRound(round + 1);
  }

  const label = `00:${twoDigits(secondsLeft)}`;
  return { secondsLeft, label, isRunning: secondsLeft > 0, restart };
}
