/*
 * One animated value runs from 0 to 1 after mounting and drives opacity, offset and scale
 * together, so they arrive at the same moment. Unmounting stops it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { display } from '@/platform/display';

import type { FadeInProps } from './FadeIn.types';

/** A view that arrives softly when it mounts. */
export function FadeIn({ rise = 0, growFrom = 1, duration = 200, style, ...props }: FadeInProps) {
  const [arrival] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.timing(arrival, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: display.hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [arrival, duration]);

  const between = (from: number, to: number) =>
    arrival.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const transform = [{ translateY: between(rise, 0) }, { scale: between(growFrom, 1) }];

  // Opacity and transform come last and so replace those in the caller's `style`; a transform
  // needed for layout belongs on a view around this one.
  return <Animated.View {...props} style={[style, { opacity: arrival, transform }]} />;
}
