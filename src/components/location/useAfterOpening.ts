import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

// The stack's own event can't serve: a screen whose script comes late has missed it.
export const TRANSITION_MS = 350;

/** Runs the task once, when the screen has slid in, unless it closes before that. */
export function useAfterOpening(task: () => void) {
  const run = useEffectEvent(task);
  useEffect(() => {
    const timer = setTimeout(() => run(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, []);
}

/** The same at the opening and at each return, unless the screen is covered again before that. */
export function useAfterEachFocus(task: () => void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(task);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => run(), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);
}
