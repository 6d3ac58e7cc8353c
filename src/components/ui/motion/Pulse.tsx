/*
 * One looping value from 0 to 1 drives the rings behind a centre disc. Each ring reads its own
 * stretch of that value, so they stay in step without timers of their own.
 */
import type { PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { useLoop } from './useLoop';

const WAVE_MS = 1800;
/** Where in the loop each ring sets out. */
const RING_STARTS = [0, 0.3];

type Props = PropsWithChildren<{ size?: number; color?: string }>;

/** Rings that spread for ever from a dot, or from its children: something is going on. */
export function Pulse({ size = 24, color = colors.plain_amber, children }: Props) {
  const wave = useLoop(WAVE_MS, Easing.linear);
  const disc = (width: number) => ({
    width,
    height: width,
    borderRadius: width / 2,
    backgroundColor: color,
  });

  function ring(start: number) {
    // The ring that starts at 0.3 is brightest at 0.4 and gone at 1: 540, 720 and 1800 ms into the
    // loop. With a later start it would be cut off, still visible, when the loop begins again.
    const during = (outputRange: number[]) =>
      wave.interpolate({
        inputRange: [start, start + 0.1, start + 0.7],
        outputRange,
        extrapolate: 'clamp',
      });
    const motion = { opacity: during([0, 0.4, 0]), transform: [{ scale: during([0.3, 0.4, 1]) }] };
    return <Animated.View key={start} style={[styles.ring, disc(size), motion]} />;
  }

  return (
    <View aria-hidden style={[styles.stage, { width: size, height: size }]}>
      {RING_STARTS.map(ring)}
      <View style={[styles.stage, disc(size * 0.4)]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: { position: 'absolute' },
});
