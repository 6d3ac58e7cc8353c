/*
 * Draws a grey shape and slides a white gradient across it. The layout event stores the shape's
 * width in `reach`, which sets how far the looping sweep carries the gleam. The view is hidden
 * from screen readers, as it holds nothing to read.
 */
import { useId, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { useLoop } from '../motion/useLoop';

const SWEEP_MS = 1200;

type Props = {
  width?: DimensionValue;
  height?: number;
  /** A circle as wide as it is high. */
  round?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A grey shape with a passing gleam, in the place of something that still loads. */
export function Shimmer({ width = '100%', height = 12, round, style, testID }: Props) {
  // The gradient is found by its id, so each shimmer needs one of its own where several share a
  // page.
  const gleam = useId();
  // Until the first layout this is 0, and the gleam stays in place.
  const [reach, setReach] = useState(0);
  const sweep = useLoop(SWEEP_MS);
  // The gleam is as wide as the shape. At a width of 200 it travels from -200 to 200, out of sight
  // at both ends because the shape clips it, so the loop's restart isn't seen.
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-reach, reach] });
  // `round` ignores `width`: a height of 40 gives a 40 by 40 circle with a radius of 20.
  const shape = round ? { width: height, height, borderRadius: height / 2 } : { width, height };

  return (
    <View
      aria-hidden
      testID={testID}
      style={[styles.shape, shape, style]}
      onLayout={({ nativeEvent }) => setReach(nativeEvent.layout.width)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={gleam} x1="0" y1="0" x2="1" y2="0">
              <Stop offset={0} stopColor={colors.white} stopOpacity={0} />
              <Stop offset={0.5} stopColor={colors.white} stopOpacity={0.6} />
              <Stop offset={1} stopColor={colors.white} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${gleam})`} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.mercury },
});
