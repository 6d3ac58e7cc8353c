import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useRef } from 'react';

import { RowSlide, useRowSlide } from '../press/rows';
import { ListCell } from './ListCell';
import { type Paged, usePagedParts } from './usePagedParts';

/** All that a screen may ask of its list: most of the library's own methods throw at a bad moment. */
export type ListHandle = {
  scrollToTop(): void;
  /** Scrolls until the first row stands at the lower edge, so that it is seen beneath a tall header. */
  showFirstRow(): void;
  /** Reports the rows in view anew: by itself the list misses other rows at the same places. */
  tellInView(): void;
};

export type PagedListProps<Row> = Paged<Row, FlashListProps<Row>> & { ref?: Ref<ListHandle> };

const STAY_IN_PLACE = { disabled: true };

/** Unless told, the list waits a moment, and while it scrolls it names no row at all. */
const AT_ONCE = { minimumViewTime: 0 };

/** The app's long list: loading, failed, empty or rows, and the next page as its end comes near. */
export function PagedList<Row>({ ref, ...props }: PagedListProps<Row>) {
  const { paging, renderItem, viewabilityConfigCallbackPairs = [] } = props;
  const list = usePagedParts<Row, PagedListProps<Row>>(props);
  const shown = useRef<FlashListRef<Row>>(null);
  const slide = useRowSlide(paging.rows.map(list.keyExtractor));

  useImperativeHandle(ref, () => ({
    scrollToTop: () => shown.current?.scrollToOffset({ offset: 0, animated: false }),
    // Not at once: the list takes the new row in first.
    showFirstRow: () =>
      void setTimeout(() =>
        shown.current?.scrollToIndex({ index: 0, viewPosition: 1, animated: true }),
      ),
    // Not at once: while the list takes in fewer rows, it would still look for those that are gone.
    tellInView: () => void setTimeout(() => shown.current?.recomputeViewableItems()),
  }));

  return (
    <FlashList
      CellRendererComponent={ListCell}
      maintainVisibleContentPosition={STAY_IN_PLACE}
      {...list}
      ref={shown}
      renderItem={(row) => <RowSlide value={slide}>{renderItem?.(row)}</RowSlide>}
      viewabilityConfigCallbackPairs={[
        {
          viewabilityConfig: AT_ONCE,
          onViewableItemsChanged: ({ viewableItems }) =>
            paging.noteLastSeen?.(viewableItems.at(-1)?.index ?? 0),
        },
        ...viewabilityConfigCallbackPairs,
      ]}
    />
  );
}
