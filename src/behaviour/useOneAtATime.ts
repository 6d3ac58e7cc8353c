import { useRef, useState } from 'react';

import { reportError } from '@/analytics/crashReports';

/**
 * The guard against double presses: while one `run` is under way, every other is dropped.
 * The work shows its own failures; one that it lets through is reported and frees the guard.
 */
export function useOneAtATime() {
  const isHeld = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function run(work: () => unknown): Promise<void> {
    if (isHeld.current) return;
    isHeld.current = true;
    setIsBusy(true);
    try {
      await work();
    } catch (error) {
      reportError(error);
    }
    isHeld.current = false;
    setIsBusy(false);
  }

  return { run, isBusy };
}
