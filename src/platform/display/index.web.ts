import { Dimensions, PixelRatio } from 'react-native';

import type { Display } from './types';
import { upright } from './upright';

// A browser may be opened sideways, and turned afterwards.
const window = upright(Dimensions.get('window'));

export const display: Display = {
  screen: window,
  window,
  pixelRatio: PixelRatio.get(),
  hasNativeDriver: false,
};
