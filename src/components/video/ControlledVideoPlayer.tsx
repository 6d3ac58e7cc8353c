/*
 * Plays one video and keeps the state that its surface and controls share. `play` goes down to the
 * surface as `paused`, while the time, length and buffering come back up through its reports.
 * Buttons and seek bar change that state through the functions here, and a seek also goes straight
 * to the video through its ref. The caller's callbacks hear of loading, end, errors and of pausing
 * or resuming.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { FadingLayer } from './FadingLayer';
import { SKIP_SECONDS, VideoControls } from './VideoControls';
import type { VideoHandle } from './VideoElement.types';
import { VideoSeekBar } from './VideoSeekBar';
import { VideoSurface } from './VideoSurface';

const CONTROLS_SHOWN_MS = 5000;

export type PlaybackReports = {
  onLoad?: () => void;
  onEnd?: () => void;
  onError?: () => void;
  /** The main button reports here both ways, and so does the start of a drag. */
  pausedEventTrack?: () => void;
  /** The end of a drag on the seek bar. */
  resumedEventTrack?: () => void;
};

type Props = PlaybackReports & {
  videoLink?: string;
  /** Otherwise the start of a drag flips play and pause. */
  dragAlwaysPauses?: boolean;
};

/** Fills its parent and plays at once; a tap shows the controls. */
export function ControlledVideoPlayer({ videoLink = '', dragAlwaysPauses, ...reports }: Props) {
  const t = useT();
  const video = useRef<VideoHandle>(null);
  const [showControls, setShowControls] = useState(false);
  const [play, setPlay] = useState(true);
  // Stays 0 until the video has loaded, and `skip` can't go beyond it.
  const [duration, setDuration] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  const [isBuffering, setBuffering] = useState(false);

  function toggleControls() {
    setShowControls(!showControls);
    if (!showControls) setTimeout(() => setShowControls(false), CONTROLS_SHOWN_MS);
  }

  // True plays and reports a resume. False or nothing flips `play` and reports a pause, whichever
  // way it flipped. With `dragAlwaysPauses` the seek bar gets `setPlay` instead, so a drag sets
  // the value as given and reports neither.
  function handlePlayPause(value?: boolean) {
    setPlay(value || !play);
    if (value) reports.resumedEventTrack?.();
    else reports.pausedEventTrack?.();
  }

  // Sets the time at once, so that the bar and the next skip start from the new place without
  // waiting for a progress report.
  function seek(seconds: number) {
    video.current?.seek(seconds);
    setCurrentTime(seconds);
  }

  // Stays within the video: in one of 100 seconds, 15 forward from 95 gives 100, and 15 back from
  // 5 gives 0.
  function skip(seconds: number) {
    seek(Math.max(0, Math.min(currentTime + seconds, duration)));
  }

  // `play` may be false here: a paused video that is skipped to its end shows the replay button
  // too.
  function playAgain(seconds: number) {
    seek(seconds);
    setPlay(true);
  }

  // Later layers take the taps first. The clear button over the video opens the controls; once
  // they show, the shade lies above it and closes them. The shade is hidden from screen readers
  // and the tab key because the clear button already serves both.
  return (
    <View style={styles.player}>
      <VideoSurface
        ref={video}
        videoLink={videoLink}
        paused={!play}
        style={StyleSheet.absoluteFill}
        onLoad={(report) => {
          setDuration(report.duration);
          setCurrentTime(report.currentTime);
          reports.onLoad?.();
        }}
        onProgress={(report) => setCurrentTime(report.currentTime)}
        onBuffer={(report) => setBuffering(report.isBuffering)}
        onError={reports.onError}
        onEnd={() => {
          // The last progress report may fall short of the end; with the full length the replay
          // button is sure to show.
          setCurrentTime(duration);
          reports.onEnd?.();
        }}
      />
      {isBuffering && <Spinner color={colors.white} />}
      <Pressable
        role="button"
        aria-label={t('components/Video/controls')}
        aria-expanded={showControls}
        onPress={toggleControls}
        style={StyleSheet.absoluteFill}
      />
      {showControls && (
        <FadingLayer duration={200}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID="video-shade"
            onPress={toggleControls}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
          <VideoControls
            isPlaying={play}
            isCompleted={Math.round(currentTime) === Math.round(duration)}
            handlePlayPause={handlePlayPause}
            skipBackword={() => skip(-SKIP_SECONDS)}
            skipForward={() => skip(SKIP_SECONDS)}
            playAgain={playAgain}
          />
          <VideoSeekBar
            currentTime={currentTime}
            duration={duration}
            onSlideCapture={({ seekTime }) => seek(seekTime)}
            handlePlayPause={dragAlwaysPauses ? setPlay : handlePlayPause}
          />
        </FadingLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: {
    width: '100%',
    flexGrow: 1,
    minHeight: 180,
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  shade: { backgroundColor: 'rgba(0,0,0,0.6)' },
});
