import { useSyncExternalStore } from 'react';

import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

// Kept outside the card: returning from a payment app can rebuild Home in the middle of an attempt.
const payingLeaders = new Set<string>();
const watchers = new Set<() => void>();

const leaderId = () => selectLeaderId(store.getState());
const tellWatchers = () => watchers.forEach((tell) => tell());

function watch(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

export const isPaying = () => payingLeaders.has(leaderId());

export const useIsPaying = () => useSyncExternalStore(watch, isPaying);

/** Returns the way to end this leader's attempt, whoever is signed in by then. */
export function markPaying() {
  const leader = leaderId();
  payingLeaders.add(leader);
  tellWatchers();
  return () => {
    payingLeaders.delete(leader);
    tellWatchers();
  };
}
