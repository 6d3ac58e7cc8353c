/*
 * Draws the waiting picture of the report: three bar charts on one spot, of which the second and
 * third fade in and out in turn over the first. A single linear loop drives both fades, and fadeOf
 * gives each picture its own share of that loop.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useLoop } from '@/components/ui/motion/useLoop';
import { colors } from '@/theme/colors';

const WAIT_MS = 500;
const STEP_MS = WAIT_MS + 2000;
/**
 * Two fading pictures take two steps each, and in the fifth step the first picture stands alone: 5
 * × 2500 = 12500 ms.
 */
const CYCLE_MS = 5 * STEP_MS;

/** The heights of a chart's bars. The first picture stays; each other one fades in and out over it. */
const PICTURES = [
  { bars: [30, 50, 40, 70], color: colors.reportHeader },
  { bars: [45, 65, 80, 100], color: colors.plain_amber },
  { bars: [70, 55, 95, 120], color: colors.plain_green },
];

/**
 * Picture 1 starts at 0 and has its moments at 500, 2500, 3000 and 5000 ms, or 0.04, 0.2, 0.24 and
 * 0.4 of the cycle. Picture 2 starts at 5000 ms, when the first fade is over. Clamping holds the
 * opacity at 0 outside these moments.
 */
function fadeOf(picture: number) {
  const start = 2 * (picture - 1) * STEP_MS;
  const moments = [WAIT_MS, STEP_MS, STEP_MS + WAIT_MS, 2 * STEP_MS];
  return {
    inputRange: moments.map((moment) => (start + moment) / CYCLE_MS),
    outputRange: [0, 1, 1, 0],
    extrapolate: 'clamp' as const,
  };
}

export function ShopPerformanceLoader() {
  const cycle = useLoop(CYCLE_MS, Easing.linear);
  return (
    <View accessible role="progressbar" style={styles.page}>
      {PICTURES.map(({ bars, color }, index) => (
        <Animated.View
          key={color}
          style={[styles.chart, index > 0 && { opacity: cycle.interpolate(fadeOf(index)) }]}
        >
          {bars.map((height) => (
            <View key={height} style={[styles.bar, { height, backgroundColor: color }]} />
          ))}
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  chart: {
    position: 'absolute',
    height: 124,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingHorizontal: 10,
    borderBottomWidth: 3,
    borderBottomColor: colors.mercury,
  },
  bar: { width: 22, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
});
