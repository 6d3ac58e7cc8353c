/*
 * Draws coloured papers that fly outwards around a disc with the shop picture. One looping value
 * drives them all, giving a shared opacity and a distance that depends on each paper's reach. The
 * disc is drawn last and so covers the papers at their start.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { ShopPicture } from '@/components/ui/ShopPicture';
import { useLoop } from '@/components/ui/useLoop';
import { colors } from '@/theme/colors';

const BURST = Easing.out(Easing.quad);
const PAPERS = [colors.primary, colors.orange, colors.plain_green, colors.shakespeare];
/**
 * Steps of 22.5 degrees spread 16 papers over the full 360, and no angle repeats, so it can be the
 * key. Place 5 gets 112.5deg, a reach of 78 and the second colour.
 */
const CONFETTI = Array.from({ length: 16 }, (_, place) => ({
  angle: `${place * 22.5}deg`,
  reach: place % 2 ? 78 : 92,
  backgroundColor: PAPERS[place % PAPERS.length],
}));

/** Confetti bursts from behind the shop, again and again. */
export function Celebration() {
  const burst = useLoop(1600, BURST);
  // Both ends of the run are transparent, which hides the jump from 1 back to 0.
  const opacity = burst.interpolate({ inputRange: [0, 0.2, 0.85, 1], outputRange: [0, 1, 1, 0] });
  const flight = (reach: number) =>
    burst.interpolate({ inputRange: [0, 1], outputRange: [48, reach] });

  // The rotation has to come before translateY: it turns the axis along which the paper then
  // moves.
  return (
    <View style={styles.stage}>
      {CONFETTI.map(({ angle, reach, backgroundColor }) => (
        <Animated.View
          key={angle}
          style={[
            styles.paper,
            {
              backgroundColor,
              opacity,
              transform: [{ rotate: angle }, { translateY: flight(reach) }],
            },
          ]}
        />
      ))}
      <View style={styles.disc}>
        <ShopPicture size={80} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { height: 190, alignItems: 'center', justifyContent: 'center' },
  paper: { position: 'absolute', width: 6, height: 11, borderRadius: 3 },
  disc: { padding: 18, borderRadius: 58, backgroundColor: colors.veryLightGreen },
});
