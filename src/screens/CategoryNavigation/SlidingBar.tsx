import { createContext, type PropsWithChildren, type Ref, use } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { display } from '@/platform/display';
import { colors } from '@/theme/colors';

/** How far the list on view has been scrolled: one value for all pages. */
export const ListScroll = createContext(new Animated.Value(0));

/** A list's scrolling view that moves the bar, on a phone without waking the script. */
export function BarScroller({ onScroll, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const follow = Animated.event([{ nativeEvent: { contentOffset: { y: use(ListScroll) } } }], {
    useNativeDriver: display.hasNativeDriver,
    listener: onScroll,
  });
  return <Animated.ScrollView {...props} scrollEventThrottle={16} onScroll={follow} />;
}

type Props = PropsWithChildren<{
  scrolled: Animated.Value;
  height: number;
  onHeight: (height: number) => void;
}>;

/** Lies over the lists. It slides away as one is scrolled down, and back with the first move up. */
export function SlidingBar({ scrolled, height, onHeight, children }: Props) {
  const translateY = Animated.multiply(Animated.diffClamp(scrolled, 0, height), -1);
  return (
    <Animated.View
      testID="chips-bar"
      // A screen that is hidden has no height, and keeps the one it had.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onHeight(layout.height)}
      style={[styles.bar, { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
});
