import {
  type PropsWithChildren,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { display } from '@/platform/display';
import { colors } from '@/theme/colors';

const BURST_MS = 1600;
const PAPERS = [colors.primary, colors.orange, colors.plain_green, colors.shakespeare];
/** Of the stage's size. A large stage has all the rings, a small one the outer two. */
const RINGS = [0.48, 0.41, 0.3, 0.45, 0.22, 0.36];
const PAPERS_IN_RING = 8;
const LARGE = 200;

export type CelebrationHandle = { play(): void };

type Props = PropsWithChildren<{
  ref?: Ref<CelebrationHandle>;
  /** The side of its square. */
  size?: number;
  /** Bursts again and again. Turned off, it lets the running burst end. */
  loop?: boolean;
  /** Bursts once when it is first shown. With neither, it waits for `play`. */
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** Confetti that bursts from behind its children, unseen while it rests. Touches pass through. */
export function Celebration({ ref, size = 190, loop, autoPlay, style, children }: Props) {
  const [burst] = useState(() => new Animated.Value(0));
  const [bursts, setBursts] = useState(loop || autoPlay ? 1 : 0);
  const play = () => setBursts((count) => count + 1);
  useImperativeHandle(ref, () => ({ play }));
  if (loop && bursts === 0) play();

  const goOn = useEffectEvent(() => loop && play());
  useEffect(() => {
    if (bursts === 0) return;
    burst.setValue(0);
    const flight = Animated.timing(burst, {
      toValue: 1,
      duration: BURST_MS,
      easing: Easing.out(Easing.quad),
      isInteraction: false,
      useNativeDriver: display.hasNativeDriver,
    });
    flight.start();
    const timer = setTimeout(() => goOn(), BURST_MS);
    return () => {
      flight.stop();
      clearTimeout(timer);
    };
  }, [burst, bursts]);

  const opacity = burst.interpolate({ inputRange: [0, 0.2, 0.85, 1], outputRange: [0, 1, 1, 0] });
  const between = <End extends number[] | string[]>(outputRange: End) =>
    burst.interpolate({ inputRange: [0, 1], outputRange });
  const rings = size > LARGE ? RINGS : RINGS.slice(0, 2);
  const count = rings.length * PAPERS_IN_RING;

  return (
    <View style={[styles.stage, { width: size, height: size }, style]}>
      {Array.from({ length: count }, (_, place) => {
        const reach = size * (rings[place % rings.length] ?? 0);
        const transform = [
          { rotate: `${(place * 360) / count}deg` },
          { translateY: between([children ? reach / 2 : 0, reach]) },
          { rotate: between(['0deg', `${(place % 5) * 70}deg`]) },
          { scale: Math.min(1, size / 100) },
        ];
        const backgroundColor = PAPERS[place % PAPERS.length];
        return (
          <Animated.View
            key={place}
            style={[styles.paper, { backgroundColor, opacity, transform }]}
          />
        );
      })}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  paper: { position: 'absolute', width: 6, height: 11, borderRadius: 3 },
});
