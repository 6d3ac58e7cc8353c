/*
 * Draws a row of tracks, one for each story, and times the current story with the bar that fills
 * its track. Only a bar that fills to the end calls onEnd; the caller then moves the position,
 * which mounts a new, empty bar in the next track.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { FadeIn } from '@/components/ui/motion/FadeIn';
import { display } from '@/platform/display';
import { colors } from '@/theme/colors';

type Run = { duration: number; isPaused: boolean; onEnd: () => void };

/** Starts empty. After a pause it goes on from where it stands, over the whole duration again. */
function StoryProgressBar({ duration, isPaused, onEnd }: Run) {
  const [progress] = useState(() => new Animated.Value(0));
  // Always calls the latest onEnd without being a dependency, so a new function from a render does
  // not restart the run.
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (isPaused) return;
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: display.hasNativeDriver,
      isInteraction: false,
    });
    // Stopping also calls back, with finished false, so a pause or an unmount does not step on.
    // Paused at 0.4 of 5000 ms, the bar later goes from 0.4 to 1 in another 5000 ms.
    run.start(({ finished }) => finished && end());
    return () => run.stop();
  }, [progress, duration, isPaused]);

  return (
    <Animated.View
      testID="story-progress"
      style={[styles.fill, { transform: [{ scaleX: progress }] }]}
    />
  );
}

/** A track for each story of the list: full before `position`, running at it, empty after it. */
export function StoryProgressBars({
  count,
  position,
  ...run
}: Run & { count: number; position: number }) {
  return (
    <FadeIn duration={100} style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.track}>
          {index < position && <View style={styles.fill} />}
          {index === position && <StoryProgressBar {...run} />}
        </View>
      ))}
    </FadeIn>
  );
}

/**
 * A fill is scaled rather than resized, which the native driver can animate; the origin at the
 * left makes it grow from there.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 20,
    left: 15,
    right: 15,
    flexDirection: 'row',
    gap: 5,
    pointerEvents: 'none',
  },
  track: {
    flex: 1,
    height: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.storyTrack,
  },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: colors.white },
});
