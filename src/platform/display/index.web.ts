import { Dimensions, PixelRatio } from 'react-native';

import type { Display } from './types';

const { width, height } = Dimensions.get('window');
// A browser may be opened sideways, and turned afterwards.
const upright = { width: Math.min(width, height), height: Math.max(width, height) };

export const display: Display = {
  screen: upright,
  window: upright,
  pixelRatio: PixelRatio.get(),
  hasNativeDriver: false,
};
