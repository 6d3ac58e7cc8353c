import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Rect } from 'react-native-svg';

import { HEADER_HEIGHT } from '@/components/homeHeader/headerSizes';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

const SETTLES_MS = 500;
const NOTHING: readonly unknown[] = [];
const BUBBLES = [56, 147, 238, 330, 420];
const NAME_BARS = [44, 134, 225, 317];
const CARDS = [15, 191, 367];

const { screenWidth, screenHeight } = metrics;

type Props = {
  /** While true, the skeleton stays, however long that is. The half second runs meanwhile. */
  stays?: boolean;
  /** What the owner draws from. When one of these values changes, the half second starts anew. */
  restartsOn?: readonly unknown[];
  onGone?: () => void;
};

/** Covers the page under the header until that has stood still for half a second. */
export function HomePageSkeleton({ stays = false, restartsOn = NOTHING, onGone }: Props) {
  const [isGone, setGone] = useState(false);
  const drawnFrom = useRef<readonly unknown[]>(undefined);
  const stillSince = useRef(0);
  const go = useEffectEvent(() => {
    setGone(true);
    onGone?.();
  });

  useEffect(() => {
    const before = drawnFrom.current;
    drawnFrom.current = restartsOn;
    // By value: React may draw anew, with another list of the same values.
    if (!before || restartsOn.some((value, place) => value !== before[place])) {
      stillSince.current = Date.now();
    }
  }, [restartsOn]);
  useEffect(() => {
    if (stays || isGone) return;
    const left = stillSince.current + SETTLES_MS - Date.now();
    // The phone's clock may have been set back meanwhile.
    const timer = setTimeout(() => go(), Math.min(left, SETTLES_MS));
    return () => clearTimeout(timer);
  }, [stays, isGone, restartsOn]);

  if (isGone) return null;
  return (
    <View testID="home-skeleton" aria-busy style={styles.cover}>
      <Svg
        aria-hidden
        width={screenWidth}
        height={screenHeight}
        viewBox={`0 0 ${screenWidth} ${screenHeight}`}
        style={styles.canvas}
      >
        <G fill={colors.skeletonShape}>
          {BUBBLES.map((x) => (
            <Circle key={x} cx={x} cy={48} r={32} />
          ))}
          {NAME_BARS.map((x) => (
            <Rect key={x} x={x} y={93} width={25} height={10} rx={5} />
          ))}
          <Rect x={15} y={123} width={screenWidth - 30} height={164} rx={10} />
          {CARDS.map((x) => (
            <Rect key={x} x={x} y={337} width={156} height={200} rx={10} />
          ))}
        </G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: HEADER_HEIGHT,
    zIndex: 100,
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: colors.skeletonBg,
  },
  canvas: { flexShrink: 0 },
});
