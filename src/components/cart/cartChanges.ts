import { useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';

// Kept outside the cart page: a change that is on its way outlives the page that sent it.
let changes = { open: 0, ended: 0 };
const { subscribe, tell } = createSignal();

function count(open: number, ended: number) {
  changes = { open: changes.open + open, ended: changes.ended + ended };
  tell();
}

/** How many changes of a quantity, the coupon or the cashback are open, and how many have ended. */
export const useCartChanges = () => useSyncExternalStore(subscribe, () => changes);

/** Nothing is ordered until the change has ended and the cart page, loaded anew, shows it. */
export function beginCartChange() {
  count(1, 0);
  return { end: () => count(-1, 1), withdraw: () => count(-1, 0) };
}

/** A call that failed may have gone through, so it ends as a change too. */
export const asCartChange = <Result>(call: Promise<Result>) => call.finally(beginCartChange().end);

export const updateCart = () => count(0, 1);
