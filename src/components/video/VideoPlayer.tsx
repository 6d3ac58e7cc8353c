import { StyleSheet } from 'react-native';

import { height, width } from '@/theme/metrics';

import { ControlledVideoPlayer, type PlaybackReports } from './ControlledVideoPlayer';
import type { VideoProps } from './VideoElement.types';
import { VideoSurface } from './VideoSurface';

type Props =
  | ({ isSecondPlayer: true } & VideoProps)
  | ({ isSecondPlayer?: false; videoLink?: string } & PlaybackReports);

/** The player with controls or, as `isSecondPlayer`, a bare video as large as the screen. */
export function VideoPlayer(props: Props) {
  if (!props.isSecondPlayer) return <ControlledVideoPlayer {...props} />;
  const { isSecondPlayer: _isSecondPlayer, style, ...video } = props;
  return <VideoSurface {...video} style={[styles.fullScreen, style]} />;
}

const styles = StyleSheet.create({
  fullScreen: { position: 'absolute', top: 0, left: 0, width, height },
});
