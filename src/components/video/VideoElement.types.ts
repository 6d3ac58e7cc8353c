import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A time before the start or past the end counts as that edge. */
export type VideoHandle = { seek(seconds: number): void };

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  videoLink: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /** "contain" unless given. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoadStart?: () => void;
  onLoad?: (report: { duration: number; currentTime: number }) => void;
  onProgress?: (report: { currentTime: number }) => void;
  onBuffer?: (report: { isBuffering: boolean }) => void;
  /** At every end, also of a video that repeats. */
  onEnd?: () => void;
  onError?: () => void;
};
