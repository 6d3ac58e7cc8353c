import { Dimensions, PixelRatio } from 'react-native';

import type { Display } from './types';

export const display: Display = {
  screen: Dimensions.get('window'),
  window: Dimensions.get('window'),
  pixelRatio: PixelRatio.get(),
  hasNativeDriver: false,
};
