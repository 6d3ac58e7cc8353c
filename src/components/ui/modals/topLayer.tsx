import {
  Fragment,
  type PropsWithChildren,
  type ReactElement,
  useEffect,
  useId,
  useSyncExternalStore,
} from 'react';

import { createSignal } from '@/store/signal';

// Nothing in the app's own window can lie above a modal, so the upper modal draws it instead.

let openLayers: string[] = [];
let lifted: ReactElement[] = [];
const { subscribe, tell } = createSignal();

function setLayers(layers: string[]) {
  openLayers = layers;
  tell();
}

function setLifted(elements: ReactElement[]) {
  lifted = elements;
  tell();
}

/** Draws its children in place, or inside the upper modal while one is open. */
export function OnTop({ children }: PropsWithChildren) {
  const id = useId();

  useEffect(() => {
    setLifted([...lifted, <Fragment key={id}>{children}</Fragment>]);
    return () => setLifted(lifted.filter(({ key }) => key !== id));
  }, [id, children]);

  return useSyncExternalStore(subscribe, () => openLayers.length > 0) ? null : children;
}

/** Stands last in every `Modal`. */
export function TopLayer() {
  const id = useId();

  useEffect(() => {
    setLayers([...openLayers, id]);
    return () => setLayers(openLayers.filter((layer) => layer !== id));
  }, [id]);

  return useSyncExternalStore(subscribe, () => (openLayers.at(-1) === id ? lifted : null));
}
