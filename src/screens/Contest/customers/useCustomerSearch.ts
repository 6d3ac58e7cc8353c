import { useEffect, useEffectEvent, useState } from 'react';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { contestSearchTerm } from '@/api/contests';
import { recordOf } from '@/api/outcome';
import type { ContestSearchResult } from '@/api/records/contest';
import type { Id } from '@/api/reply';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';

import { trackTaskEvent } from './taskEvents';

const SHORTEST_TERM = 2;
const PAUSE_MS = 400;

export type Search = { found?: ContestSearchResult; hasFailed: boolean; isLoading: boolean };

/** Customers that were found stay on view until the next answer has come, or has failed. */
export function useCustomerSearch(contest_id: Id) {
  const [query, setQuery] = useState('');
  const [answer, setAnswer] = useState<{ searchTerm: string; found?: ContestSearchResult }>();
  const ask = useLatestQuestion();
  const searchTerm = query.trim();
  const isSearching = searchTerm.length >= SHORTEST_TERM;
  const isLoading = answer?.searchTerm !== searchTerm;
  const search: Search = {
    found: answer?.found,
    isLoading,
    hasFailed: !isLoading && !answer.found,
  };

  async function find() {
    const isWanted = ask();
    const found = await contestSearchTerm({ contest_id, searchTerm })
      .then(recordOf)
      .catch(() => undefined);
    if (!isWanted()) return;
    setAnswer({ searchTerm, found });
    if (found) trackTaskEvent(CONTEST_EVENTS.CUSTOMER_NAME_SEARCH, { searchTerm });
  }

  const findNow = useEffectEvent(find);
  useEffect(() => {
    if (!isSearching) return;
    const timer = setTimeout(() => void findNow(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isSearching, searchTerm]);

  return {
    query,
    setQuery,
    isSearching,
    search,
    retry() {
      setAnswer(undefined);
      void find();
    },
    clear() {
      // Drops the answer that is on its way.
      ask();
      setQuery('');
      setAnswer(undefined);
    },
  };
}
