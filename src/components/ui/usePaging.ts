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

export type PagingOptions<Row> = {
  /** The page after the rows held. It fails by throwing, as `bodyOf` does. */
  askPage(offset: number, held: readonly Row[]): Promise<readonly Row[]>;
  /** A first page that is in hand, read once. Without it, the first page is asked for. */
  first?: readonly Row[];
  /** Whether nothing follows `page`, with which `rows` end. Unless given: when it is empty. */
  isLast?(page: readonly Row[], rows: readonly Row[]): boolean;
  /** When one of these values changes the list starts afresh, and earlier replies are dropped. */
  about?: unknown[];
};

type Call = { kind: 'first' | 'pulled' | 'more' };

type State<Row> = {
  question: string;
  rows?: readonly Row[];
  /** The one request whose answer is awaited. */
  call?: Call;
  hasEnded?: boolean;
  moreFailed?: boolean;
};

const NO_ROWS: readonly never[] = [];

const isEmpty = (page: readonly unknown[]) => page.length === 0;

export function usePaging<Row>(options: PagingOptions<Row>) {
  const { askPage, first, isLast = isEmpty, about = NO_ROWS } = options;
  const question = JSON.stringify(about);
  const start = (): State<Row> =>
    first
      ? { question, rows: first, hasEnded: isLast(first, first) }
      : { question, call: { kind: 'first' } };

  const [held, setState] = useState(start);
  const state = held.question === question ? held : start();
  if (state !== held) setState(state);
  const { rows, call } = state;

  const ask = useEffectEvent(async ({ kind }: Call): Promise<State<Row>> => {
    const before = (kind === 'more' && rows) || NO_ROWS;
    const page = await askPage(before.length, before);
    // The list signals its end anew for new rows: after an empty page they have to stay the same.
    const all = isEmpty(page) ? before : [...before, ...page];
    return { question, rows: all, hasEnded: isLast(page, all) };
  });

  useEffect(() => {
    if (!call) return;
    const failed = { call: undefined, moreFailed: call.kind === 'more' };
    const settle = (grown?: State<Row>) =>
      setState((now) => (now.call === call ? (grown ?? { ...now, ...failed }) : now));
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
  };
}
