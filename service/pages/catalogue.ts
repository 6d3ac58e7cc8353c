/*
 * Builds the product lists: the whole shop, the best deals, two short excerpts and one list for
 * each category and sub-category. Which products belong to a list, and in what order, is settled
 * once when the module loads; their records, words and share texts are made for each reader by
 * productList. The excerpts link to the longer lists by id.
 */
import { productPictureAddress } from '../catalogue/pictures/routes';
import { productRecord, productTemplate } from '../catalogue/records';
import { allSkus, categories, goodsOn, type Sku } from '../catalogue/shelves';
import { termsOf } from '../catalogue/terms';
import { type Entry, linkToPage } from './entry';
import { shared } from './fields';

/** Every size of every product: the longest list there is. */
export const WHOLE_SHOP_LIST = 1000;
export const BEST_DEALS_LIST = 1010;
const FIRST_SHELF_LIST = 1100;
const ROWS_IN_A_BLOCK = 3;

/**
 * The position in this array becomes part of the list's id: the first category is 1100 and its
 * first shelf 1101. A shelf added in the middle moves the ids of all that follow.
 */
const listedShelves = categories.flatMap((category) => [category, ...category.shelves]);

/** The id of the list of a category or a sub-category, such as "groceries/spices". */
export function shelfList(url: string) {
  const index = listedShelves.findIndex((shelf) => shelf.url === url);
  // shelfList also runs while catalogueEntries is built, so an unknown url there stops the module
  // from loading.
  if (index < 0) throw new Error(`There is no shelf "${url}".`);
  return FIRST_SHELF_LIST + index;
}

type List = Omit<Entry, 'content'> & {
  title: [hindi: string, english: string];
  skus: Sku[];
  /** Makes it a short vertical block, whose "view all" opens that list. */
  excerptOf?: number;
};

const productList = ({ title, skus, excerptOf, ...entry }: List): Entry => ({
  ...entry,
  content(reader) {
    const name = reader.say(...title);
    const invitation = reader.say('मेरी दुकान पर कम दाम में', 'at low prices in my shop');
    // An excerpt shows at most three rows and links to the longer list, while a full list links to
    // itself.
    const shown = excerptOf ? skus.slice(0, ROWS_IN_A_BLOCK) : skus;
    return {
      type: 'SKU_LIST',
      pl_title: name,
      cx_title: name,
      title_ref: title[1],
      horizontal: !excerptOf,
      products: shown.map((sku) => productRecord(sku, reader)),
      shareSkuTemplates: { PL: { template: productTemplate(reader.say) } },
      ...linkToPage(excerptOf ?? entry.id),
      ...shared(
        reader,
        `*${name}*: ${invitation}`,
        skus[0] && productPictureAddress(reader.origin, skus[0]),
      ),
    };
  },
});

/**
 * Takes the first size of each product, so skus must run from small to large for the name to hold.
 * The slice lets a product without sizes pass as nothing.
 */
const smallestOn = (url: string) => goodsOn(url).flatMap(({ skus }) => skus.slice(0, 1));

const shareOff = (sku: Sku) => termsOf(sku).saving / sku.mrp;

/**
 * A deal needs a quarter off and an mrp of at least 100, but the order goes by money saved: 100
 * off 400 stands before 60 off 120.
 */
const bestDeals = allSkus
  .filter((sku) => shareOff(sku) >= 0.25 && sku.mrp >= 100)
  .sort((one, other) => termsOf(other).saving - termsOf(one).saving);

// Neighbouring rows are different products: the other brands and sizes follow further down.
const roundOf = (sku: Sku) => sku.goods.skus.indexOf(sku) * 10 + sku.goods.turn;
/**
 * The copy protects allSkus, because sort works in place. The third size of a product with turn 2
 * gets 2 * 10 + 2 = 22.
 */
const wholeShop = [...allSkus].sort((one, other) => roundOf(one) - roundOf(other));

/**
 * Shelves not named here get no place on the Home feed.
 */
const HOME_PLACES: Record<string, number> = {
  'fruit-and-vegetables': 50,
  'snacks-and-drinks': 70,
  'home-care': 80,
};

export const catalogueEntries: Entry[] = [
  productList({ id: WHOLE_SHOP_LIST, title: ['सारा सामान', 'All products'], skus: wholeShop }),
  { id: 1001, home: 46, showcase: true, content: () => ({ type: 'CATEGORIES' }) },
  { id: 1002, home: 99, showcase: true, content: () => ({ type: 'PL_NON_INVENTORY_SKU_LIST' }) },
  productList({
    id: BEST_DEALS_LIST,
    home: 30,
    showcase: true,
    title: ['आज की सबसे बड़ी बचत', "Today's best deals"],
    skus: bestDeals,
  }),
  productList({
    id: 1011,
    home: 60,
    showcase: true,
    title: ['महीने का राशन', 'Monthly groceries'],
    skus: smallestOn('groceries').filter((_, index) => index % 5 === 0),
    excerptOf: shelfList('groceries'),
  }),
  productList({
    id: 1012,
    home: 90,
    title: ['सारा सामान', 'All products'],
    skus: categories.flatMap(({ url }) => smallestOn(url).slice(-1)),
    excerptOf: WHOLE_SHOP_LIST,
  }),
  ...listedShelves.map(({ hi, en, url }) =>
    productList({
      id: shelfList(url),
      home: HOME_PLACES[url],
      title: [hi, en],
      skus: smallestOn(url),
    }),
  ),
];
