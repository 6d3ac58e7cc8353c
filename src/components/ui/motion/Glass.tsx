import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Longer than a finger takes to stop once its aim has gone. */
export const STANDS_AFTER_MS = 500;

export type GlassProps = {
  style?: ViewStyle;
  /** By the clock of `performance`, which nobody sets back. Its first half second, unless given. */
  until?: number;
};

/** Keeps every press from what it lies over, for a moment. */
export function Glass({ style = StyleSheet.absoluteFill, until }: GlassProps) {
  const [isGone, setIsGone] = useState(false);

  useEffect(() => {
    const forMs = until === undefined ? STANDS_AFTER_MS : until - performance.now();
    const timer = setTimeout(() => setIsGone(true), forMs);
    return () => clearTimeout(timer);
  }, [until]);

  // Android makes no view of one that draws nothing, unless it is told to.
  return isGone ? null : <View collapsable={false} style={[styles.glass, style]} />;
}

const styles = StyleSheet.create({ glass: { position: 'absolute' } });
