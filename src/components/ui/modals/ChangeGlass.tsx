import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from 'react';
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

/** What opens later than this after a touch may lie under a finger that means something else. */
const OPENS_WITHIN_MS = 300;

let lastTouch = { x: 0, y: 0, at: -Infinity };
let closings = 0;
let closing: { nth: number; style?: ViewStyle; forMs?: number } | undefined;
const { subscribe, tell } = createSignal();

const sinceTouch = () => Date.now() - lastTouch.at;
const isByTouch = () => sinceTouch() < CLOSES_WITHIN_MS;

/** For the frame around all screens. */
export const hearTouch = onTouch(({ nativeEvent: { pageX, pageY } }) => {
  lastTouch = { x: pageX, y: pageY, at: Date.now() };
});

/** What is left of the half second after her touch: the next meant tap, as a second "back", may follow it. */
const leftOfTouch = () => STANDS_AFTER_MS - sinceTouch();

function aroundTouch() {
  const { x, y } = lastTouch;
  return {
    style: { left: x - STRAY, top: y - STRAY, width: 2 * STRAY, height: 2 * STRAY },
    forMs: Math.max(leftOfTouch(), SEEN_AFTER_MS),
  };
}

function tellClosed() {
  closing = { nth: ++closings, ...(isByTouch() && aroundTouch()) };
  tell();
}

/** Else its glass would stand anew in the next modal, where the top layer moves to. */
function forgetClosing() {
  closing = undefined;
  tell();
}

/** After the back key, her finger lies over no screen. */
export function tellScreenChanged() {
  if (isByTouch()) tellClosed();
}

/** Holds what every `Modal` shows: what has just opened under a finger takes no press yet. */
export function UnderGlass({ children }: PropsWithChildren) {
  const [forMs] = useState(() => (sinceTouch() < OPENS_WITHIN_MS ? leftOfTouch() : undefined));
  useEffect(() => tellClosed, []);
  return (
    <View style={styles.window} {...hearTouch}>
      {children}
      <Glass forMs={forMs} />
    </View>
  );
}

/**
 * Stands above all screens: a modal or a screen that goes keeps the taps that still fall on it. Gone by
 * the leader's own touch, it keeps only those near that touch: elsewhere she already means the next.
 */
export function ClosingGlass() {
  const glass = useSyncExternalStore(subscribe, () => closing);
  return (
    <OnTop>
      {glass && (
        <Glass key={glass.nth} style={glass.style} forMs={glass.forMs} onGone={forgetClosing} />
      )}
    </OnTop>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
