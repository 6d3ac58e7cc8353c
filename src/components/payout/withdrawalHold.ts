import { useSyncExternalStore } from 'react';

import { holdUpdates } from '@/effects/updates/holdUpdates';
import { createSignal } from '@/store/signal';

// Kept apart from the screen and from the store's status: both can go while the money is on its way.
let releaseUpdates: (() => void) | undefined;
const changes = createSignal();

const isHeld = () => releaseUpdates !== undefined;

/** One withdrawal at a time, of wallet or plan. False when another one is under way. */
export function holdWithdrawal() {
  if (isHeld()) return false;
  releaseUpdates = holdUpdates();
  changes.tell();
  return true;
}

export function releaseWithdrawal() {
  releaseUpdates?.();
  releaseUpdates = undefined;
  changes.tell();
}

export const useIsWithdrawing = () => useSyncExternalStore(changes.subscribe, isHeld);
