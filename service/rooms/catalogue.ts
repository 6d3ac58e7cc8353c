/*
 * Answers for the categories, product lists, product pages and shop supplies, and keeps the list
 * of SKUs each leader is waiting for. Most answers are built for a shopper, which bundles the
 * language, the origin of the call and the ledger. Category listings make do without a signed-in
 * leader, while the remaining routes ask for one. The same tree and keyword groups also go into
 * the boot parameters, so a change to them shows in both places.
 */
import type {
  getAllCategories,
  getAllOosSkus,
  getAllPrimaryCategoriesWithProductTypes,
  getLeaderCustomSkuList,
  getProductByCategory,
  getProductFullDetails,
  getSuggestedProducts,
  notifyForOOS,
} from '../../src/api/catalogue';
import { categoryTree, searchTags } from '../catalogue/categories';
import { productDetails, suggestionsFor } from '../catalogue/details';
import { productRecords, type Shopper } from '../catalogue/records';
import { recentSearchesOf } from '../catalogue/search';
import { goodsOn, skuById, skuBySlug } from '../catalogue/shelves';
import { shopSupplies } from '../catalogue/shopSupplies';
import { defineBook } from '../ledger';
import { sayTo } from '../neighbourhood/language';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { pageOf } from './input';

/** By the leader's phone: the SKUs whose return they want to hear of. */
const awaitedSkus = defineBook<Record<string, string[]>>('awaitedSkus', () => ({}));

/**
 * The default is used when no leader is passed. Without one signed in, the language is chosen from
 * an undefined record, and the category listings still work.
 */
const shopperOf = (call: Call, leader = leaderIfSignedIn(call)): Shopper => ({
  say: sayTo(leader?.record),
  origin: call.origin,
  ledger: call.ledger,
});

/**
 * Passing the leader explicitly replaces the lenient default with the lookup that demands a
 * sign-in.
 */
const signedInShopper = (call: Call) => shopperOf(call, signedInLeader(call));

// No message: the app has a page of its own for a product that is gone.
const askedSku = ({ params }: Call) => skuBySlug(params.slug ?? '') ?? refuse(400, '');

/**
 * A visitor who is not signed in has no phone, so the recent searches are then asked for with
 * undefined.
 */
const keywordGroups = (call: Call) =>
  searchTags(shopperOf(call), recentSearchesOf(call.ledger, leaderIfSignedIn(call)?.phone));

/** The catalogue's share of the boot parameters. */
export const catalogueParameters = (call: Call) => ({
  fullCategoryList: { result: categoryTree(shopperOf(call)) },
  categoryList: keywordGroups(call),
});

export const catalogueRoutes: ApiRoute[] = [
  get<typeof getAllCategories>('/products/all-category-listing').answer((call) => ({
    categories: categoryTree(shopperOf(call)),
    sharingLink: leaderIfSignedIn(call)?.record.app_share_app_link,
  })),
  get<typeof getAllPrimaryCategoriesWithProductTypes>('/products/get-category-list').answer(
    (call) => keywordGroups(call),
  ),

  get<typeof getProductByCategory>('/leader/products-by-category/*url').answer((call) => {
    // The count in the reply is that of the whole list, not of the page: 12 products with a limit
    // of 3 give three records and a count of 12.
    const goods = goodsOn(call.params.url ?? '');
    // The page is cut before the records are built, so records are made only for the products that
    // are sent.
    const page = pageOf(goods, call.query);
    return { result: productRecords(page, signedInShopper(call)), count: goods.length };
  }),

  get<typeof getProductFullDetails>('/products/single-product-detail/:slug').answer((call) =>
    productDetails(askedSku(call), signedInShopper(call), signedInLeader(call).record),
  ),
  get<typeof getSuggestedProducts>('/products/popular-product/:slug').answer((call) =>
    productRecords(suggestionsFor(askedSku(call)), signedInShopper(call)),
  ),

  post<typeof getLeaderCustomSkuList>('/leader/get-leader-custom-sku-list').answer((call) => ({
    skus: shopSupplies(signedInShopper(call)),
  })),

  get<typeof getAllOosSkus>('/leader/get-oos-sku').answer((call) => {
    // A leader who has asked for nothing has no entry in the book, and gets an empty list.
    const ids = call.ledger.open(awaitedSkus)[signedInLeader(call).phone] ?? [];
    return { result: ids.map((sku_id) => ({ sku_id })) };
  }),
  post<typeof notifyForOOS>('/leader/notify-for-oos').answer((call) => {
    const { phone, record } = signedInLeader(call);
    // The id is taken from the SKU that was found and not from the body. A number and its text
    // form are thus stored alike, which the set below needs to recognise a repeat.
    const { id } =
      skuById(call.body.sku_id) ??
      refuse(400, sayTo(record)('यह सामान नहीं मिला', 'This product was not found'));
    const awaited = call.ledger.open(awaitedSkus);
    // A set made from undefined is empty, so a first request needs no case of its own. Repeats
    // vanish and the order of asking is kept.
    awaited[phone] = [...new Set(awaited[phone]).add(id)];
    return { success: true };
  }),
];
