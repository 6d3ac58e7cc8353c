import { useEffect, useSyncExternalStore } from 'react';

import { createSignal } from '@/store/signal';

import { Glass } from '../motion/Glass';
import { OnTop } from './topLayer';

let closings = 0;
const { subscribe, tell } = createSignal();

function tellClosed() {
  closings += 1;
  tell();
}

/** Stands in every `Modal`: what has just opened under a finger takes no press yet. */
export function OpeningGlass() {
  useEffect(() => tellClosed, []);
  return <Glass />;
}

/** Stands above all screens: a modal that closes keeps the taps that still fall on it. */
export function ClosingGlass() {
  const count = useSyncExternalStore(subscribe, () => closings);
  return <OnTop>{count > 0 && <Glass key={count} />}</OnTop>;
}
