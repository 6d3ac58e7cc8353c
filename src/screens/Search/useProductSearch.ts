/*
 * Holds the search term and works out the state of its answer. `handleQueryChange` stores a
 * question, the effect waits for a pause in typing and then fetches, and `take` stores the outcome
 * beside the question it belongs to. A successful reply also updates the recent searches and is
 * reported.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DISCOVERY_FLOW_EVENTS } from '@/analytics/eventGroups';
import { searchProducts } from '@/api/catalogue';
import { recordOf } from '@/api/outcome';
import type { ProductRecord } from '@/api/records/product';
import type { SearchFilter, SearchReply } from '@/api/records/search';
import { listOf, recordsIn } from '@/api/reply';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { updateRecentSearchData } from '@/store/slices/categories';
import { selectSelectedContact } from '@/store/slices/customer';

const DEBOUNCE_MS = 300;

type Question = { searchTerm: string; isKeyword: boolean };

export type Found = { products: ProductRecord[]; filters: SearchFilter[] };

export type SearchState = 'idle' | 'loading' | 'failed' | Found;

const isSearchable = (term: string) => term.length >= 3;

/**
 * A failure becomes undefined instead of a rejection, so `take` handles both outcomes.
 */
const fetchProducts = (term: string) =>
  searchProducts(term)
    .then(recordOf)
    .catch(() => undefined);

/**
 * The first three products are sent as r1 to r3; with two products there is no r3.
 */
function reportSearch({ searchTerm, isKeyword }: Question, products: ProductRecord[]) {
  const firstThree = products.slice(0, 3).map(({ sku_id }, at) => [`r${at + 1}`, sku_id]);
  trackEvent(DISCOVERY_FLOW_EVENTS.PRODUCT_SEARCHED, {
    search_term: searchTerm,
    keyword_clicked: isKeyword,
    ...Object.fromEntries(firstThree),
  });
}

export function useProductSearch() {
  const dispatch = useDispatch();
  const customer = useAppSelector(selectSelectedContact);
  const [question, setQuestion] = useState<Question>({ searchTerm: '', isKeyword: false });
  const [answer, setAnswer] = useState<{ question: Question; state: SearchState }>();
  const { searchTerm } = question;

  const take = useEffectEvent((reply?: SearchReply) => {
    if (!reply) return setAnswer({ question, state: 'failed' });
    const products = recordsIn(reply.searchResults);
    setAnswer({ question, state: { products, filters: recordsIn(reply.filters) } });
    dispatch(updateRecentSearchData([...listOf(reply.recentSearches)]));
    reportSearch(question, products);
  });

  useEffect(() => {
    if (!isSearchable(question.searchTerm)) return;
    let isWanted = true;
    const timer = setTimeout(
      () => void fetchProducts(question.searchTerm).then((reply) => isWanted && take(reply)),
      DEBOUNCE_MS,
    );
    // Runs at each new question and on unmount. Clearing the timer stops a search not yet sent,
    // and the flag drops the reply to one that was.
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [question]);

  /** Also with the same text it searches again. */
  function handleQueryChange(text: string, isKeyword = false) {
    // A new object each time, so the effect runs even if the text is the same.
    setQuestion({ searchTerm: text, isKeyword });
    if (customer && isSearchable(text)) dispatch(viewCartLiteRequest(customer));
  }

  const unanswered: SearchState = isSearchable(searchTerm) ? 'loading' : 'idle';
  // Compared by identity: a new question leaves the old answer behind in the same render, with no
  // reset and no moment of outdated results.
  const state = answer?.question === question ? answer.state : unanswered;
  return { searchTerm, state, handleQueryChange };
}

export type ProductSearch = ReturnType<typeof useProductSearch>;
