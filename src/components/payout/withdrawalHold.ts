import { useSyncExternalStore } from 'react';

import { holdUpdates } from '@/effects/updates/holdUpdates';
import { tabs } from '@/platform/tabs';
import { createSignal } from '@/store/signal';

type Hold = { releaseUpdates: () => void; amongTabs: ReturnType<typeof tabs.hold> };

// Kept apart from the screen and from the store's status: both can go while the money is on its way.
let hold: Hold | undefined;
const changes = createSignal();

const isHeld = () => hold !== undefined;

/** One withdrawal at a time, of wallet or plan. False when another one is under way. */
export function holdWithdrawal() {
  if (isHeld()) return false;
  hold = { releaseUpdates: holdUpdates(), amongTabs: tabs.hold('withdrawing') };
  changes.tell();
  return true;
}

/** Whether another tab is withdrawing, which this one doesn't show. */
export const isWithdrawingElsewhere = async () => !(await hold?.amongTabs);

export function releaseWithdrawal() {
  hold?.releaseUpdates();
  void hold?.amongTabs.then((free) => free?.());
  hold = undefined;
  changes.tell();
}

export const useIsWithdrawing = () => useSyncExternalStore(changes.subscribe, isHeld);
