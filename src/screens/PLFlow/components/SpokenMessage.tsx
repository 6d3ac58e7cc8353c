import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { VideoSurface } from '@/components/video/VideoSurface';

type Props = { link: string; isMute?: boolean; onLoad: () => void; onEnd: () => void };

/** Plays a message's sound once, unseen. Leaving the screen silences it for good. */
export function SpokenMessage({ link, isMute, onLoad, onEnd }: Props) {
  const [isPlaying, setPlaying] = useState(true);
  const hasEnded = useRef(false);
  useFocusEffect(useCallback(() => () => setPlaying(false), []));

  function end() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setPlaying(false);
    onEnd();
  }

  return (
    <VideoSurface
      videoLink={link}
      paused={!isPlaying}
      muted={isMute}
      onLoad={onLoad}
      onEnd={end}
      style={styles.unseen}
    />
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 0, height: 0 } });
