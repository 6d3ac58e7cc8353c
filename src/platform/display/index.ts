/*
 * Measures screen and window once, when the module loads, with the shorter side as width.
 */
import { Dimensions, PixelRatio } from 'react-native';

import type { Display } from './types';
import { upright } from './upright';

export const display: Display = {
  screen: upright(Dimensions.get('screen')),
  window: upright(Dimensions.get('window')),
  pixelRatio: PixelRatio.get(),
  hasNativeDriver: true,
};
