/*
 * Turns typing into place suggestions: the text changes at once, while the request waits for a
 * one-second pause and is dropped if a newer text has come since.
 */
import { useState } from 'react';

import { placesAutocomplete, type PlaceSuggestion } from '@/api/location';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';

import { useDebouncer } from './useDebouncer';

const SEARCH_AFTER_MS = 1000;

/**
 * Spaces at the ends don't count: ' ab ' trims to two characters and is not searched, 'abc' is.
 */
export const isSearchable = (query: string) => query.trim().length > 2;

export function usePlaceSearch() {
  const [query, setQuery] = useState('');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [isSearching, setSearching] = useState(false);
  const later = useDebouncer(SEARCH_AFTER_MS);
  const ask = useLatestQuestion();

  async function search(text: string, isWanted: () => boolean) {
    const reply = await ifAccepted(placesAutocomplete(text));
    // Asked again after the reply, since a newer text may have been typed while the request was
    // out.
    if (!isWanted()) return;
    const found = reply?.body?.predictions;
    if (Array.isArray(found)) setSuggestions(found);
    setSearching(false);
  }

  function type(text: string) {
    const isWanted = ask();
    setQuery(text);
    setSearching(isSearchable(text));
    if (text.trim() === '') setSuggestions([]);
    if (isSearchable(text)) later(() => isWanted() && search(text, isWanted));
  }

  return { query, suggestions, isSearching, type };
}
