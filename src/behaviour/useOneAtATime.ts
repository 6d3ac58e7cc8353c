import { useRef, useState } from 'react';

import { reportError } from '@/analytics/crashReports';

const takesTime = (outcome: unknown): outcome is PromiseLike<unknown> =>
  typeof (outcome as PromiseLike<unknown> | undefined)?.then === 'function';

/**
 * The guard against double presses: while one `run` is under way, every other is dropped. The kit's
 * buttons have it built in; use it where several controls share one guard. The work shows its own
 * failures; one that it lets through is reported and frees the guard.
 */
export function useOneAtATime() {
  const isHeld = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function run(work: () => unknown): Promise<void> {
    if (isHeld.current) return;
    isHeld.current = true;
    try {
      const outcome = work();
      if (takesTime(outcome)) {
        setIsBusy(true);
        await outcome;
      }
    } catch (error) {
      reportError(error);
    }
    isHeld.current = false;
    setIsBusy(false);
  }

  return { run, isBusy };
}
