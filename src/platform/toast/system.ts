import { Dimensions, ToastAndroid } from 'react-native';

import type { SystemToast } from './types';

const { width, height } = Dimensions.get('screen');
const screenWidth = Math.min(width, height);

export const systemToast: SystemToast = {
  show(text, length, place = 'bottom') {
    const { SHORT, LONG, TOP, CENTER, BOTTOM } = ToastAndroid;
    ToastAndroid.showWithGravityAndOffset(
      text,
      length === 'long' ? LONG : SHORT,
      { top: TOP, center: CENTER, bottom: BOTTOM }[place],
      0,
      place === 'bottom' ? screenWidth : 0,
    );
  },
};
