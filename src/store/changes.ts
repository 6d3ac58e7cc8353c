import type { Answer } from '@/api/reply';

import { createSignal } from './signal';

/**
 * What a write can touch, in the leader's words. "orders" are also their returns and ratings,
 * "deliveries" the work at the door, and "day" is the phone's new day.
 */
export type Change = 'orders' | 'deliveries' | 'wallet' | 'wall' | 'leave' | 'tickets' | 'day';

let count = 0;
const lastChanges = new Map<Change, number>();
const { subscribe, tell } = createSignal();

export const hearChanges = subscribe;

/** Whatever shows one of these loads again: at once while it is on view, else on return. */
export function tellChanged(...changes: Change[]): void {
  count += 1;
  for (const change of changes) lastChanges.set(change, count);
  tell();
}

/** A load notes it as it asks, and knows by it which changes its answer misses. */
export const changesSoFar = () => count;

export const lastChangeOf = (changes: readonly Change[]) =>
  Math.max(0, ...changes.map((change) => lastChanges.get(change) ?? 0));

/** Tells what a write has touched once it has ended. Without an answer it may have gone through. */
export const touching = <Body>(write: Answer<Body>, ...changes: Change[]): Answer<Body> =>
  write.finally(() => tellChanged(...changes));
