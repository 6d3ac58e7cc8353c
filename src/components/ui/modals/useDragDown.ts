import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';

/** A finger that moves less than this is pressing. */
const SLOP = 8;
const CLOSING_PULL = 80;
/** In units a millisecond. */
const CLOSING_SPEED = 0.8;

type Element = { scrollTop?: number; parentElement?: Element | null };
type Phase = 'resting' | 'dragged' | 'letGoBelow';

/** A list that is scrolled down needs the finger to come up again. */
function isInScrolledList({ target }: GestureResponderEvent) {
  let element = target as Element | null | undefined;
  while (element && !element.scrollTop) element = element.parentElement;
  return !!element;
}

function createDrag(setPhase: (phase: Phase) => void) {
  const pull = new Animated.Value(0);
  let mayDrag = false;
  const isDrag = ({ dx, dy }: { dx: number; dy: number }) =>
    mayDrag && dy > SLOP && dy > Math.abs(dx);

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      mayDrag = !isInScrolledList(event);
      return false;
    },
    // Claimed from the start: a touch that nobody claims goes to Android's modal, which then asks no
    // view inside it about the moves.
    onStartShouldSetPanResponder: () => mayDrag,
    onMoveShouldSetPanResponderCapture: (_, way) => isDrag(way),
    onShouldBlockNativeResponder: () => false,
    onPanResponderMove(_, way) {
      if (isDrag(way)) setPhase('dragged');
      pull.setValue(isDrag(way) ? way.dy - SLOP : 0);
    },
    onPanResponderRelease(_, way) {
      const closes = isDrag(way) && (way.dy > CLOSING_PULL || way.vy > CLOSING_SPEED);
      setPhase(closes ? 'letGoBelow' : 'resting');
    },
    onPanResponderTerminate: () => setPhase('resting'),
  });
  return { pull, panHandlers };
}

/** Lets a sheet follow a finger down. It springs back unless its owner then takes it away. */
export function useDragDown(onDraggedDown: () => void) {
  const [phase, setPhase] = useState<Phase>('resting');
  const [{ pull, panHandlers }] = useState(() => createDrag(setPhase));

  const report = useEffectEvent(onDraggedDown);
  useEffect(() => {
    if (phase === 'dragged') return;
    if (phase === 'letGoBelow') report();
    const back = Animated.timing(pull, { toValue: 0, duration: 150, useNativeDriver: false });
    back.start();
    return () => back.stop();
  }, [phase, pull]);

  return {
    handlers: panHandlers,
    style: { transform: [{ translateY: pull }], userSelect: 'none' } as const,
    isDragged: phase === 'dragged',
  };
}
