/*
 * Draws a row of tabs that keeps the leading chip near its left edge, and the pill-shaped chip to
 * put in it. Each chip's layout stores its x in `places`. The row scrolls when `leading` changes,
 * when the leading chip is laid out and when the content changes size, so it does not matter which
 * of these comes first.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';
import { Touchable } from './Touchable';

const MARGIN = 10;

type RowProps = {
  /** The place of the chip that the row scrolls to its left edge. */
  leading: number;
  children: ReactElement[];
};

/** Tabs that scroll sideways. A row that gets other chips needs another `key`. */
export function ChipRow({ leading, children }: RowProps) {
  const scroller = useRef<ScrollView>(null);
  // Kept by index and not cleared, so other chips under the same `key` would start from the old
  // positions.
  const places = useRef<number[]>([]);

  // Leaves the margin in view: a chip at 150 scrolls the row to 140, and the first, at 10, to 0. A
  // chip with no known place also gives 0.
  function scrollToLeading() {
    scroller.current?.scrollTo({ x: Math.max(0, (places.current[leading] ?? 0) - MARGIN) });
  }

  function place(index: number, x: number) {
    places.current[index] = x;
    if (index === leading) scrollToLeading();
  }

  const follow = useEffectEvent(scrollToLeading);
  // The effect event lets this run on a change of `leading` alone, not on each draw.
  useEffect(() => follow(), [leading]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={scrollToLeading}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {children.map((chip, index) => (
        <View key={index} onLayout={({ nativeEvent }) => place(index, nativeEvent.layout.x)}>
          {chip}
        </View>
      ))}
    </ScrollView>
  );
}

type PillProps = { label?: string; isChosen: boolean; onPress: () => void };

/**
 * The pill is 36 high, and `hitSlop` adds 6 above and below, which makes 48 to touch.
 */
export function PillChip({ label, isChosen, onPress }: PillProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={isChosen}
      hitSlop={6}
      onPress={onPress}
      style={[styles.pill, isChosen && styles.chosen]}
    >
      <Typography variant="body_text_3" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, backgroundColor: colors.white },
  chips: { gap: 8, paddingHorizontal: MARGIN, paddingVertical: 8 },
  pill: {
    height: 36,
    minWidth: 56,
    maxWidth: 200,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.color_D9D9D9,
  },
  chosen: { borderColor: 'red', backgroundColor: colors.commissionTint },
  label: { textAlign: 'center', color: colors.mediumBlack },
});
