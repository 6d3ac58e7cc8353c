/*
 * Runs one opacity animation from 0 to 1 on mount. There is no fade out: the layer vanishes as
 * soon as its parent stops drawing it. `opacity` comes last, so `style` can't override it.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { display } from '@/platform/display';

type Props = PropsWithChildren<{ duration: number; style?: StyleProp<ViewStyle> }>;

/** A layer over its whole parent that fades in when it shows. */
export function FadingLayer({ duration, style, children }: Props) {
  // Kept in state, since a new value on each render would lose the progress of the fade.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const useNativeDriver = display.hasNativeDriver;
    const fade = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity, duration]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, style, { opacity }]}>{children}</Animated.View>
  );
}
