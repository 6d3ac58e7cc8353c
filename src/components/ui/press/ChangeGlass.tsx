import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createSignal } from '@/store/signal';

import { Glass, type GlassProps } from './Glass';
import { hearTouches, lastTouch, STRAY, type Touch } from './lastTouch';
import { coverAllUnderFinger, slidSince, STEADY_AFTER_MS } from './standing';

// While a screen or a dialog comes or goes, nobody can tell what lies under a finger: so that spot lies
// under glass. Once all stands still, each control there keeps presses away by itself.

const SLIDES_FOR_MS = 350;

/** Later than this after her touch, a dialog comes or goes by itself: she may mean anything else. */
const HERS_WITHIN_MS = 500;

/** Nobody has seen, and means, what came later than this before her tap. */
const GLIMPSED_AFTER_MS = 200;

let glass: GlassProps | undefined;
const { subscribe, tell } = createSignal();

function cover(forMs: number, style?: GlassProps['style']) {
  glass = { style, until: performance.now() + forMs };
  tell();
}

export function coverFinger(forMs: number, { x, y } = lastTouch()) {
  cover(forMs, { left: x - STRAY, top: y - STRAY, width: 2 * STRAY, height: 2 * STRAY });
}

/** What comes is new to her. Where something goes, all is that lay beneath. */
const coverWhenOver = (touch: Touch, hasGone: boolean) =>
  setTimeout(coverAllUnderFinger, SLIDES_FOR_MS, touch, hasGone ? -Infinity : touch.at);

function tellDialogChanged(hasGone: boolean) {
  const touch = lastTouch();
  touch.goesOn = false;
  if (performance.now() - touch.at < HERS_WITHIN_MS) coverFinger(SLIDES_FOR_MS);
  else cover(SLIDES_FOR_MS);
  if (hasGone) for (const one of slidSince) one.cover(SLIDES_FOR_MS + STEADY_AFTER_MS);
  slidSince.clear();
  coverWhenOver(touch, hasGone);
}

export function tellScreenChanged(hasGone: boolean) {
  const touch = lastTouch();
  const { at, goesOn } = touch;
  // After "back" the next "back" may follow soon, though not as a double tap.
  const untilNextMs = Math.max(at + STEADY_AFTER_MS - performance.now(), GLIMPSED_AFTER_MS);
  coverFinger(goesOn ? untilNextMs : SLIDES_FOR_MS);
  if (!goesOn) coverWhenOver(touch, hasGone);
}

/** Stands above all screens, and in every modal. */
export function ChangeGlass() {
  const [shown, setShown] = useState(glass);
  // Listens before its own modal tells that it opens.
  useLayoutEffect(() => subscribe(() => setShown(glass)), []);
  return shown && <Glass {...shown} />;
}

type UnderGlassProps = PropsWithChildren<{ isVeil?: boolean }>;

/** Holds what every `Modal` shows. Beneath a veil she sees all that she can press when it has gone. */
export function UnderGlass({ isVeil = false, children }: UnderGlassProps) {
  useLayoutEffect(() => {
    if (isVeil) return;
    tellDialogChanged(false);
    return () => tellDialogChanged(true);
  }, [isVeil]);
  return (
    <View style={styles.window} {...hearTouches}>
      {children}
      <ChangeGlass />
    </View>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
