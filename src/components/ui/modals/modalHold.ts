import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';

let holders = 0;
const { subscribe, tell } = createSignal();

function countHolder(change: 1 | -1) {
  holders += change;
  tell();
}

/** While this is mounted no further modal opens: for what nothing may lie above. */
export function HoldModals() {
  useLayoutEffect(() => {
    countHolder(1);
    return () => countHolder(-1);
  }, []);
  return null;
}

/** True as soon as nothing holds modals back. Once open, a modal stays, also when a later hold begins. */
export function useTurnToOpen(isWanted = true) {
  const isHeld = useSyncExternalStore(subscribe, () => holders > 0);
  const [hadTurn, setHadTurn] = useState(false);
  const hasTurn = isWanted && (hadTurn || !isHeld);
  if (hasTurn !== hadTurn) setHadTurn(hasTurn);
  return hasTurn;
}
