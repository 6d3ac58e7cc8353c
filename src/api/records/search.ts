import type { ProductRecord } from './product';

export type FilterCondition = {
  /** The name of a product's field. */
  key?: string;
  operator?: 'equals' | 'greaterThan' | 'greaterThanEquals' | 'lessThan' | 'lessThanEquals';
  value?: unknown;
};

export type ConditionSet = { and?: FilterCondition[] | null; or?: FilterCondition[] | null };

/** A tab above the results. The app applies its conditions itself. */
export type SearchFilter = { filterText?: string; filterJson?: ConditionSet | null };

export type SearchReply = {
  searchResults?: ProductRecord[];
  filters?: SearchFilter[];
  recentSearches?: string[];
};
