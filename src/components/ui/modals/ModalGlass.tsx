import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { onTouch } from '@/behaviour/onTouch';
import { createSignal } from '@/store/signal';

import { Glass, STANDS_AFTER_MS } from '../motion/Glass';
import { OnTop } from './topLayer';

/** What goes later than this after a touch may have gone by itself. */
const CLOSES_WITHIN_MS = 700;

/** How far the second tap of a double tap may stray from the first. The next tab lies beyond it. */
const STRAY = 32;

/** Nobody has seen, and means, what came later than this before her tap. */
const SEEN_AFTER_MS = 200;

let lastTouch = { x: 0, y: 0, at: -Infinity };
let closings: { count: number; style?: ViewStyle; forMs?: number } = { count: 0 };
const { subscribe, tell } = createSignal();

/** For the frame around all screens. */
export const hearTouch = onTouch(({ nativeEvent: { pageX, pageY } }) => {
  lastTouch = { x: pageX, y: pageY, at: Date.now() };
});

const isByTouch = () => Date.now() - lastTouch.at < CLOSES_WITHIN_MS;

/** The half second counts from her touch: the next meant tap, such as a second "back", may follow it. */
function aroundTouch() {
  const { x, y, at } = lastTouch;
  return {
    style: { left: x - STRAY, top: y - STRAY, width: 2 * STRAY, height: 2 * STRAY },
    forMs: Math.max(at + STANDS_AFTER_MS - Date.now(), SEEN_AFTER_MS),
  };
}

function tellClosed() {
  closings = { count: closings.count + 1, ...(isByTouch() && aroundTouch()) };
  tell();
}

/** After the back key, her finger lies over no screen. */
export function tellScreenChanged() {
  if (isByTouch()) tellClosed();
}

/** Holds what every `Modal` shows: what has just opened under a finger takes no press yet. */
export function UnderGlass({ children }: PropsWithChildren) {
  useEffect(() => tellClosed, []);
  return (
    <View style={styles.window} {...hearTouch}>
      {children}
      <Glass />
    </View>
  );
}

/**
 * Stands above all screens: a modal or a screen that goes keeps the taps that still fall on it. Gone by
 * the leader's own touch, it keeps only those near that touch: elsewhere she already means the next.
 */
export function ClosingGlass() {
  const { count, ...glass } = useSyncExternalStore(subscribe, () => closings);
  return <OnTop>{count > 0 && <Glass key={count} {...glass} />}</OnTop>;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
