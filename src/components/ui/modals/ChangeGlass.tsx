import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { onTouch } from '@/behaviour/onTouch';
import { createSignal } from '@/store/signal';

import { Glass, type GlassProps, STANDS_AFTER_MS } from '../motion/Glass';
import { OnTop } from './topLayer';

// A press may have been meant for what was there a moment ago: for the question that has just closed, or
// for the button of the screen before. So what has come in its place lies under glass at first.

/** What opens later than this after a touch may lie under a finger that means something else. */
const OPENS_WITHIN_MS = 300;

/** What goes later than this after a touch may have gone by itself. */
const GOES_WITHIN_MS = 700;

/** Nobody has seen, and means, what came later than this before her tap. */
const SEEN_AFTER_MS = 200;

/** How far the second tap of a double tap may stray from the first. The next tab lies beyond it. */
const STRAY = 32;

let lastTouch = { x: 0, y: 0, at: -Infinity };

/** For the frame around all screens, as for each modal's. */
export const hearTouch = onTouch(({ nativeEvent: { pageX, pageY } }) => {
  lastTouch = { x: pageX, y: pageY, at: performance.now() };
});

const isTouchedWithin = (ms: number) => performance.now() - lastTouch.at < ms;

/** Counted from her touch, as the next tap that she means may follow half a second after it. */
const untilMeant = () => lastTouch.at + STANDS_AFTER_MS;

function aroundTouch(): GlassProps {
  const { x, y } = lastTouch;
  return {
    style: { left: x - STRAY, top: y - STRAY, width: 2 * STRAY, height: 2 * STRAY },
    until: Math.max(untilMeant(), performance.now() + SEEN_AFTER_MS),
  };
}

let closing: GlassProps | undefined;
const { subscribe, tell } = createSignal();

function coverBeneath(glass: GlassProps) {
  closing = glass;
  tell();
}

/** Near her touch alone, if that closed it: elsewhere she already means the next. */
const tellModalClosed = () =>
  coverBeneath(
    isTouchedWithin(GOES_WITHIN_MS)
      ? aroundTouch()
      : { until: performance.now() + STANDS_AFTER_MS },
  );

/** After the back key, her finger lies over no screen. */
export function tellScreenChanged() {
  if (isTouchedWithin(GOES_WITHIN_MS)) coverBeneath(aroundTouch());
}

/** Holds what every `Modal` shows. */
export function UnderGlass({ children }: PropsWithChildren) {
  const [until] = useState(() => (isTouchedWithin(OPENS_WITHIN_MS) ? untilMeant() : undefined));
  useEffect(() => tellModalClosed, []);
  return (
    <View style={styles.window} {...hearTouch}>
      {children}
      <Glass until={until} />
    </View>
  );
}

/** Stands above all screens, over what a modal or a screen has left. */
export function ClosingGlass() {
  const glass = useSyncExternalStore(subscribe, () => closing);
  return <OnTop>{glass && <Glass key={glass.until} {...glass} />}</OnTop>;
}

const styles = StyleSheet.create({ window: { flex: 1 } });
