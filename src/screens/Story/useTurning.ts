import { useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  Keyboard,
  type ViewProps,
} from 'react-native';

import { display } from '@/platform/display';

/** A finger that moved less than this is tapping or holding. */
const SLIP = 10;
/** A drag turns the face when it covers this share of the width, or is as fast (units a ms). */
const FAR = 0.3;
const FAST = 0.25;
const TURN_MS = 280;

type Options = { count: number; first: number; width: number };

/**
 * Sideways drags between faces, by finger or mouse: a browser's scroll view wouldn't say when one
 * begins and ends. Taps and holds stay with the views inside. `offset` counts in faces.
 */
export function useTurning({ count, first, width }: Options) {
  const [offset] = useState(() => new Animated.Value(first));
  const [active, setActive] = useState(first);
  const [phase, setPhase] = useState<'resting' | 'dragged' | 'settling'>('resting');
  const start = useRef({ x: 0, y: 0, time: 0 });

  const within = (place: number) => Math.max(0, Math.min(count - 1, place));

  function turnTo(index: number) {
    setActive(index);
    Animated.timing(offset, {
      toValue: index,
      duration: TURN_MS,
      easing: Easing.out(Easing.quad),
      useNativeDriver: display.hasNativeDriver,
    }).start(({ finished }) => finished && setPhase('resting'));
  }

  function settleOn(index: number) {
    setPhase('settling');
    turnTo(within(index));
  }

  const pulledLeft = ({ nativeEvent }: GestureResponderEvent) =>
    start.current.x - nativeEvent.pageX;

  const dragHandlers: ViewProps = {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY, timestamp, touches } }) {
      if (touches.length === 1) start.current = { x: pageX, y: pageY, time: timestamp };
      return false;
    },
    onMoveShouldSetResponderCapture(event) {
      if (event.nativeEvent.touches.length > 1) return false;
      const down = Math.abs(event.nativeEvent.pageY - start.current.y);
      return Math.abs(pulledLeft(event)) > Math.max(SLIP, down);
    },
    onResponderGrant() {
      offset.stopAnimation();
      setPhase('dragged');
      Keyboard.dismiss();
    },
    onResponderMove: (event) => offset.setValue(within(active + pulledLeft(event) / width)),
    onResponderRelease(event) {
      const distance = Math.abs(pulledLeft(event));
      const time = event.nativeEvent.timestamp - start.current.time;
      const turns = distance > width * FAR || distance > time * FAST;
      settleOn(turns ? active + Math.sign(pulledLeft(event)) : active);
    },
    onResponderTerminationRequest: () => false,
    onResponderTerminate: () => settleOn(active),
  };

  return { offset, active, phase, turnTo, dragHandlers };
}
