/** A view's props that hear every touch or click beginning on it, and take none away. */
export const onTouch = (hear: () => void) => ({
  onStartShouldSetResponderCapture() {
    hear();
    return false;
  },
});
