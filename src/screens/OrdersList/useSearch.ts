import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';

import type { Paging } from '@/behaviour/usePaging';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  getAllOrdersReq,
  getMoreOrdersReq,
  type OrdersState,
  selectOrders,
} from '@/store/slices/orders';
import {
  fetchMoreReturnOrdersRequest,
  fetchReturnOrderListRequest,
  selectReturnOrders,
} from '@/store/slices/returnOrders';

type Held = Pick<
  OrdersState,
  'query' | 'totalCount' | 'loading' | 'loadFailed' | 'loadingMore' | 'moreFailed'
>;
type Ask = (request?: { offset?: number; query?: string }) => UnknownAction;

const NO_ROWS: readonly never[] = [];

/** A slice's rows for a search text, page by page. */
function useSearch<Row>(
  query: string,
  rows: readonly Row[],
  held: Held,
  askFirst: Ask,
  askNext: Ask,
) {
  const dispatch = useDispatch();
  const { loading, loadFailed, loadingMore } = held;
  const hasEnded = rows.length >= (held.totalCount ?? 0);
  // Until its first page has come, the slice's rows answer an earlier search.
  const isAnswered = !loading && !loadFailed;

  useLayoutEffect(() => {
    dispatch(askFirst({ query }));
  }, [dispatch, askFirst, query]);

  return {
    rows: isAnswered ? rows : NO_ROWS,
    isLoading: loading,
    hasFailed: loadFailed,
    isLoadingMore: loadingMore,
    moreFailed: held.moreFailed,
    hasEnded,
    loadMore() {
      if (!isAnswered || loadingMore || hasEnded) return;
      // Others reload the list too, without a search text.
      dispatch(askNext({ offset: rows.length, query: held.query }));
    },
    reload: () => void dispatch(askFirst({ query })),
    refresh: () => void dispatch(askFirst()),
  } satisfies Paging<Row>;
}

export function useOrderSearch(query: string) {
  const held = useAppSelector(selectOrders);
  return useSearch(query, held.allOrders, held, getAllOrdersReq, getMoreOrdersReq);
}

export function useReturnSearch(query: string) {
  const held = useAppSelector(selectReturnOrders);
  const rows = held.allReturnOrders;
  return useSearch(query, rows, held, fetchReturnOrderListRequest, fetchMoreReturnOrdersRequest);
}
