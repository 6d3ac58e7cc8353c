import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useFollow } from '@/behaviour/useFollow';
import { useOnChange } from '@/behaviour/useOnChange';
import type { Paging } from '@/behaviour/usePaging';
import { type HeldList, lastSeen, type ListName, type ListRequest } from '@/store/heldList';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getAllOrdersReq, getMoreOrdersReq, selectOrders } from '@/store/slices/orders';
import {
  fetchMoreReturnOrdersRequest,
  fetchReturnOrderListRequest,
  selectReturnOrders,
} from '@/store/slices/returnOrders';

const TYPING_PAUSE_MS = 300;

/** The search bar's text, which both tabs share. */
export type SearchText = { text: string; setText: (text: string) => void };

type Ask = (request?: ListRequest) => UnknownAction;

type SliceList<Row> = {
  name: ListName;
  held: HeldList;
  rows: readonly Row[];
  askFirst: Ask;
  askNext: Ask;
};

const NO_ROWS: readonly never[] = [];

/** A slice's rows for a search text, page by page. */
function useSearch<Row>({ text, setText }: SearchText, list: SliceList<Row>) {
  const { name, held, rows, askFirst, askNext } = list;
  const { query, loading, loadFailed, loadingMore, moreFailed } = held;
  const dispatch = useDispatch();
  const hasEnded = rows.length >= (held.totalCount ?? 0);
  // Until its first page has come, the slice's rows answer an earlier search.
  const isAnswered = !loading && !loadFailed;

  const askTyped = useEffectEvent(() => void dispatch(askFirst({ query: text })));
  useLayoutEffect(() => {
    askTyped();
    return () => void lastSeen.delete(name);
  }, [name]);

  useEffect(() => {
    if (text === query) return;
    const timer = setTimeout(askTyped, TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text, query]);

  // A rating, a cancel and a chosen pickup day ask for the whole list.
  useOnChange(query, () => setText(query));

  useFollow(['orders'], () => dispatch(askFirst({ query, replace: true })), {
    askedAt: held.askedAt,
    asksOnOpening: true,
  });

  return {
    rows: isAnswered ? rows : NO_ROWS,
    isLoading: loading,
    hasFailed: loadFailed,
    isLoadingMore: loadingMore,
    moreFailed,
    hasEnded,
    loadMore() {
      if (!isAnswered || loadingMore || hasEnded) return;
      dispatch(askNext({ offset: rows.length, query }));
    },
    reload: () => void dispatch(askFirst({ query })),
    refresh() {
      setText('');
      dispatch(askFirst());
    },
    noteLastSeen: (index) => void lastSeen.set(name, index),
  } satisfies Paging<Row>;
}

export function useOrderSearch(search: SearchText) {
  const held = useAppSelector(selectOrders);
  return useSearch(search, {
    name: 'orders',
    held,
    rows: held.allOrders,
    askFirst: getAllOrdersReq,
    askNext: getMoreOrdersReq,
  });
}

export function useReturnSearch(search: SearchText) {
  const held = useAppSelector(selectReturnOrders);
  return useSearch(search, {
    name: 'returnOrders',
    held,
    rows: held.allReturnOrders,
    askFirst: fetchReturnOrderListRequest,
    askNext: fetchMoreReturnOrdersRequest,
  });
}
