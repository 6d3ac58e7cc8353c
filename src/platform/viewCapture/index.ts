import { captureRef } from 'react-native-view-shot';

import { noteCaptured } from './captured';
import type { ViewCapture } from './types';

export const viewCapture: ViewCapture = {
  async capture(view, { quality, result }) {
    if (result === 'base64') return captureRef(view, { format: 'jpg', quality, result });
    return noteCaptured(await captureRef(view, { format: 'jpg', quality, result: 'tmpfile' }));
  },
};
