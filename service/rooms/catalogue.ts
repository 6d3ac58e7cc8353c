import { categoryTree, searchTags } from '../catalogue/categories';
import { productDetails, suggestionsFor } from '../catalogue/details';
import { productRecords, type Shopper } from '../catalogue/records';
import { recentSearchesOf } from '../catalogue/search';
import { goodsOn, skuById, skuBySlug } from '../catalogue/shelves';
import { shopSupplies } from '../catalogue/shopSupplies';
import { defineBook } from '../ledger';
import { sayTo } from '../neighbourhood/language';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { get, post, refuse, type Call, type Route } from '../router';

/** By the leader's phone: the SKUs whose return they want to hear of. */
const awaitedSkus = defineBook<Record<string, string[]>>('awaitedSkus', () => ({}));

const shopperOf = (call: Call, leader = leaderIfSignedIn(call)): Shopper => ({
  say: sayTo(leader?.record),
  origin: call.origin,
  ledger: call.ledger,
});

const signedInShopper = (call: Call) => shopperOf(call, signedInLeader(call));

// No message: the app has a page of its own for a product that is gone.
const askedSku = ({ params }: Call) => skuBySlug(params.slug ?? '') ?? refuse(400, '');

const keywordGroups = (call: Call) =>
  searchTags(shopperOf(call), recentSearchesOf(call.ledger, leaderIfSignedIn(call)?.phone));

/** The catalogue's share of the boot parameters. */
export const catalogueParameters = (call: Call) => ({
  fullCategoryList: { result: categoryTree(shopperOf(call)) },
  categoryList: keywordGroups(call),
});

export const catalogueRoutes: Route[] = [
  get('/products/all-category-listing', (call) => ({
    categories: categoryTree(shopperOf(call)),
    sharingLink: leaderIfSignedIn(call)?.record.app_share_app_link,
  })),
  get('/products/get-category-list', (call) => keywordGroups(call)),

  get('/leader/products-by-category/*url', (call) => {
    const goods = goodsOn(call.params.url ?? '');
    const offset = Number(call.query.offset) || 0;
    const page = goods.slice(offset, offset + (Number(call.query.limit) || 10));
    return { result: productRecords(page, signedInShopper(call)), count: goods.length };
  }),

  get('/products/single-product-detail/:slug', (call) =>
    productDetails(askedSku(call), signedInShopper(call), signedInLeader(call).record),
  ),
  get('/products/popular-product/:slug', (call) =>
    productRecords(suggestionsFor(askedSku(call)), signedInShopper(call)),
  ),

  post('/leader/get-leader-custom-sku-list', (call) => ({
    skus: shopSupplies(signedInShopper(call)),
  })),

  get('/leader/get-oos-sku', (call) => {
    const ids = call.ledger.open(awaitedSkus)[signedInLeader(call).phone] ?? [];
    return { result: ids.map((sku_id) => ({ sku_id })) };
  }),
  post('/leader/notify-for-oos', (call) => {
    const { phone, record } = signedInLeader(call);
    const { id } =
      skuById(call.body.sku_id) ??
      refuse(400, sayTo(record)('यह सामान नहीं मिला', 'This product was not found'));
    const awaited = call.ledger.open(awaitedSkus);
    awaited[phone] = [...new Set(awaited[phone]).add(id)];
    return { success: true };
  }),
];
