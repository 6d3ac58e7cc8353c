import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FILLING_ITS_BOX } from '@/components/ui/pictures/fillingItsBox';

import type { VideoProps } from './VideoElement.types';

const wasJustAsked = () => navigator.userActivation?.isActive ?? false;

function isInside(element: Element, { clientX, clientY }: MouseEvent) {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
}

/** A start that fails for another reason was overtaken by a pause, or shows as an error event. */
function play(video: HTMLVideoElement, onSoundRefused: () => void) {
  video.play().catch((error: Error) => error.name === 'NotAllowedError' && onSoundRefused());
}

export function VideoElement({ ref, ...props }: VideoProps) {
  const { videoLink, paused, muted = false, repeat, resizeMode = 'contain', onBuffer } = props;
  const element = useRef<HTMLVideoElement>(null);
  // Playback that nobody asked for starts without sound, until the video is tapped.
  const [isHushed, setHushed] = useState(() => !wasJustAsked());
  const hush = () => setHushed(true);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    if (paused) video.pause();
    // Playing a video that has ended would start it over.
    else if (!video.ended) play(video, () => setHushed(true));
  }, [videoLink, paused, isHushed]);

  useEffect(() => {
    const video = element.current;
    if (!video || !isHushed) return;
    // Controls lie over the video, so the tap is known by its place.
    const listen = (click: MouseEvent) => isInside(video, click) && setHushed(false);
    window.addEventListener('click', listen, true);
    return () => window.removeEventListener('click', listen, true);
  }, [isHushed]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      const video = element.current;
      if (!video) return;
      video.currentTime = Math.max(0, seconds);
      if (!paused && seconds < video.duration) play(video, hush);
    },
  }));

  return (
    <View style={[styles.box, props.style]} testID={props.testID}>
      <video
        ref={element}
        src={videoLink || undefined}
        muted={muted || isHushed}
        playsInline
        preload="metadata"
        style={{ ...FILLING_ITS_BOX, objectFit: resizeMode }}
        onLoadStart={() => {
          props.onLoadStart?.();
          onBuffer?.({ isBuffering: true });
        }}
        onLoadedMetadata={({ currentTarget: { duration, currentTime } }) =>
          props.onLoad?.({ duration: Number.isFinite(duration) ? duration : 0, currentTime })
        }
        onTimeUpdate={({ currentTarget: { currentTime } }) => props.onProgress?.({ currentTime })}
        onWaiting={() => onBuffer?.({ isBuffering: true })}
        onCanPlay={() => onBuffer?.({ isBuffering: false })}
        onEnded={({ currentTarget }) => {
          onBuffer?.({ isBuffering: false });
          props.onEnd?.();
          // The element's own loop would keep every end to itself.
          if (repeat) play(currentTarget, hush);
        }}
        onError={() => {
          onBuffer?.({ isBuffering: false });
          props.onError?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', pointerEvents: 'none' } });
