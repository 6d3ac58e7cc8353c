import type { GestureResponderEvent } from 'react-native';

/** A view's props that hear every touch or click beginning on it, and take none away. */
export const onTouch = (hear: (event: GestureResponderEvent) => void) => ({
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    hear(event);
    return false;
  },
});
