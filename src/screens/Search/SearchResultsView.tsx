/*
 * Chooses what stands below the search bar. The order of the checks matters: once loading, failed
 * and idle are ruled out, `state` can only be the found products and filters, which are spread
 * into `FoundProducts`.
 */
import { useState } from 'react';

import { recordsIn } from '@/api/reply';
import { ProductCardSkeletons } from '@/components/product/ProductCardSkeleton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectSearchTagGroups } from '@/store/slices/categories';
import { selectSyncStatus } from '@/store/slices/configReducer';

import { FoundProducts } from './FoundProducts';
import { KeywordGroups } from './KeywordGroups';
import type { ProductSearch } from './useProductSearch';

/** Taken once, as soon as there are any: no keyword moves while the screen is open. */
function useKeywordGroups() {
  const stored = recordsIn(useAppSelector(selectSearchTagGroups));
  const [groups, setGroups] = useState(stored);
  // Setting state during render makes React render again at once. It can't loop, as the groups are
  // no longer empty after the first time.
  if (groups.length === 0 && stored.length > 0) setGroups(stored);
  return groups;
}

export function SearchResultsView({ search }: { search: ProductSearch }) {
  const { state, searchTerm, handleQueryChange } = search;
  const groups = useKeywordGroups();
  const isSyncing = useAppSelector(selectSyncStatus) === STATE_STATUS.FETCHING;

  // A running sync hides even an answer that is already there.
  if (isSyncing || state === 'loading') return <ProductCardSkeletons count={4} />;
  // The retry keeps the term but counts as typed, even if a keyword started the search.
  if (state === 'failed') return <FailedLoad onRetry={() => handleQueryChange(searchTerm)} />;
  if (state === 'idle') {
    return <KeywordGroups groups={groups} onKeyword={(word) => handleQueryChange(word, true)} />;
  }
  return <FoundProducts query={searchTerm} {...state} />;
}
