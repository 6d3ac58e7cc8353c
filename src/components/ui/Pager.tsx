/*
 * Lays its children side by side in a paging `ScrollView` and keeps track of the page in view.
 * `goTo`, autoplay and swipes move the scroll offset; scroll events come back through `follow` to
 * `reach`, which stores the page and tells `onPageChange`. Touches, drags and the mouse hook share
 * `isHeld`, which stops the autoplay timer. The offset is in pixels, so the current page is placed
 * again when the page width or the content size changes.
 */
import {
  Children,
  isValidElement,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type PropsWithChildren,
  type Ref,
} from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { PagerDots, type DotStyles } from './PagerDots';
import { useMousePaging } from './useMousePaging';

export type PagerHandle = { goTo(page: number, animated?: boolean): void };

type Props = PropsWithChildren<{
  ref?: Ref<PagerHandle>;
  /**
   * Read once, at mount; a later change moves nothing.
   */
  initialPage?: number;
  onPageChange?: (page: number) => void;
  /** Turns the page this often, from the last to the first; never under a finger. */
  autoplayMs?: number;
  dots?: boolean | DotStyles;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** Each child is a page as wide as the pager, swiped sideways by touch or mouse. */
export function Pager({ ref, initialPage = 0, onPageChange, autoplayMs, dots, ...box }: Props) {
  const pages = Children.toArray(box.children);
  const scroller = useRef<ScrollView>(null);
  const windowWidth = useWindowDimensions().width;
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const [reached, setReached] = useState(initialPage);
  const [isHeld, setHeld] = useState(false);
  // The window's width stands in until the first layout reports a real one.
  const width = measuredWidth || windowWidth;
  // Clamped on each draw, since pages can go away: with `reached` 4 and three pages left this is
  // 2, and with no pages 0.
  const page = Math.min(reached, Math.max(0, pages.length - 1));

  function reach(next: number) {
    // Written as a negated range so that NaN, which 0 / 0 gives in `follow`, is turned away too.
    if (next === page || !(next >= 0 && next < pages.length)) return;
    setReached(next);
    onPageChange?.(next);
  }

  function scrollTo(next: number, animated: boolean) {
    scroller.current?.scrollTo({ x: next * width, animated });
  }

  // An animated move leaves `reach` to the scroll events on its way; a jump reports its page at
  // once.
  function goTo(next: number, animated = true) {
    scrollTo(next, animated);
    if (!animated) reach(next);
  }

  // The page changes at the halfway point: 250 of 400 is 0.625, which rounds to 1.
  const follow = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) =>
    reach(Math.round(contentOffset.x / layoutMeasurement.width));

  useImperativeHandle(ref, () => ({ goTo }));
  useMousePaging(scroller, { onHold: setHeld });

  // The browser can be placed before its first paint; Android only once its pages have a size.
  const keepPlace = useEffectEvent(() => scrollTo(page, false));
  // Page 2 sits at 600 when pages are 300 wide, but at 800 when they are 400.
  useLayoutEffect(() => keepPlace(), [width]);

  // An effect event reads the latest page without restarting the timer. From page 2 of 3, (2 + 1)
  // % 3 leads back to 0.
  const turn = useEffectEvent(() => goTo((page + 1) % pages.length));
  useEffect(() => {
    if (!autoplayMs || isHeld || pages.length < 2) return;
    const timer = setInterval(() => turn(), autoplayMs);
    return () => clearInterval(timer);
  }, [autoplayMs, isHeld, pages.length]);

  return (
    <View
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
        scrollEventThrottle={32}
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
            {content}
          </View>
        ))}
      </ScrollView>
      {dots && <PagerDots count={pages.length} current={page} {...(dots !== true && dots)} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
