import { startTransition, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** At most a row: drawn one by one, rows hold up the fewest frames. */
const STEP = 200;
const STEP_MS = 250;
/** Pixels in a millisecond. At this speed rows that can be interrupted would come too late. */
const FLING = 3;

/**
 * Tells a long list of its scrolling in steps. What the list then draws, well ahead of the leader, may
 * be interrupted: a touch or the next frame comes first. Only a fling has its rows at once.
 * For lists that only grow: after a shorter one, the interrupted list would look for rows that are gone.
 */
export function SteppedScroller({ onScroll, ...props }: ScrollViewProps) {
  const latest = useRef<ScrollEvent>(undefined);
  const told = useRef<{ event?: ScrollEvent; offset: number; at: number }>({ offset: 0, at: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function tell(event: ScrollEvent) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      if (latest.current && latest.current !== told.current.event) tell(latest.current);
    }, STEP_MS);
    const [{ y }, { offset, at }, now] = [
      event.nativeEvent.contentOffset,
      told.current,
      Date.now(),
    ];
    told.current = { event, offset: y, at: now };
    if (Math.abs(y - offset) > FLING * (now - at)) onScroll?.(event);
    else startTransition(() => onScroll?.(event));
  }

  function follow(event: ScrollEvent) {
    latest.current = event;
    const moved = Math.abs(event.nativeEvent.contentOffset.y - told.current.offset);
    if (!timer.current || moved >= STEP) tell(event);
  }

  return <ScrollView scrollEventThrottle={16} {...props} onScroll={follow} />;
}
