import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { RefreshControl } from '../refresh/RefreshControl';
import { FailedLoad } from './FailedLoad';
import { LoadingView } from './LoadingView';
import { Spinner } from './Spinner';
import type { Paging } from './usePaging';

type Decided =
  | 'data'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

export type PagedListProps<Row> = Omit<FlashListProps<Row>, Decided> & {
  ref?: Ref<FlashListRef<Row>>;
  /** From `usePaging`, or put together from a slice. */
  paging: Paging<Row>;
  keyExtractor: (row: Row, index: number) => string;
  /** In place of the spinner, while the first page loads. */
  placeholder?: ReactElement;
  empty?: ReactElement;
  /** In place of the next page's spinner and its way to try again. */
  footer?: ReactElement | null;
  pullsToRefresh?: boolean;
  /** For rows that are all unlike and hold state: each is drawn when near, and never reused. */
  keepsRows?: boolean;
};

const STAY_IN_PLACE = { disabled: true };

function NextPage({ paging }: { paging: Paging<unknown> }) {
  const { rows, loadMore, hasEnded, moreFailed, isLoadingMore } = paging;
  if (!loadMore || hasEnded || rows.length === 0) return null;
  if (moreFailed) return <FailedLoad compact onRetry={loadMore} />;
  return <View style={styles.nextPage}>{isLoadingMore && <Spinner size="small" />}</View>;
}

/** The app's long list: loading, failed, empty or rows, and the next page as its end comes near. */
export function PagedList<Row>(props: PagedListProps<Row>) {
  const { paging, placeholder, empty, footer, pullsToRefresh, keepsRows, ...list } = props;

  function withoutRows() {
    if (paging.isLoading) return placeholder ?? <LoadingView />;
    return paging.hasFailed ? <FailedLoad onRetry={() => paging.reload?.()} /> : empty;
  }

  return (
    <FlashList
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={STAY_IN_PLACE}
      // Rows are reused within their type only.
      getItemType={keepsRows ? list.keyExtractor : undefined}
      {...list}
      data={paging.rows}
      onEndReached={() => paging.rows.length > 0 && paging.loadMore?.()}
      contentContainerStyle={[
        paging.rows.length === 0 && styles.filling,
        list.contentContainerStyle,
      ]}
      ListEmptyComponent={withoutRows()}
      ListFooterComponent={footer === undefined ? <NextPage paging={paging} /> : footer}
      refreshControl={
        pullsToRefresh ? (
          <RefreshControl refreshing={!!paging.isRefreshing} onRefresh={paging.refresh} />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  nextPage: { height: 86, paddingTop: 24, alignItems: 'center' },
});
