import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';

import { Gradient } from '@/components/ui/pictures/Gradient';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { MAX_HEADER_HEIGHT } from './header';

const GREEN = [{ color: colors.lightGreen }, { color: colors.darkGreen }];

/** Its pattern grows as the content is pulled down. */
export function TaskHeaderBackground({ y }: { y: Animated.Value }) {
  const scale = y.interpolate({
    inputRange: [-MAX_HEADER_HEIGHT, 0],
    outputRange: [4, 1],
    extrapolateRight: 'clamp',
  });
  return (
    <View aria-hidden style={styles.ground}>
      <Gradient stops={GREEN} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 360 375">
          <G fill={colors.white} opacity={0.1}>
            <Circle cx={345} cy={20} r={85} />
            <Circle cx={0} cy={150} r={56} />
            <Circle cx={312} cy={138} r={12} />
            <Circle cx={84} cy={34} r={8} />
          </G>
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: normalize(375),
    overflow: 'hidden',
  },
});
