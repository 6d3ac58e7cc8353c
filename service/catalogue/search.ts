import type { ProductRecord } from '../../src/api/records/product';
import type { FilterCondition, SearchFilter } from '../../src/api/records/search';
import { defineBook, type Ledger } from '../ledger';
import type { Say } from '../neighbourhood/language';
import { allGoods, fullName, type Goods } from './shelves';

const MOST_RESULTS = 60;
const FILTERS_FROM = 6;
const MOST_RECENT = 8;

const wordsOf = (text: string) =>
  text
    .normalize()
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);

/** What has every word of the term in its name or brand. Whole words come before parts of words. */
export function goodsCalled(term: string): Goods[] {
  const asked = wordsOf(term);
  if (asked.length === 0) return [];
  return allGoods
    .map((goods) => ({
      goods,
      words: wordsOf(`${fullName(goods, 'hi')} ${fullName(goods, 'en')}`),
    }))
    .filter(({ words }) => asked.every((part) => words.some((word) => word.includes(part))))
    .map(({ goods, words }) => ({ goods, misses: asked.filter((one) => !words.includes(one)) }))
    .sort((one, other) => one.misses.length - other.misses.length)
    .slice(0, MOST_RESULTS)
    .map(({ goods }) => goods);
}

/** Tabs for a long answer, split at its middle price so that they have something to show. */
export function filtersFor(products: ProductRecord[], say: Say): SearchFilter[] {
  if (products.length < FILTERS_FROM) return [];
  const prices = products.map((one) => Number(one.price_tl_single_buy)).sort((a, b) => a - b);
  const value = Math.ceil((prices[Math.floor((prices.length - 1) / 2)] ?? 0) / 10) * 10;
  const tab = (filterText: string, ...and: FilterCondition[]) => ({
    filterText,
    filterJson: { and },
  });
  const key = 'price_tl_single_buy';

  return [
    tab(say('सभी', 'All')),
    tab(say(`₹${value} तक`, `Up to ₹${value}`), { key, operator: 'lessThanEquals', value }),
    ...(prices.some((price) => price > value)
      ? [tab(say(`₹${value} से ऊपर`, `Above ₹${value}`), { key, operator: 'greaterThan', value })]
      : []),
    tab(say('स्टॉक में', 'In stock'), { key: 'product_status', operator: 'equals', value: 'Active' }),
  ];
}

/** By the leader's phone, the newest first. */
const recentSearches = defineBook<Record<string, string[]>>('recentSearches', () => ({}));

export const recentSearchesOf = (ledger: Ledger, phone = '') => [
  ...(ledger.open(recentSearches)[phone] ?? []),
];

/** It takes the place of what was searched on the way, while it was being typed. */
export function rememberSearch(ledger: Ledger, phone: string, term: string) {
  const others = recentSearchesOf(ledger, phone).filter(
    (former) => !term.toLowerCase().startsWith(former.toLowerCase()),
  );
  ledger.open(recentSearches)[phone] = [term, ...others].slice(0, MOST_RECENT);
}
