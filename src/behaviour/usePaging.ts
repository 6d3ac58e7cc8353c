import { useEffect, useEffectEvent, useState } from 'react';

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
  /** Asks for the first page again. The rows stay until it comes, and also when it doesn't. */
  reload?(): void;
  /** `reload` for a pull: `isRefreshing` holds meanwhile. */
  refresh?(): void;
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
  /** With it, a next page adds no row that the list holds already. */
  keyOf?(row: Row): unknown;
  /** A first page that comes back empty leaves the rows on view. */
  outlastsEmptyReload?: boolean;
  /** When one of these values changes the list starts afresh, and earlier replies are dropped. */
  about?: unknown[];
};

type Call = { kind: 'first' | 'pulled' | 'more' };

type State<Row> = {
  question: string;
  rows?: readonly Row[];
  /** How many pages have brought rows. */
  pages: number;
  /** The one request whose answer is awaited. */
  call?: Call;
  hasEnded?: boolean;
  moreFailed?: boolean;
};

const NO_ROWS: readonly never[] = [];

const isEmpty = (page: readonly unknown[]) => page.length === 0;

function joined<Row>(before: readonly Row[], page: readonly Row[], keyOf?: (row: Row) => unknown) {
  const known = new Set(keyOf && before.map(keyOf));
  const added = keyOf ? page.filter((row) => !known.has(keyOf(row))) : page;
  // The list signals its end anew for new rows: when none are added they have to stay the same.
  return isEmpty(added) ? before : [...before, ...added];
}

export function usePaging<Row>(options: PagingOptions<Row>) {
  const { askPage, first, keyOf, outlastsEmptyReload, isLast = isEmpty, about = NO_ROWS } = options;
  const question = JSON.stringify(about);
  const start = (): State<Row> =>
    first
      ? { question, rows: first, pages: 1, hasEnded: isLast(first, first) }
      : { question, pages: 0, call: { kind: 'first' } };

  const [held, setState] = useState(start);
  const state = held.question === question ? held : start();
  if (state !== held) setState(state);
  const { rows, call } = state;

  const ask = useEffectEvent(async ({ kind }: Call) => {
    const isNext = kind === 'more';
    const shown = rows ?? NO_ROWS;
    const before = isNext ? shown : NO_ROWS;
    const turn = { page: isNext ? state.pages + 1 : 1, shown };
    const page = await askPage(before.length, before, turn);
    const hasEnded = isLast(page, joined(before, page, keyOf));
    const keepsRows = isNext || (outlastsEmptyReload && isEmpty(page));

    // Rows may have been changed while the page was on its way.
    return (now: State<Row>): State<Row> => ({
      question,
      rows: joined((keepsRows && now.rows) || NO_ROWS, page, keyOf),
      pages: (keepsRows ? now.pages : 0) + (isEmpty(page) ? 0 : 1),
      hasEnded,
    });
  });

  useEffect(() => {
    if (!call) return;
    const failed = { call: undefined, moreFailed: call.kind === 'more' };
    const settle = (grow?: (now: State<Row>) => State<Row>) =>
      setState((now) => (now.call === call ? (grow?.(now) ?? { ...now, ...failed }) : now));
    ask(call).then(settle, () => settle());
  }, [call]);

  const calling = (now: State<Row>, kind: Call['kind']) => ({
    ...now,
    call: { kind },
    moreFailed: false,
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
    reload: () => setState((now) => calling(now, 'first')),
    refresh: () => setState((now) => calling(now, 'pulled')),
    /** Changes the rows after a write. A page that is on its way still comes. */
    update: (change: (rows: readonly Row[]) => readonly Row[]) =>
      setState((now) =>
        now.rows && now.question === question ? { ...now, rows: change(now.rows) } : now,
      ),
  };
}
