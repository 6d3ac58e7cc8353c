import { changesSoFar } from './changes';
import { leaderMemory } from './leaderMemory';
import type { Reload } from './reload';

/** The state of a list that a slice loads page by page for one search text. The slice keeps the rows apart. */
export type HeldList = {
  /** The first page is on its way, and the rows answer another question. */
  loading: boolean;
  /** That first page did not come. */
  loadFailed: boolean;
  /** The search text with which the first page was last asked for. */
  query: string;
  /** The count of changes at that moment. */
  askedAt: number;
  loadingMore: boolean;
  /** The next page did not come. */
  moreFailed: boolean;
  totalCount: number | null;
};

export const unasked: HeldList = {
  loading: false,
  loadFailed: false,
  query: '',
  askedAt: 0,
  loadingMore: false,
  moreFailed: false,
  totalCount: null,
};

/** With `replace`, the rows stay until the new ones come, if they answer the same search text. */
export type ListRequest = Reload & { offset?: number; limit?: number; query?: string };

export const asListRequest = <Request extends ListRequest>(payload: Request = {} as Request) => ({
  payload,
  meta: { askedAt: changesSoFar() },
});

type Asked = ReturnType<typeof asListRequest>;

export function firstPageAsked(held: HeldList, { payload, meta }: Asked) {
  const { query = '', replace } = payload;
  const keepsRows = replace && query === held.query && !held.loading && !held.loadFailed;
  return { query, ...meta, loading: !keepsRows, loadFailed: false, loadingMore: false };
}

export const firstPageCame = (totalCount: number | null) => ({
  totalCount,
  loading: false,
  loadFailed: false,
  loadingMore: false,
  moreFailed: false,
});

/** For a reload that failed: the rows stay, and the next return to the screen asks for them again. */
export const firstPageFailed = ({ loading }: HeldList) => ({
  askedAt: 0,
  loading: false,
  loadFailed: loading,
});

export const nextPageAsked = { loadingMore: true, moreFailed: false };
export const nextPageFailed = { loadingMore: false, moreFailed: true };

/** An empty page is the end, whatever the first one counted. */
export const nextPageCame = (held: HeldList, page: readonly unknown[], length: number) => ({
  loadingMore: false,
  totalCount: page.length > 0 ? held.totalCount : length,
});

export type ListName = 'orders' | 'returnOrders';

/** The last row of each list that the leader has seen. A reload brings as many again. */
export const lastSeen = leaderMemory<number>();
