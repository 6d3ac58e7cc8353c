import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { onceElsewhere } from './lastTouch';

export type GlassProps = {
  /** By the clock of `performance`, which nobody sets back. */
  until: number;
  /** All of its parent, unless given. */
  style?: ViewStyle;
  /** It goes as soon as she touches elsewhere, scrolls or types: then she has looked. */
  isUnderFinger?: boolean;
};

/** Keeps every press from what it lies over, for a moment. */
export function Glass({ style = StyleSheet.absoluteFill, until, isUnderFinger }: GlassProps) {
  const [goneAt, setGoneAt] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setGoneAt(until), until - performance.now());
    return () => clearTimeout(timer);
  }, [until]);

  useEffect(
    () => (isUnderFinger ? onceElsewhere(() => setGoneAt(until)) : undefined),
    [isUnderFinger, until],
  );

  if (goneAt >= until) return null;
  // It takes the press itself: what it lies in, such as a card, would hear it else. A scroll passes.
  return <Pressable aria-hidden tabIndex={-1} onPress={ignore} style={[styles.glass, style]} />;
}

function ignore() {}

const styles = StyleSheet.create({ glass: { position: 'absolute', cursor: 'auto' } });
