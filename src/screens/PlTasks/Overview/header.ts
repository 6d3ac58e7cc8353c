import type { Animated } from 'react-native';

import { height } from '@/theme/windowMetrics';

const GOLDEN_RATIO = (1 + Math.sqrt(5)) / 2;

export const MIN_HEADER_HEIGHT = 64;
export const MAX_HEADER_HEIGHT = height * (1 - 1 / GOLDEN_RATIO);
export const BUTTON_HEIGHT = 52;

/** Gone once the content has moved by half the header's height, either way. */
export const fadingWith = (y: Animated.Value) => ({
  opacity: y.interpolate({
    inputRange: [-MAX_HEADER_HEIGHT / 2, 0, MAX_HEADER_HEIGHT / 2],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  }),
});
