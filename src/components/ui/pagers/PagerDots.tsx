/*
 * Draws one dot for each page and marks the one at `current`. It keeps no state: the row follows
 * what its caller passes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

export type DotStyles = {
  /** The row stands below the pages; `position: 'absolute'` with a `top` lays it over them. */
  row?: StyleProp<ViewStyle>;
  dot?: StyleProp<ViewStyle>;
  /**
   * Comes after `dot` in the style list, so it wins where both set the same property.
   */
  currentDot?: StyleProp<ViewStyle>;
};

type Props = DotStyles & { count: number; current: number };

export function PagerDots({ count, current, row, dot, currentDot }: Props) {
  return (
    <View style={[styles.row, row]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          testID={index === current ? `current-dot-${index}` : undefined}
          style={[styles.dot, dot, index === current && [styles.currentDot, currentDot]]}
        />
      ))}
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'` a row laid over the pages would take their presses.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center', pointerEvents: 'none' },
  dot: { width: 5, height: 5, margin: 3, borderRadius: 3, backgroundColor: `${colors.primary}33` },
  currentDot: { backgroundColor: colors.primary },
});
