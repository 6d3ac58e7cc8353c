import type {
  addNewProductRequest,
  getAllProductRequests,
  ProductRequest,
  searchProducts,
} from '../../src/api/catalogue';
import { productRecords } from '../catalogue/records';
import { filtersFor, goodsCalled, recentSearchesOf, rememberSearch } from '../catalogue/search';
import { defineBook } from '../ledger';
import { daysAgo, now } from '../neighbourhood/days';
import { sayTo } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { requiredText, textOf } from './input';

/** By the leader's phone, the oldest first. */
const productRequests = defineBook<Record<string, ProductRequest[]>>('productRequests', () => ({
  [leaderPhones.approved]: [
    { id: 1, request_product: 'बाजरे का आटा, 5 किलो', created_at: daysAgo(23) },
    { id: 2, request_product: 'Steel lunch box, 3 tiers', created_at: daysAgo(6) },
  ],
}));

export const searchRoutes: ApiRoute[] = [
  get<typeof searchProducts>('/leader/search/products').answer((call) => {
    const { ledger, origin } = call;
    const { phone, record } = signedInLeader(call);
    const say = sayTo(record);
    const term = textOf(call.query.searchTerm);
    const searchResults = productRecords(goodsCalled(term), { say, origin, ledger });
    if (searchResults.length > 0) rememberSearch(ledger, phone, term);
    return {
      searchResults,
      filters: filtersFor(searchResults, say),
      recentSearches: recentSearchesOf(ledger, phone),
    };
  }),

  get<typeof getAllProductRequests>('/leader/request-product').answer((call) =>
    [...(call.ledger.open(productRequests)[signedInLeader(call).phone] ?? [])].reverse(),
  ),
  post<typeof addNewProductRequest>('/leader/add-request-product').answer((call) => {
    const { phone, record } = signedInLeader(call);
    const { requestProduct } = call.body;
    requiredText(requestProduct, sayTo(record)('सामान का नाम लिखें', 'Write the name of the item'));
    const book = call.ledger.open(productRequests);
    const id = Object.values(book).flat().length + 1;
    const request = { id, request_product: String(requestProduct), created_at: now() };
    book[phone] ??= [];
    book[phone].push(request);
    return { success: true };
  }),
];
