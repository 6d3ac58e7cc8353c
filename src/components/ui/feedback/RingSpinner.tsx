/*
 * Turns a quarter arc over a pale ring without end. The view box has its origin in the middle, so
 * the circle needs no centre of its own, and the radius of 39.5 leaves room for the stroke within
 * 41.
 */
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors, designColors } from '@/theme/colors';

import { useLoop } from '../motion/useLoop';

/** For a whole screen that loads: a ring amid 360 × 640 units, or as much of them as there is. */
export function RingSpinner() {
  // 0 and 360 degrees look the same, so the start of a new round shows no jump.
  const rotate = useLoop(1000).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <View accessible role="progressbar" style={styles.canvas}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={82} height={82} viewBox="-41 -41 82 82" fill="none">
          <Circle r={39.5} stroke={designColors.gray3} />
          <Path d="M0-39.5A39.5 39.5 0 0 1 39.5 0" stroke={colors.primary} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: {
    width: 360,
    height: 640,
    maxWidth: '100%',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
