import { useEffect } from 'react';

import type { Paging } from '@/behaviour/usePaging';
import { useDispatch } from '@/store/hooks';
import type { ApiState, RequestAction } from '@/store/requestState';

/** Asks once. What an earlier visit has left shows until the answer comes, and if none does. */
export function useContestList<Row>(
  request: () => RequestAction<object>,
  api: ApiState,
  rows: Row[],
): Paging<Row> {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(request()), [dispatch, request]);

  return {
    rows,
    isLoading: api.pending && !api.fetched,
    hasFailed: api.error,
    reload: () => dispatch(request()),
  };
}
