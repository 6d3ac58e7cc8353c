import { useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';

// Kept outside the cart page: a change that is on its way outlives the page that sent it.
let openChanges = 0;
const { subscribe, tell } = createSignal();

/** Whether a quantity, the coupon or the cashback is being changed: until then nothing is ordered. */
export const useHasOpenCartChange = () => useSyncExternalStore(subscribe, () => openChanges > 0);

/** Returns the way to end it. The page loads again by itself, as the write touches the cart. */
export function beginCartChange() {
  openChanges++;
  tell();
  return function end() {
    openChanges--;
    tell();
  };
}

export const asCartChange = <Result>(call: Promise<Result>) => call.finally(beginCartChange());
