import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useRef } from 'react';

import { Slides, SlidingPart } from '../motion/Slides';
import { ListCell } from './ListCell';
import { type Paged, usePagedParts } from './usePagedParts';

/** All that a screen may ask of its list: most of the library's own methods throw at a bad moment. */
export type ListHandle = {
  scrollToTop(): void;
  /** Tells the rows in view anew. By itself the list compares places, not the rows that stand there. */
  tellInView(): void;
};

export type PagedListProps<Row> = Paged<Row, FlashListProps<Row>> & { ref?: Ref<ListHandle> };

const STAY_IN_PLACE = { disabled: true };

/** The app's long list: loading, failed, empty or rows, and the next page as its end comes near. */
export function PagedList<Row>({ ref, ...props }: PagedListProps<Row>) {
  const { paging, keyExtractor, renderItem, onViewableItemsChanged } = props;
  const list = usePagedParts<Row, PagedListProps<Row>>(props);
  const shown = useRef<FlashListRef<Row>>(null);

  useImperativeHandle(ref, () => ({
    scrollToTop: () => shown.current?.scrollToOffset({ offset: 0, animated: false }),
    // While the list takes a shorter list of rows, it would look for those that are gone.
    tellInView: () => void setTimeout(() => shown.current?.recomputeViewableItems()),
  }));

  return (
    <Slides>
      <FlashList
        CellRendererComponent={ListCell}
        maintainVisibleContentPosition={STAY_IN_PLACE}
        {...list}
        ref={shown}
        renderItem={(row) => (
          <SlidingPart name={keyExtractor(row.item, row.index)}>{renderItem?.(row)}</SlidingPart>
        )}
        onViewableItemsChanged={(inView) => {
          paging.noteLastSeen?.(
            Math.max(0, ...inView.viewableItems.map(({ index }) => index ?? 0)),
          );
          onViewableItemsChanged?.(inView);
        }}
      />
    </Slides>
  );
}
