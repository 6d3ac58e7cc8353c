import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

const PLAYED = '#F44336';
const THUMB = 18;
const READER_STEP_SECONDS = 5;

type Props = {
  currentTime?: number;
  duration?: number;
  onSlideCapture?: (slide: { seekTime: number }) => void;
  /** Given false when a drag starts and true when it ends. */
  handlePlayPause?: (value: boolean) => void;
};

const within = (value: number, highest: number) => Math.max(0, Math.min(value, highest));

export function VideoSeekBar({ currentTime = 0, duration = 0, ...actions }: Props) {
  const t = useT();
  const [width, setWidth] = useState(0);
  const leftEdge = useRef(0);
  const played = duration > 0 ? within(currentTime / duration, 1) : 0;

  const seek = (seconds: number) =>
    actions.onSlideCapture?.({ seekTime: within(seconds, duration) });

  function drag({ nativeEvent }: GestureResponderEvent) {
    if (width > 0) seek(((nativeEvent.pageX - leftEdge.current) / width) * duration);
  }

  function startDrag(event: GestureResponderEvent) {
    leftEdge.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
    actions.handlePlayPause?.(false);
    drag(event);
    // Keeps a list around the player from scrolling on Android.
    return true;
  }

  const endDrag = () => actions.handlePlayPause?.(true);

  return (
    <View
      accessible
      role="slider"
      aria-label={t('components/Video/position')}
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(currentTime)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        seek(currentTime + (actionName === 'increment' ? 1 : -1) * READER_STEP_SECONDS)
      }
      style={styles.bar}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={startDrag}
      onResponderMove={drag}
      onResponderRelease={endDrag}
      onResponderTerminate={endDrag}
    >
      <View style={styles.track}>
        <View style={[styles.played, { width: `${played * 100}%` }]} />
        <View style={styles.thumb} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 0,
    height: 40,
    justifyContent: 'center',
    userSelect: 'none',
  },
  track: {
    height: 3,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
  played: { height: 3, backgroundColor: PLAYED },
  thumb: {
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: PLAYED,
  },
});
