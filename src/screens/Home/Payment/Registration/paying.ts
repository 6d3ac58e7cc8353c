import { useSyncExternalStore } from 'react';

import { createSignal } from '@/components/ui/signal';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

// Kept outside the card: returning from a payment app can rebuild Home in the middle of an attempt.
const payingLeaders = new Set<string>();
const { subscribe, tell } = createSignal();

const leaderId = () => selectLeaderId(store.getState());

export const isPaying = () => payingLeaders.has(leaderId());

export const useIsPaying = () => useSyncExternalStore(subscribe, isPaying);

/** Returns the way to end this leader's attempt, whoever is signed in by then. */
export function markPaying() {
  const leader = leaderId();
  payingLeaders.add(leader);
  tell();
  return () => {
    payingLeaders.delete(leader);
    tell();
  };
}
