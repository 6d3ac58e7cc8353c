import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Change } from '@/api/changes';
import { withPage } from '@/api/withPage';
import { changesSoFar } from '@/store/changes';

import { useFollow } from './useFollow';

/** A list that grows page by page: all that `PagedList` needs to draw it. */
export type Paging<Row> = {
  rows: readonly Row[];
  /** No rows yet, and the first page is on its way. */
  isLoading?: boolean;
  /** No rows, since the first page failed. */
  hasFailed?: boolean;
  isLoadingMore?: boolean;
  moreFailed?: boolean;
  hasEnded?: boolean;
  isRefreshing?: boolean;
  /** Does nothing while a page is on its way, or after the end. */
  loadMore?(): void;
  /**
   * Asks again, as far as the leader has read. The rows stay until all of that is there, and also
   * when it doesn't come.
   */
  reload?(): void;
  /** Asks for the first page again, for a list that goes back to its top. The rows stay, too. */
  startOver?(): void;
  /** `reload` for a pull: `isRefreshing` holds meanwhile. */
  refresh?(): void;
  /** The list says which row is the last in view. */
  noteLastSeen?(index: number): void;
};

/** For a service that pages by number, or wants to know what a refresh replaces. */
type Turn<Row> = {
  /** From 1: one more than the pages that have brought rows. */
  page: number;
  /** The rows on view, also while the first page is asked for again. */
  shown: readonly Row[];
};

export type PagingOptions<Row> = {
  /** The page after the rows held. It fails by throwing, as `bodyOf` does. */
  askPage(offset: number, held: readonly Row[], turn: Turn<Row>): Promise<readonly Row[]>;
  /** A first page that is in hand, read once. Without it, the first page is asked for. */
  first?: readonly Row[];
  /** Whether nothing follows `page`, with which `rows` end. Unless given: when it is empty. */
  isLast?(page: readonly Row[], rows: readonly Row[]): boolean;
  /** Leaves out of a next page what the list holds already. Not for rows that may truly stand twice. */
  keyOf?(row: Row): unknown;
  /** A first page that comes back empty leaves the rows on view. */
  outlastsEmptyReload?: boolean;
  /** When one of these values changes the list starts afresh, and earlier replies are dropped. */
  about?: unknown[];
  /** Reloads once one of these has changed. */
  follows?: readonly Change[];
  /** Stays as it is on a new day. */
  outlastsDay?: boolean;
};

type Call = { kind: 'first' | 'again' | 'pulled' | 'more'; askedAt: number };

type ChangeRows<Row> = (rows: readonly Row[]) => readonly Row[];

type State<Row> = {
  question: string;
  rows?: readonly Row[];
  /** How many pages have brought rows. */
  pages: number;
  /** The count of changes when the first page was asked for. */
  askedAt: number;
  /** The one request whose answer is awaited. */
  call?: Call;
  /** The rows were changed while a first page was on its way: its answer may not know of it. */
  changes?: readonly ChangeRows<Row>[];
  hasEnded?: boolean;
  moreFailed?: boolean;
  /** The last first page did not come. */
  firstFailed?: boolean;
};

const NO_ROWS: readonly never[] = [];

const isEmpty = (page: readonly unknown[]) => page.length === 0;

const newCall = (kind: Call['kind']): Call => ({ kind, askedAt: changesSoFar() });

export function usePaging<Row>(options: PagingOptions<Row>) {
  const { askPage, first, keyOf, outlastsEmptyReload, isLast = isEmpty } = options;
  const { about = NO_ROWS, follows = NO_ROWS, outlastsDay } = options;
  const lastSeen = useRef(0);
  const question = JSON.stringify(about);
  const begin = (): State<Row> =>
    first
      ? { question, rows: first, pages: 1, askedAt: changesSoFar(), hasEnded: isLast(first, first) }
      : { question, pages: 0, askedAt: 0, call: newCall('first') };

  const [held, setState] = useState(begin);
  const state = held.question === question ? held : begin();
  if (state !== held) setState(state);
  const { rows, call } = state;

  const ask = useEffectEvent(async ({ kind, askedAt }: Call, isWanted: () => boolean) => {
    const isNext = kind === 'more';
    const shown = rows ?? NO_ROWS;
    const keepsPlace = kind === 'again' || kind === 'pulled';
    // Looked up after each answer: on a slow line she reads on meanwhile.
    const place = () => Math.min(lastSeen.current, shown.length - 1);
    let grown = isNext ? shown : NO_ROWS;
    let pages = isNext ? state.pages : 0;
    let page: readonly Row[];
    let hasEnded: boolean;
    let hasGrown: boolean;
    do {
      const before = grown;
      page = await askPage(before.length, before, { page: pages + 1, shown });
      grown = withPage(before, page, keyOf);
      hasGrown = grown !== before;
      hasEnded = isLast(page, grown);
      pages += isEmpty(page) ? 0 : 1;
    } while (keepsPlace && hasGrown && !hasEnded && grown.length <= place() && isWanted());

    return (now: State<Row>): State<Row> => {
      if (!isNext && outlastsEmptyReload && isEmpty(grown) && now.rows) {
        return { ...now, askedAt, hasEnded, call: undefined };
      }
      // Rows may have been changed while the next page was on its way.
      const all =
        isNext && now.rows
          ? withPage(now.rows, page, keyOf)
          : (now.changes ?? []).reduce((changed, change) => change(changed), grown);
      return { question, askedAt: isNext ? now.askedAt : askedAt, rows: all, pages, hasEnded };
    };
  });

  useEffect(() => {
    if (!call) return;
    let isWanted = true;
    const isNext = call.kind === 'more';
    const failed = { call: undefined, moreFailed: isNext, firstFailed: !isNext };
    // As in `useLoad`: a late answer must not reach `setState`.
    const settle = (grow?: (now: State<Row>) => State<Row>) =>
      isWanted &&
      setState((now) => (now.call === call ? (grow?.(now) ?? { ...now, ...failed }) : now));
    ask(call, () => isWanted).then(settle, () => settle());
    return () => {
      isWanted = false;
    };
  }, [call]);

  const calling = (now: State<Row>, kind: Call['kind']) => ({
    ...now,
    call: newCall(kind),
    changes: undefined,
    moreFailed: false,
    firstFailed: false,
  });
  const start = (kind: Call['kind']) => setState((now) => calling(now, kind));

  const askedAt = call && call.kind !== 'more' ? call.askedAt : state.askedAt;
  useFollow(follows, () => start(call?.kind === 'pulled' ? 'pulled' : 'again'), {
    askedAt,
    hasFailed: state.firstFailed,
    outlastsDay,
  });

  return {
    rows: rows ?? NO_ROWS,
    isLoading: !rows && !!call,
    hasFailed: !rows && !call,
    isLoadingMore: call?.kind === 'more',
    moreFailed: !!state.moreFailed,
    hasEnded: !!state.hasEnded,
    isRefreshing: call?.kind === 'pulled',
    loadMore: () =>
      setState((now) => (now.call || now.hasEnded || !now.rows ? now : calling(now, 'more'))),
    reload: () => start('again'),
    startOver: () => start('first'),
    refresh: () => start('pulled'),
    noteLastSeen: (index: number) => {
      lastSeen.current = index;
    },
    /**
     * Changes the rows after a write. It runs once more over the page that is on its way, which may
     * already show the write: `change` must not count it twice.
     */
    update: (change: ChangeRows<Row>) =>
      setState((now) =>
        now.rows && now.question === question
          ? {
              ...now,
              rows: change(now.rows),
              changes: now.call && [...(now.changes ?? []), change],
            }
          : now,
      ),
  };
}
