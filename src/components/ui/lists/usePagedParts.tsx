import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Paging } from '@/behaviour/usePaging';
import { RefreshControl } from '@/components/refresh/RefreshControl';

import { FailedLoad } from '../feedback/FailedLoad';
import { LoadingView } from '../feedback/LoadingView';
import { Spinner } from '../feedback/Spinner';
import { useNearEnd } from './useNearEnd';

type Decided =
  | 'data'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

type PagedProps<Row> = {
  /** From `usePaging`, or put together from a slice. */
  paging: Paging<Row>;
  /** Names what the row is about. Where rows can go, a place in it would hide that they slide up. */
  keyExtractor: (row: Row, index: number) => string;
  /** In place of the spinner, while the first page loads. */
  placeholder?: ReactElement;
  empty?: ReactElement;
  /** In place of the next page's spinner and its way to try again. */
  footer?: ReactElement | null;
  pullsToRefresh?: boolean;
};

/** The list's own properties, without those that follow from `paging`. */
export type Paged<Row, ListProps> = Omit<ListProps, Decided> & PagedProps<Row>;

type ListLook = {
  onEndReachedThreshold?: number | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

function NextPage({ paging }: { paging: Paging<unknown> }) {
  const { loadMore, moreFailed, isLoadingMore } = paging;
  if (moreFailed) return <FailedLoad compact onRetry={() => loadMore?.()} />;
  return <View style={styles.nextPage}>{isLoadingMore && <Spinner size="small" />}</View>;
}

/** No two rows may share a key, so what the service repeats is numbered. */
function distinct(keys: string[]) {
  const counts = new Map<string, number>();
  return keys.map((key) => {
    const earlier = counts.get(key) ?? 0;
    counts.set(key, earlier + 1);
    return earlier > 0 ? `${key} again ${earlier}` : key;
  });
}

/** Gives a list its inputs: loading, failed, empty or rows, and the next page as its end comes near. */
export function usePagedParts<Row, List extends ListLook>(props: PagedProps<Row> & List) {
  const { paging, placeholder, empty, footer, pullsToRefresh, ...list } = props;
  const keys = distinct(paging.rows.map(props.keyExtractor));
  const threshold = props.onEndReachedThreshold ?? 0.5;
  const { mark, signalEnd } = useNearEnd(threshold, () => paging.loadMore?.());
  const mayGrow = !!paging.loadMore && !paging.hasEnded && paging.rows.length > 0;

  function withoutRows() {
    if (paging.isLoading) return placeholder ?? <LoadingView />;
    return paging.hasFailed ? <FailedLoad onRetry={() => paging.reload?.()} /> : empty;
  }

  return {
    ...list,
    data: paging.rows,
    keyExtractor: (_row: Row, index: number) => keys[index] ?? '',
    onEndReachedThreshold: threshold,
    onEndReached: () => mayGrow && signalEnd(),
    contentContainerStyle: [
      paging.rows.length === 0 && styles.filling,
      props.contentContainerStyle,
    ],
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
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  nextPage: { height: 86, paddingTop: 24, alignItems: 'center' },
});
