/*
 * Draws a green gradient with a pattern along its bottom and puts the children over it. The
 * pattern is a picture when the settings name one, and otherwise circles drawn here. It comes
 * before the children, so it lies behind them, and it takes no touches.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { requestsPatternURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

/** Behind the requests that are new. */
export const NEW_BAND = '#E6F7EE';

type Props = PropsWithChildren<{
  faint?: boolean;
  downwards?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

function Pattern() {
  if (requestsPatternURL) {
    return (
      <CachedImage
        source={{ uri: requestsPatternURL }}
        resizeMode="stretch"
        style={styles.picture}
      />
    );
  }
  // The drawing fills its box from the lower right corner, so a narrower box cuts the left side
  // and the three circles around x 310 stay in view.
  return (
    <Svg
      aria-hidden
      width="100%"
      height="100%"
      viewBox="0 0 328 127"
      preserveAspectRatio="xMaxYMax slice"
    >
      {[40, 75, 110].map((radius) => (
        <Circle key={radius} cx={310} cy={127} r={radius} fill={colors.faintWhite} />
      ))}
      <Circle cx={20} cy={127} r={56} fill={colors.faintWhite} />
    </Svg>
  );
}

/** The patterned green on which the requests are summed up. */
export function Ground({ faint, downwards, style, children }: Props) {
  // Only the gradient fades with `faint`; the pattern and the children keep their strength.
  const alpha = faint ? 0.1 : 1;
  return (
    <LinearGradient
      colors={[`rgba(0, 176, 155, ${alpha})`, `rgba(150, 201, 61, ${alpha})`]}
      start={{ x: 0, y: 0 }}
      end={downwards ? { x: 0, y: 1 } : { x: 1, y: 0 }}
      style={[styles.ground, style]}
    >
      <View style={styles.pattern}>
        <Pattern />
      </View>
      {children}
    </LinearGradient>
  );
}

/**
 * `overflow` clips the pattern to the rounded corners, also where the ground is lower than its
 * 127.
 */
const styles = StyleSheet.create({
  ground: { padding: 12, borderRadius: 12, overflow: 'hidden' },
  pattern: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 127,
    pointerEvents: 'none',
  },
  picture: { width: '100%', height: '100%' },
});
