import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

export type GlassProps = {
  /** By the clock of `performance`, which nobody sets back. */
  until: number;
  /** All of its parent, unless given. */
  style?: ViewStyle;
};

/** Keeps every press from what it lies over, for a moment. */
export function Glass({ style = StyleSheet.absoluteFill, until }: GlassProps) {
  const [goneAt, setGoneAt] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setGoneAt(until), until - performance.now());
    return () => clearTimeout(timer);
  }, [until]);

  if (goneAt >= until) return null;
  // It takes the press itself: what it lies in, such as a card, would hear it else. A scroll passes.
  return <Pressable aria-hidden tabIndex={-1} onPress={ignore} style={[styles.glass, style]} />;
}

function ignore() {}

const styles = StyleSheet.create({ glass: { position: 'absolute', cursor: 'auto' } });
