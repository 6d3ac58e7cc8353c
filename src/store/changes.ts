import type { Change } from '@/api/changes';

import { createSignal } from './signal';

let count = 0;
const lastChanges = new Map<Change, number>();
const { subscribe, tell } = createSignal();

export const hearChanges = subscribe;

function note(changes: readonly Change[]) {
  count += 1;
  for (const change of changes) lastChanges.set(change, count);
}

/** Whatever shows one of these loads again: at once while it is on view, else on return. */
export function tellChanged(...changes: Change[]): void {
  note(changes);
  tell();
}

/**
 * The client calls this as it sends a write, and calls what it returns once the write has ended. That
 * tells of the changes, and gives the count up to which the write's answer is current.
 */
export function beginWrite(changes: readonly Change[]): () => number {
  const sentAt = count;
  return () => {
    const isAlone = lastChangeOf(changes) <= sentAt;
    note(changes);
    // First the write's caller goes on: what it asks for itself is not asked for twice.
    setTimeout(tell);
    return isAlone ? count : sentAt;
  };
}

/** A load keeps this count as it asks. Any later change is missing from its answer. */
export const changesSoFar = () => count;

export const lastChangeOf = (changes: readonly Change[]) =>
  Math.max(0, ...changes.map((change) => lastChanges.get(change) ?? 0));
