import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { ListCell } from './ListCell';
import { type Paged, usePagedParts } from './usePagedParts';

export type PagedListProps<Row> = Paged<Row, FlashListProps<Row>> & {
  ref?: Ref<FlashListRef<Row>>;
};

const STAY_IN_PLACE = { disabled: true };

/** The app's long list: loading, failed, empty or rows, and the next page as its end comes near. */
export function PagedList<Row>(props: PagedListProps<Row>) {
  const { paging, onViewableItemsChanged } = props;
  const list = usePagedParts<Row, PagedListProps<Row>>(props);
  return (
    <FlashList
      CellRendererComponent={ListCell}
      maintainVisibleContentPosition={STAY_IN_PLACE}
      {...list}
      onViewableItemsChanged={(inView) => {
        paging.noteLastSeen?.(Math.max(0, ...inView.viewableItems.map(({ index }) => index ?? 0)));
        onViewableItemsChanged?.(inView);
      }}
    />
  );
}
