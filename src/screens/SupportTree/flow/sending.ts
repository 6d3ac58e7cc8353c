import { useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';
import { selectSupport } from '@/store/slices/support';
import { store } from '@/store/store';

// A ticket or a report outlives the screen that sent it, so its guard is no screen's own.
let isSending = false;
const changes = createSignal();

function setSending(is: boolean) {
  isSending = is;
  changes.tell();
}

export const useIsSending = () => useSyncExternalStore(changes.subscribe, () => isSending);

/** A ticket or a report is on its way, or its dialog is open: the walk takes no further answer. */
export const isWalkEnding = () => isSending || !!selectSupport(store.getState()).showDialog;

/** Ends the walk with what it sends: a second press sends nothing. */
export async function endWalkBy(send: () => Promise<void>) {
  if (isWalkEnding()) return;
  setSending(true);
  await send().finally(() => setSending(false));
}
