import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Longer than a finger takes to stop once its aim has gone. */
export const STANDS_AFTER_MS = 500;

type Props = { style?: ViewStyle; forMs?: number; onGone?: () => void };

/** Keeps every press from what it lies over, for its first half second unless told. */
export function Glass({ style = StyleSheet.absoluteFill, forMs = STANDS_AFTER_MS, onGone }: Props) {
  const [isGone, setIsGone] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => {
      setIsGone(true);
      onGone?.();
    }, forMs);
    return () => clearTimeout(timer);
  }, [forMs, onGone]);

  // Android makes no view of one that draws nothing, unless it is told to.
  return isGone ? null : <View collapsable={false} style={[styles.glass, style]} />;
}

const styles = StyleSheet.create({ glass: { position: 'absolute' } });
