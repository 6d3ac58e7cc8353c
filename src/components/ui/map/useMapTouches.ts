import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

import type { Size } from '@/platform/display/types';

import { dragged, zoomed } from './projection';
import type { Region } from './types';

/** A finger that moved less than this has tapped. */
const SLIP = 4;
const DOUBLE_TAP_MS = 300;

function gripOf({ nativeEvent }: GestureResponderEvent) {
  const [first = nativeEvent, second = first] = nativeEvent.touches;
  return {
    x: first.pageX,
    y: first.pageY,
    /** Between two fingers; 0 with one. */
    spread: Math.hypot(second.pageX - first.pageX, second.pageY - first.pageY),
  };
}

type Gesture = { grip: ReturnType<typeof gripOf>; region: Region; hasMoved: boolean };

type Setting = {
  region: Region;
  size: Size;
  onMove: (region: Region) => void;
  onSettle: (region: Region) => void;
};

/** Dragging by finger or mouse, pinching, and the double tap that zooms in. */
export function useMapTouches({ region, size, onMove, onSettle }: Setting): ViewProps {
  const gesture = useRef<Gesture>(undefined);
  const lastTapAt = useRef(-Infinity);
  // The browser takes over new handlers only after the paint: a quick hand meets the former ones.
  const shown = useRef(region);
  useLayoutEffect(() => {
    shown.current = region;
  }, [region]);

  function move(event: GestureResponderEvent) {
    if (!gesture.current) return;
    const { grip: before, region: from, hasMoved } = gesture.current;
    const grip = gripOf(event);
    const [dx, dy] = [grip.x - before.x, grip.y - before.y];
    if (!hasMoved && !grip.spread && Math.hypot(dx, dy) < SLIP) return;

    // When a finger was put down or lifted, the map stays where it is until the next move.
    let to = from;
    if (grip.spread && before.spread) to = zoomed(from, size, grip.spread / before.spread);
    else if (!grip.spread && !before.spread) to = dragged(from, size, dx, dy);
    gesture.current = { grip, region: to, hasMoved: true };
    onMove(to);
  }

  function release() {
    const ended = gesture.current;
    gesture.current = undefined;
    if (ended?.hasMoved) return onSettle(ended.region);

    const now = performance.now();
    const isSecondTap = now - lastTapAt.current < DOUBLE_TAP_MS;
    lastTapAt.current = isSecondTap ? -Infinity : now;
    if (isSecondTap) onSettle(zoomed(shown.current, size, 2));
  }

  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      gesture.current = { grip: gripOf(event), region: shown.current, hasMoved: false };
    },
    onResponderMove: move,
    onResponderRelease: release,
    onResponderTerminate: release,
  };
}
