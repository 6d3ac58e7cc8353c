/*
 * Drives an `expo-video` player from props and passes its events on to the callbacks. The source
 * decides the player, and every effect depends on it, so a new player gets its listeners, settings
 * and play state afresh. The listeners are added before the effect that starts playing, so they
 * hear what it sets off.
 */
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { use, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { PicturesWait } from '@/components/ui/pictures/picturesWait';
import { appState } from '@/platform/appState';

import type { VideoProps } from './VideoElement.types';

const PROGRESS_EVERY_SECONDS = 0.25;

/** By itself a player loads 50 seconds ahead, also of a video that nobody ever starts. */
function loadFirstPicture(player: VideoPlayer) {
  player.bufferOptions = { preferredForwardBufferDuration: 0.5 };
}

/**
 * Lifts the small buffer limit of `loadFirstPicture` before playing.
 */
function play(player: VideoPlayer) {
  player.bufferOptions = {};
  player.play();
}

function tune(player: VideoPlayer, muted: boolean, loop: boolean) {
  player.muted = muted;
  player.loop = loop;
  player.timeUpdateEventInterval = PROGRESS_EVERY_SECONDS;
}

function seek(player: VideoPlayer, seconds: number) {
  // An unknown length is 0 and sets no upper limit: 75 stays 75, but becomes 60 once the length is
  // known to be 60.
  player.currentTime = Math.max(0, Math.min(seconds, player.duration || seconds));
}

export function VideoElement({ ref, ...props }: VideoProps) {
  const { videoLink, paused, muted = false, repeat = false, resizeMode = 'contain' } = props;
  const waits = use(PicturesWait);
  // While `waits` holds there is no source, so nothing loads.
  const player = useVideoPlayer(waits ? null : videoLink || null, loadFirstPicture);
  // Lets the listeners call the newest callbacks without being added again on each render.
  const latest = useEffectEvent(() => props);

  useImperativeHandle(ref, () => ({ seek: (seconds) => seek(player, seconds) }));

  useEffect(() => {
    latest().onLoadStart?.();
    // The player may have begun to load before the listener below exists, so its present status is
    // reported first.
    latest().onBuffer?.({ isBuffering: player.status === 'loading' });
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration }) =>
        latest().onLoad?.({ duration, currentTime: player.currentTime }),
      ),
      player.addListener('timeUpdate', ({ currentTime }) => latest().onProgress?.({ currentTime })),
      player.addListener('playToEnd', () => latest().onEnd?.()),
      player.addListener('statusChange', ({ status }) => {
        latest().onBuffer?.({ isBuffering: status === 'loading' });
        if (status === 'error') latest().onError?.();
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  useEffect(() => tune(player, muted, repeat), [player, muted, repeat]);

  useEffect(() => {
    // While paused nothing listens to the app's state, so coming back to the app doesn't start the
    // video.
    if (paused) return player.pause();
    play(player);
    // The system pauses a player whose app it sends to the background.
    return appState.subscribe((state) => state === 'active' && player.play());
  }, [player, paused]);

  return (
    <View style={[styles.box, props.style]} testID={props.testID}>
      <VideoView
        player={player}
        style={StyleSheet.absoluteFill}
        contentFit={resizeMode}
        nativeControls={false}
        // The other kind of surface ignores round corners and turning pages.
        surfaceType="textureView"
      />
    </View>
  );
}

/**
 * Clips the picture to round corners given in `style`, and lets taps through to whatever lies
 * around it.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden', pointerEvents: 'none' } });
