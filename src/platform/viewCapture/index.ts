import { captureRef } from 'react-native-view-shot';

import type { ViewCapture } from './types';

export const viewCapture: ViewCapture = {
  capture: (view, { quality, result }) =>
    captureRef(view, { format: 'jpg', quality, result: result === 'base64' ? result : 'tmpfile' }),
};
