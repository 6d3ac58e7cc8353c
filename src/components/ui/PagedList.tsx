import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { RefreshControl } from '../refresh/RefreshControl';
import { FailedLoad } from './FailedLoad';
import { KeptRows, type KeptRowsProps } from './KeptRows';
import { LoadingView } from './LoadingView';
import { Spinner } from './Spinner';
import { useNearEnd } from './useNearEnd';
import type { Paging } from './usePaging';

type Decided =
  | 'data'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

type Recycling<Row> = Omit<FlashListProps<Row>, Decided> & {
  ref?: Ref<FlashListRef<Row>>;
  keepsRows?: false;
};

/** For rows that are all unlike and hold state: each is drawn once, and never reused. */
type Keeping<Row> = Omit<KeptRowsProps<Row>, Decided> & { keepsRows: true };

export type PagedListProps<Row> = (Recycling<Row> | Keeping<Row>) & {
  /** From `usePaging`, or put together from a slice. */
  paging: Paging<Row>;
  keyExtractor: (row: Row, index: number) => string;
  /** In place of the spinner, while the first page loads. */
  placeholder?: ReactElement;
  empty?: ReactElement;
  /** In place of the next page's spinner and its way to try again. */
  footer?: ReactElement | null;
  pullsToRefresh?: boolean;
};

const STAY_IN_PLACE = { disabled: true };

function NextPage({ paging }: { paging: Paging<unknown> }) {
  const { loadMore, moreFailed, isLoadingMore } = paging;
  if (moreFailed) return <FailedLoad compact onRetry={() => loadMore?.()} />;
  return <View style={styles.nextPage}>{isLoadingMore && <Spinner size="small" />}</View>;
}

/** The app's long list: loading, failed, empty or rows, and the next page as its end comes near. */
export function PagedList<Row>(props: PagedListProps<Row>) {
  const { paging, placeholder, empty, footer, pullsToRefresh, ...list } = props;
  const threshold = list.onEndReachedThreshold ?? 0.5;
  const { mark, signalEnd } = useNearEnd(threshold, () => paging.loadMore?.());
  const mayGrow = !!paging.loadMore && !paging.hasEnded && paging.rows.length > 0;

  function withoutRows() {
    if (paging.isLoading) return placeholder ?? <LoadingView />;
    return paging.hasFailed ? <FailedLoad onRetry={() => paging.reload?.()} /> : empty;
  }

  const decided = {
    data: paging.rows,
    onEndReachedThreshold: threshold,
    onEndReached: () => mayGrow && signalEnd(),
    contentContainerStyle: [paging.rows.length === 0 && styles.filling, list.contentContainerStyle],
    ListEmptyComponent: withoutRows(),
    ListFooterComponent: (
      <View ref={mark} collapsable={false}>
        {footer === undefined ? mayGrow && <NextPage paging={paging} /> : footer}
      </View>
    ),
    refreshControl: pullsToRefresh ? (
      <RefreshControl refreshing={!!paging.isRefreshing} onRefresh={paging.refresh} />
    ) : undefined,
  };

  return list.keepsRows ? (
    <KeptRows {...list} {...decided} />
  ) : (
    <FlashList maintainVisibleContentPosition={STAY_IN_PLACE} {...list} {...decided} />
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  nextPage: { height: 86, paddingTop: 24, alignItems: 'center' },
});
