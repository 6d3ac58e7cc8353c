/*
 * Lists a contest's widgets and reports when the journey has come into view. Layout and scroll
 * events feed two refs, so tracking them redraws nothing, and `look` recalculates after each
 * change.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ContestDetailsView } from '@/store/slices/contestViews';

import { ContestWidgetSwitch } from './ContestWidgetSwitch';
import type { ContestVisit } from './widgetProps';

type Props = {
  details: Partial<ContestDetailsView>;
  visit: ContestVisit;
  /** At least half of the journey is in view. */
  onJourneySeen: () => void;
};

export function WidgetList({ details, visit, onJourneySeen }: Props) {
  const entries = details.list_items ?? [];
  const journey = entries.findIndex(({ type }) => type === 'YOUR_JOURNEY');
  const view = useRef({ offset: 0, height: 0 });
  // Heights, not places: the browser says nothing when a row is only pushed down.
  const heights = useRef<number[]>([]);

  function look(change: Partial<typeof view.current> = {}) {
    view.current = { ...view.current, ...change };
    // A row not yet measured counts as NaN, which fails both comparisons below. Without a journey
    // the list is empty and nothing is shown.
    const rows = Array.from({ length: journey + 1 }, (_, index) => heights.current[index] ?? NaN);
    const ownHeight = rows.pop() ?? 0;
    const top = rows.reduce((sum, height) => sum + height, 0) - view.current.offset;
    const shown = Math.min(top + ownHeight, view.current.height) - Math.max(top, 0);
    // With rows of 160 and 300 above a journey of 400, in a view of 600, 140 shows at first;
    // scrolled by 60 it is 200, which is enough. A journey over twice the view's height needs to
    // fill the view.
    if (shown > 0 && shown >= Math.min(ownHeight / 2, view.current.height)) onJourneySeen();
  }

  function measure(index: number, height: number) {
    heights.current[index] = height;
    look();
  }

  return (
    <ScrollView
      testID="contest-widgets"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => look({ height: nativeEvent.layout.height })}
      onScroll={({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y })}
    >
      {entries.map((entry, index) => (
        <View key={index} onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout.height)}>
          <ContestWidgetSwitch entry={entry} details={details} visit={visit} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Leaves room for the countdown bar, 64 high, which lies over the end of the list.
 */
const styles = StyleSheet.create({ content: { paddingBottom: 70 } });
