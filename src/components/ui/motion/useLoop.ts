import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { display } from '@/platform/display';

/** A value that runs from 0 to 1 again and again while the component is shown. */
export function useLoop(duration: number, easing?: EasingFunction) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing,
        isInteraction: false,
        useNativeDriver: display.hasNativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, duration, easing]);

  return progress;
}
