import {
  Children,
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { isOnScreen } from '@/platform/isOnScreen';

import { type DotStyles, PagerDots } from './PagerDots';
import { useMousePaging } from './useMousePaging';
import { useSettling } from './useSettling';

export type PagerHandle = { goTo(page: number, animated?: boolean): void };

type Props = PropsWithChildren<{
  ref?: Ref<PagerHandle>;
  /** May be known only later: the pager then jumps there, and reports no change of page. */
  initialPage?: number;
  /** Every page that comes to fill most of the pager, also in passing. */
  onPageChange?: (page: number) => void;
  /** Only the page where a swipe or a `goTo` has ended. */
  onSettle?: (page: number) => void;
  /** In pages: 1.5 is halfway from the second to the third. */
  onOffset?: (offset: number) => void;
  /** Draws only the current page and its neighbours, and `placeholder` for the others. */
  lazy?: boolean;
  placeholder?: ReactNode;
  /** False leaves `goTo` as the only way to move. */
  swipes?: boolean;
  /** Turns the page this often, from the last to the first; never under a finger. */
  autoplayMs?: number;
  dots?: boolean | DotStyles;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** Each child is a page as wide as the pager, swiped sideways by touch or mouse. */
export function Pager({ ref, initialPage = 0, autoplayMs, dots, swipes = true, ...box }: Props) {
  const { onPageChange, onSettle, onOffset, lazy, placeholder } = box;
  const pages = Children.toArray(box.children);
  const scroller = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const windowWidth = useWindowDimensions().width;
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const [reached, setReached] = useState(initialPage);
  const [openedOn, setOpenedOn] = useState(initialPage);
  // Where a `goTo` is heading: the pages that it passes need not be drawn.
  const [goal, setGoal] = useState<number>();
  const settled = useRef<number>(initialPage);
  const [isHeld, setHeld] = useState(false);
  const width = measuredWidth || windowWidth;
  const page = Math.min(reached, Math.max(0, pages.length - 1));

  const isPage = (index: number) => index >= 0 && index < pages.length;
  const isDrawn = (index: number) => !lazy || Math.abs(index - (goal ?? page)) <= 1;

  if (openedOn !== initialPage) {
    setOpenedOn(initialPage);
    setReached(initialPage);
    setGoal(undefined);
  }

  function settle(next: number) {
    setGoal(undefined);
    if (next === settled.current || !isPage(next)) return;
    settled.current = next;
    onSettle?.(next);
  }
  const watchForRest = useSettling(settle);

  function reach(next: number) {
    if (next === page || !isPage(next)) return;
    setReached(next);
    onPageChange?.(next);
  }

  function scrollTo(next: number, animated: boolean) {
    scroller.current?.scrollTo({ x: next * width, animated });
  }

  function goTo(next: number, animated = true) {
    if (!isPage(next)) return;
    scrollTo(next, animated);
    if (!animated) {
      reach(next);
      settle(next);
    } else if (next !== (goal ?? page)) {
      setGoal(next);
      // So that the owner hears of this move's end also when a finger pulls it back to its start.
      settled.current = NaN;
    }
  }

  function follow({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    const offset = contentOffset.x / layoutMeasurement.width;
    if (!Number.isFinite(offset)) return;
    onOffset?.(offset);
    reach(Math.round(offset));
    watchForRest(offset);
  }

  useImperativeHandle(ref, () => ({ goTo }));
  useMousePaging(scroller, { onHold: setHeld, disabled: !swipes });

  // The browser can be placed before its first paint; Android only once its pages have a size.
  const keepPlace = useEffectEvent(() => scrollTo(page, false));
  useLayoutEffect(() => keepPlace(), [width, openedOn]);
  useEffect(() => {
    settled.current = openedOn;
  }, [openedOn]);

  const turn = useEffectEvent(() => isOnScreen(frame.current) && goTo((page + 1) % pages.length));
  useEffect(() => {
    if (!autoplayMs || isHeld || pages.length < 2) return;
    const timer = setInterval(() => turn(), autoplayMs);
    return () => clearInterval(timer);
  }, [autoplayMs, isHeld, pages.length]);

  return (
    <View
      ref={frame}
      style={box.style}
      testID={box.testID}
      // A screen that is hidden has no width, and keeps the one it had.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setMeasuredWidth(layout.width)}
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={swipes}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
        onContentSizeChange={() => scrollTo(page, false)}
      >
        {pages.map((content, index) => (
          <View
            key={isValidElement(content) ? content.key : index}
            style={[styles.page, { width }]}
          >
            {isDrawn(index) ? content : placeholder}
          </View>
        ))}
      </ScrollView>
      {dots && <PagerDots count={pages.length} current={page} {...(dots !== true && dots)} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
