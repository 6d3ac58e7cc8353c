import {
  type ReactElement,
  type Ref,
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

import { Spinner } from '../feedback/Spinner';
import { RowSlide, useRowSlide } from '../press/rows';
import { RowFrame } from './RowFrame';
import { ScrolledTo } from './RowFrame.types';

/** Enough to fill the first screen. */
const DRAWN_AT_ONCE = 4;

/** More at a time would hold up a touch, fewer would have the whole page measured more often. */
const DRAWN_TOGETHER = 5;

/** For `toldAt`, while `onEndReached` has not been called at this end. */
const UNTOLD = -Infinity;

type RenderItem<Row> = (row: { item: Row; index: number }) => ReactElement | null | undefined;

export type KeptRowsProps<Row> = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  data: readonly Row[];
  keyExtractor: (row: Row, index: number) => string;
  renderItem: RenderItem<Row>;
  ListHeaderComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  /** While true, only the first rows are drawn: they have the phone and the network to themselves. */
  holdsBack?: boolean;
  onEndReached: () => void;
  /** In heights of the list. */
  onEndReachedThreshold?: number;
};

/** Some rows more after each frame, drawn in slices that a touch or a scroll may interrupt. */
function useDrawnCount(wanted: number) {
  const [count, setCount] = useState(DRAWN_AT_ONCE);
  useEffect(() => {
    if (count >= wanted) return;
    const more = Math.min(count + DRAWN_TOGETHER, wanted);
    const frame = requestAnimationFrame(() => startTransition(() => setCount(more)));
    return () => cancelAnimationFrame(frame);
  }, [count, wanted]);
  return count;
}

type KeptRowProps<Row> = { item: Row; index: number; renderItem: RenderItem<Row> };

/** A component of its own, so that a new row leaves the earlier ones alone. */
function KeptRow<Row>({ item, index, renderItem }: KeptRowProps<Row>) {
  return <RowFrame isAhead={index >= DRAWN_AT_ONCE}>{renderItem({ item, index })}</RowFrame>;
}

/**
 * For some dozen rows that are all unlike, so that none could be reused. They are drawn while the
 * leader reads the first screen, and stay: scrolling then has nothing left to draw.
 */
export function KeptRows<Row>(props: KeptRowsProps<Row>) {
  const { data, keyExtractor, renderItem, onEndReached, onEndReachedThreshold, ...rest } = props;
  const { ListHeaderComponent, ListEmptyComponent, ListFooterComponent, holdsBack, ...scroller } =
    rest;
  const count = useDrawnCount(holdsBack ? 0 : data.length);
  const isDrawn = count >= data.length;
  const slide = useRowSlide(data.map(keyExtractor));
  const place = useRef({ offset: 0, height: 0, contentHeight: 0, toldAt: UNTOLD });
  const [scrolledTo, setScrolledTo] = useState(0);

  function follow(change: Partial<typeof place.current>) {
    const { offset, height, contentHeight, toldAt } = { ...place.current, ...change };
    const reach = offset + height * (1 + (onEndReachedThreshold ?? 0));
    const isNearEnd = isDrawn && height > 0 && reach >= contentHeight;
    // Called again after each half screen, so that scrolling on asks anew for a page that failed.
    const tells = isNearEnd && Math.abs(offset - toldAt) >= height / 2;
    place.current = { offset, height, contentHeight, toldAt: isNearEnd ? toldAt : UNTOLD };
    setScrolledTo(offset - (offset % (height || 1)));
    if (!tells) return;
    place.current.toldAt = offset;
    onEndReached();
  }

  // New rows that draw nothing change no height: no event would say that the end is still near.
  const lookAgain = useEffectEvent(() => follow({ toldAt: UNTOLD }));
  useEffect(() => lookAgain(), [data, isDrawn]);

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...scroller}
      onLayout={({ nativeEvent }) => follow({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, contentHeight) => follow({ contentHeight })}
      onScroll={(event) => {
        follow({ offset: event.nativeEvent.contentOffset.y });
        scroller.onScroll?.(event);
      }}
    >
      {ListHeaderComponent}
      {data.length === 0 && ListEmptyComponent}
      <ScrolledTo value={scrolledTo}>
        <RowSlide value={slide}>
          {data.slice(0, count).map((item, index) => (
            <KeptRow key={keyExtractor(item, index)} {...{ item, index, renderItem }} />
          ))}
        </RowSlide>
      </ScrolledTo>
      {!isDrawn && <Spinner size="small" style={styles.spinner} />}
      {/* Hidden, not left out: `useNearEnd` takes a missing mark for one that is near. */}
      <View style={!isDrawn && styles.hidden}>{ListFooterComponent}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // High enough for a first swipe, but less than a screen, so that the last row stays in sight.
  spinner: { height: 360, paddingTop: 24, justifyContent: 'flex-start' },
  hidden: { display: 'none' },
});
