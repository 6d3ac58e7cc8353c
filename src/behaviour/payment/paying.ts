import { useSyncExternalStore } from 'react';

import { holdUpdates } from '@/effects/updates/holdUpdates';
import { tabs } from '@/platform/tabs';
import { createSignal } from '@/store/signal';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

// One lock for all that a leader pays, kept outside the screens: an attempt outlives its page.
const payingLeaders = new Set<string>();
const { subscribe, tell } = createSignal();

const leaderId = () => selectLeaderId(store.getState());

export const isPaying = () => payingLeaders.has(leaderId());

export const useIsPaying = () => useSyncExternalStore(subscribe, isPaying);

/** Nothing while another attempt of this leader's holds the lock, in any tab. Whoever signs in has their own. */
export async function underLock<Result>(steps: () => Promise<Result>): Promise<Result | undefined> {
  if (isPaying()) return undefined;
  const leader = leaderId();
  payingLeaders.add(leader);
  tell();
  const releaseUpdates = holdUpdates();
  let freeTabs: (() => void) | undefined;
  try {
    freeTabs = await tabs.hold(`paying ${leader}`);
    return freeTabs && (await steps());
  } finally {
    freeTabs?.();
    payingLeaders.delete(leader);
    tell();
    releaseUpdates();
  }
}
