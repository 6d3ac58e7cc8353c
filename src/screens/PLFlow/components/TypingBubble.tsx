import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useLoop } from '@/components/ui/motion/useLoop';
import { colors } from '@/theme/colors';

/** When in the loop each dot is highest. */
const PEAKS = [0.25, 0.45, 0.65];

export function TypingBubble() {
  const loop = useLoop(1000, Easing.linear);
  const bounce = (peak: number) =>
    loop.interpolate({
      inputRange: [peak - 0.2, peak, peak + 0.2],
      outputRange: [0, -5, 0],
      extrapolate: 'clamp',
    });

  return (
    <View accessible role="progressbar" style={styles.bubble}>
      {PEAKS.map((peak) => (
        <Animated.View
          key={peak}
          style={[styles.dot, { transform: [{ translateY: bounce(peak) }] }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    gap: 5,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.primary },
});
