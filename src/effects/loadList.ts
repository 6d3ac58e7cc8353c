import type { Action } from '@reduxjs/toolkit';

import { type Answer, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';
import { type HeldList, lastSeen, type ListName } from '@/store/heldList';

import { load } from './load';

type Pages<Body, Row> = {
  name: ListName;
  held: HeldList;
  askPage: (offset: number) => Answer<Body>;
  rowsOf: (page: Body) => Row[] | undefined;
  keyOf: (row: Row) => string;
  loaded: (rows: Row[], count: number | undefined) => Action;
  failed: () => Action;
};

/**
 * Loads a list's first page; and while its rows stay, as many more as the leader has read. For the
 * lists that the store holds: a new one takes `usePaging`.
 */
export function* loadList<Body extends { count?: number }, Row>(pages: Pages<Body, Row>) {
  const { name, held, askPage, rowsOf, keyOf, loaded, failed } = pages;
  let rows: readonly Row[] = [];
  let isEnough = false;

  function add(page: Body) {
    const grown = withPage(rows, recordsIn(rowsOf(page)), keyOf);
    const place = held.loading ? 0 : (lastSeen.get(name) ?? 0);
    isEnough = grown === rows || grown.length > place || grown.length >= (page.count ?? 0);
    rows = grown;
    return isEnough ? loaded([...rows], page.count) : [];
  }

  let hasCome = true;
  while (hasCome && !isEnough) {
    hasCome = yield* load({ ask: () => askPage(rows.length), loaded: add, failed });
  }
}
