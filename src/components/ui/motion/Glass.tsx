import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Longer than a finger takes to stop once its aim has gone. */
const STANDS_AFTER_MS = 500;

/** Keeps every press from what it lies over, for its first half second. */
export function Glass({ style = StyleSheet.absoluteFill }: { style?: ViewStyle }) {
  const [isGone, setIsGone] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsGone(true), STANDS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // Android makes no view of one that draws nothing, unless it is told to.
  return isGone ? null : <View collapsable={false} style={[styles.glass, style]} />;
}

const styles = StyleSheet.create({ glass: { position: 'absolute' } });
