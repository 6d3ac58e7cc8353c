import { useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';

// Nothing in the app's own window can lie above a modal, so the upper modal draws it instead.

let openLayers: string[] = [];
let content: ReactNode = null;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setLayers(layers: string[]) {
  openLayers = layers;
  listeners.forEach((listener) => listener());
}

function setContent(node: ReactNode) {
  content = node;
  listeners.forEach((listener) => listener());
}

/** Draws its children in place, or inside the upper dialog while one is open. For one user. */
export function OnTop({ children }: { children: ReactNode }) {
  useEffect(() => {
    setContent(children);
    return () => setContent(null);
  }, [children]);

  return useSyncExternalStore(subscribe, () => openLayers.length > 0) ? null : children;
}

/** Stands last in a dialog's modal. */
export function TopLayer() {
  const id = useId();

  useEffect(() => {
    setLayers([...openLayers, id]);
    return () => setLayers(openLayers.filter((layer) => layer !== id));
  }, [id]);

  return useSyncExternalStore(subscribe, () => (openLayers.at(-1) === id ? content : null));
}
