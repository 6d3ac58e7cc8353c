/*
 * Draws a faint full circle with a coloured arc over it that grows to `percentage`, and centres
 * its children inside. `Arc` keeps the animated figure in its own state, so each frame re-renders
 * the arc and not the children.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

const RADIUS = (width / 2 - 30) / 2;
const STROKE = 10;
/**
 * On a screen 400 wide, RADIUS is 85 and MIDDLE 95. The stroke reaches 90 from the centre, so it
 * fits the 190 unit view box, which is drawn 170 wide.
 */
const MIDDLE = RADIUS + STROKE;
const AROUND = 2 * Math.PI * RADIUS;
/** The arc begins 160 degrees before the top, where a circle's own begins 90 after it. */
const TURN = `rotate(${-90 - 160} ${MIDDLE} ${MIDDLE})`;

const circle = { cx: MIDDLE, cy: MIDDLE, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

export const colorAt = (percentage: number) =>
  percentage === 100 ? colors.plain_green : colors.internationalOrange;

function Arc({ percentage }: { percentage: number }) {
  // Made once, so that a changed percentage moves the arc on from where it stood.
  const [growth] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);

  useEffect(() => {
    const listener = growth.addListener(({ value }) => setShown(value));
    const run = { toValue: percentage, delay: 220, duration: 800, useNativeDriver: false };
    Animated.timing(growth, run).start();
    return () => {
      growth.removeListener(listener);
      growth.stopAnimation();
    };
  }, [growth, percentage]);

  // A single dash as long as the circle is shifted by the part not yet reached: at 25, three
  // quarters of AROUND stay undrawn.
  return (
    <Circle
      {...circle}
      stroke={colorAt(percentage)}
      strokeDasharray={[AROUND, AROUND]}
      strokeDashoffset={AROUND * (1 - shown / 100)}
      transform={TURN}
    />
  );
}

export function ProgressRing({ percentage, children }: PropsWithChildren<{ percentage: number }>) {
  return (
    <View style={styles.box}>
      <Svg
        aria-hidden
        width={2 * RADIUS}
        height={2 * RADIUS}
        viewBox={`0 0 ${2 * MIDDLE} ${2 * MIDDLE}`}
      >
        <Circle {...circle} stroke={colors.mercury} opacity={0.5} />
        <Arc percentage={percentage} />
      </Svg>
      <View style={styles.inside}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  inside: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
