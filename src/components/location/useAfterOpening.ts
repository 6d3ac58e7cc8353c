import { useEffect, useEffectEvent } from 'react';

// The stack's own event can't serve: a screen whose script comes late has missed it.
const TRANSITION_MS = 350;

/** Runs the task once, when the screen has slid in, unless it closes before that. */
export function useAfterOpening(task: () => void) {
  const run = useEffectEvent(task);
  useEffect(() => {
    const timer = setTimeout(() => run(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, []);
}
