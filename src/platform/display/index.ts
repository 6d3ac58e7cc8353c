import { Dimensions, PixelRatio } from 'react-native';

import type { Display } from './types';

export const display: Display = {
  screen: Dimensions.get('screen'),
  window: Dimensions.get('window'),
  pixelRatio: PixelRatio.get(),
  hasNativeDriver: true,
};
