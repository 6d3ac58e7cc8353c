import { useEffect, useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';

import type { WidgetTable } from './types';

// Widgets contain one another, so nothing here imports one: `app/` hands in the way to them all.

let fetchTable: (() => Promise<WidgetTable>) | undefined;
let table: WidgetTable | undefined;
const { subscribe, tell } = createSignal();

export function provideWidgets(source: () => Promise<WidgetTable>) {
  fetchTable = source;
}

/** Fetches the widgets' code unless it is here. Fails when the network does, and may be repeated. */
export async function loadWidgets(): Promise<void> {
  if (table) return;
  table = await fetchTable?.();
  tell();
}

/** Nothing until the code has come. A page waits for `loadWidgets` itself, to show its failure. */
export function useWidgetTable(): WidgetTable | undefined {
  useEffect(() => void loadWidgets().catch(() => {}), []);
  return useSyncExternalStore(subscribe, () => table);
}
