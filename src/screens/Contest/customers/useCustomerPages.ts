import { useEffect, useEffectEvent } from 'react';

import type { ContestCustomer } from '@/api/records/contest';
import type { Id } from '@/api/reply';
import type { Paging } from '@/behaviour/usePaging';
import { useAppSelector, useDispatch } from '@/store/hooks';

import { CUSTOMER_LISTS, type CustomerListName, PAGE_SIZE } from '../effects';
import { useOwnContest } from '../useOwnContest';

type Options = {
  /** How many customers the whole list has. */
  total: number;
  isDrawn?: (customer: ContestCustomer) => boolean;
};

const always = () => true;

/** One of the store's two customer lists, for as long as it is that of the given contest. */
export function useCustomerPages(
  list: CustomerListName,
  contest_id: Id,
  { total, isDrawn = always }: Options,
): Paging<ContestCustomer> {
  const { request, selectEntity, setLoadingMore, selectLoadingMore } = CUSTOMER_LISTS[list];
  const dispatch = useDispatch();
  const { data, api } = useAppSelector(selectEntity);
  const isLoadingMore = useAppSelector(selectLoadingMore);
  const ask = (offset: number, replace = false) =>
    dispatch(request.pending({ contest_id, limit: PAGE_SIZE, offset, replace }));
  const asked = useOwnContest(list, contest_id, (isAgain) => ask(0, isAgain));

  const { contestLeaderCustomers: held, lastAdded = 0 } = data;
  const hasEnded = lastAdded === 0 || held.length >= total;
  const canGrow = !!asked && !api.pending && !hasEnded;

  function loadMore() {
    if (!canGrow) return;
    dispatch(setLoadingMore(true));
    ask(held.length);
  }

  // A page that adds no row moves no end, so the list would never ask for the next.
  const isStuck = canGrow && !api.error && !held.slice(-lastAdded).some(isDrawn);
  const goOn = useEffectEvent(loadMore);
  useEffect(() => {
    if (isStuck) goOn();
  }, [isStuck, held]);

  const isStarting = !asked || (api.pending && !asked.offset && !asked.replace);
  const rows = isStarting ? [] : held.filter(isDrawn);
  return {
    rows,
    isLoading: isStarting || (rows.length === 0 && api.pending),
    hasFailed: !isStarting && rows.length === 0 && api.error,
    isLoadingMore,
    moreFailed: api.error && !!asked?.offset,
    hasEnded,
    loadMore,
    reload: () => ask(0),
  };
}
