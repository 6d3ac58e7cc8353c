import { useLayoutEffect } from 'react';

import type { Order } from '@/api/records/order';
import type { Paging } from '@/components/ui/usePaging';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getAllOrdersReq, getMoreOrdersReq, selectOrders } from '@/store/slices/orders';

const NO_ROWS: Order[] = [];

/** The slice's orders for a search text, page by page. */
export function useOrderSearch(query: string) {
  const dispatch = useDispatch();
  const held = useAppSelector(selectOrders);
  const { allOrders, loading, loadFailed, loadingMore } = held;
  const hasEnded = allOrders.length >= (held.totalCount ?? 0);
  // Until its first page has come, the slice's rows answer an earlier search.
  const isAnswered = !loading && !loadFailed;

  useLayoutEffect(() => {
    dispatch(getAllOrdersReq({ query }));
  }, [dispatch, query]);

  return {
    rows: isAnswered ? allOrders : NO_ROWS,
    isLoading: loading,
    hasFailed: loadFailed,
    isLoadingMore: loadingMore,
    moreFailed: held.moreFailed,
    hasEnded,
    loadMore() {
      if (!isAnswered || loadingMore || hasEnded) return;
      // Other screens reload the list too, without a search text.
      dispatch(getMoreOrdersReq({ offset: allOrders.length, query: held.query }));
    },
    reload: () => void dispatch(getAllOrdersReq({ query })),
    refresh: () => void dispatch(getAllOrdersReq()),
  } satisfies Paging<Order>;
}
