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

/** Ends when no change is open any more. Says whether one was. */
export async function awaitCartChanges() {
  if (openChanges === 0) return false;
  await new Promise<void>((resolve) => {
    const stop = subscribe(() => {
      if (openChanges > 0) return;
      stop();
      resolve();
    });
  });
  return true;
}

export const asCartChange = <Result>(call: Promise<Result>) => call.finally(beginCartChange());
