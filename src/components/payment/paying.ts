import { useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

// One lock for all that a leader pays, kept outside the screens: an attempt outlives its page.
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
