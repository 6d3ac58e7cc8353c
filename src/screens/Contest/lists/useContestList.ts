import { useEffect } from 'react';

import { useFollow } from '@/behaviour/useFollow';
import type { Paging } from '@/behaviour/usePaging';
import { useDispatch } from '@/store/hooks';
import type { ApiState, RequestAction } from '@/store/requestState';

const DAY_ONLY = [] as const;

/** Asks when it opens, and on a new day. What an earlier visit has left shows until the answer comes, and if none does. */
export function useContestList<Row>(
  request: () => RequestAction<object>,
  api: ApiState,
  rows: Row[],
): Paging<Row> {
  const dispatch = useDispatch();
  const reload = () => void dispatch(request());
  useEffect(() => void dispatch(request()), [dispatch, request]);
  useFollow(DAY_ONLY, reload, { askedAt: api.askedAt, asksOnOpening: true });

  return {
    rows,
    isLoading: api.pending && !api.fetched,
    hasFailed: api.error,
    reload,
  };
}
