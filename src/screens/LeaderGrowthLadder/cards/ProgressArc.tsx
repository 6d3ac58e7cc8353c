/*
 * Draws a ring in SVG, a faint full circle with a coloured arc over it, and runs the arc to a
 * percentage. useRunTo keeps the animated number in state, so each step renders the ring again.
 * That number becomes a share from 0 to 1, which decides how much of the arc is visible.
 */
import { useEffect, useId, useState } from 'react';
import { Animated } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Stop } from 'react-native-svg';

import { colors } from '@/theme/colors';

const STROKE = 10;
const RUN_MS = 800;
const GRADIENT_HEIGHT = 176;
/**
 * A colour's index is also its stop offset, 0 and 1, so a third colour would need offsets of its
 * own.
 */
const GOLD = ['#FFCD4D', '#E67A17'];
const GREY = [colors.mercury, colors.mercury];

/** Runs from 0 to the value, and on to each new one. */
function useRunTo(goal: number) {
  // One value lives as long as the component, so a new goal starts from where the last run stood
  // and not from 0.
  const [value] = useState(() => new Animated.Value(0));
  const [reached, setReached] = useState(0);

  useEffect(() => {
    const listener = value.addListener((step) => setReached(step.value));
    const run = Animated.timing(value, { toValue: goal, duration: RUN_MS, useNativeDriver: false });
    // The callback also runs when the animation is stopped early, so stop() in the cleanup removes
    // the listener as well.
    run.start(() => value.removeListener(listener));
    return () => run.stop();
  }, [value, goal]);

  return reached;
}

type Props = { percentage: number; radius: number; disabled: boolean };

export function ProgressArc({ percentage, radius, disabled }: Props) {
  // In a browser an id holds for the whole page.
  const gradient = `ring${useId().replace(/\W/g, '')}`;
  // A percentage of 130 is held at 100, so the share is 1 and the ring is full just once.
  const share = Math.min(Math.max(useRunTo(percentage), 0), 100) / 100;
  const centre = radius + STROKE;
  // One dash is as long as the whole circle, and the offset hides what isn't reached. At a share
  // of 0.25 the offset is three quarters of the length, so one quarter shows, starting at the top
  // because the group is turned by -90 degrees.
  const length = 2 * Math.PI * radius;
  const circle = { cx: centre, cy: centre, r: radius, fill: 'none', strokeWidth: STROKE };

  return (
    <Svg
      aria-hidden
      width={2 * radius}
      height={2 * radius}
      viewBox={`0 0 ${2 * centre} ${2 * centre}`}
    >
      <Defs>
        <LinearGradient
          id={gradient}
          gradientUnits="userSpaceOnUse"
          // Upright again, inside the circles that are turned.
          gradientTransform={`rotate(90 ${centre} ${centre})`}
          x1={0}
          y1={0}
          x2={0}
          y2={GRADIENT_HEIGHT}
        >
          {(disabled ? GREY : GOLD).map((colour, offset) => (
            <Stop key={offset} offset={offset} stopColor={colour} />
          ))}
        </LinearGradient>
      </Defs>
      <G transform={`rotate(-90 ${centre} ${centre})`}>
        <Circle {...circle} stroke={colors.mercury} strokeOpacity={0.5} />
        <Circle
          {...circle}
          testID="ring-arc"
          stroke={`url(#${gradient})`}
          strokeDasharray={length}
          strokeDashoffset={length * (1 - share)}
        />
      </G>
    </Svg>
  );
}
