import { useEffect, useSyncExternalStore } from 'react';

import type { WidgetTable } from './types';

// Widgets contain one another, so nothing here imports one: `app/` hands in the way to them all.

let fetchTable: (() => Promise<WidgetTable>) | undefined;
let table: WidgetTable | undefined;
const listeners = new Set<() => void>();

export function provideWidgets(source: () => Promise<WidgetTable>) {
  fetchTable = source;
}

/** Fetches the widgets' code unless it is here. Fails when the network does, and may be repeated. */
export async function loadWidgets(): Promise<void> {
  if (table) return;
  table = await fetchTable?.();
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Nothing until the code has come. A page waits for `loadWidgets` itself, to show its failure. */
export function useWidgetTable(): WidgetTable | undefined {
  useEffect(() => void loadWidgets().catch(() => {}), []);
  return useSyncExternalStore(subscribe, () => table);
}
