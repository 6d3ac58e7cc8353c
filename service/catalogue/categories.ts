/*
 * Turns the shelves into the records that the app's category menu and search page read. Both start
 * from `shelfRecord`, which gives a shelf its id, names, address and picture. Names follow the
 * reader's language through the shopper's `say`, and picture addresses start with the shopper's
 * origin.
 */
import type { BootCategory } from '../../src/api/records/boot';
import type { SearchTags } from '../../src/api/records/category';
import { productPictureAddress } from './pictures/routes';
import type { Shopper } from './records';
import { categories, goodsOn, type Shelf } from './shelves';

const CHIP_COLOURS = [
  ['#FFF7E6', '#FFE7B3'],
  ['#EEF9F0', '#CDEFD6'],
  ['#FFF0F3', '#FFD6DF'],
  ['#EDF5FF', '#D0E5FF'],
  ['#F6F0FF', '#E3D5FB'],
];

function shelfRecord({ id, hi, en, url }: Shelf, { say, origin }: Shopper) {
  // A shelf is shown by the first pack of its first goods. With no goods, `c_img` stays undefined.
  const shown = goodsOn(url)[0]?.skus[0];
  const c_img = shown && productPictureAddress(origin, shown);
  // Links carry ids as text. Despite its name, `name_hi` is in the reader's language.
  return { c_id: String(id), name_hi: say(hi, en), name_en: en, c_url: url, c_img };
}

/**
 * Three levels deep: category, sub-category, product type. The last has its own field names and no
 * picture.
 */
export const categoryTree = (shopper: Shopper): BootCategory[] =>
  categories.map((category) => ({
    ...shelfRecord(category, shopper),
    sub_categories: category.shelves.map((sub) => ({
      ...shelfRecord(sub, shopper),
      producttype: sub.shelves.map(({ id, hi, en, url }) => ({
        c_id: String(id),
        producttype_name_hi: shopper.say(hi, en),
        producttype_url: url,
      })),
    })),
  }));

export function searchTags(shopper: Shopper, recentSearches: string[]): SearchTags {
  const { say } = shopper;
  const groups = categories.map((category, index) => {
    // The colours repeat after five: the sixth category, index 5, gets the first pair again.
    const [view_bg, text_bg] = CHIP_COLOURS[index % CHIP_COLOURS.length] ?? [];
    const { c_id: id, name_hi: title, c_img: icon } = shelfRecord(category, shopper);
    const types = category.shelves.flatMap((sub) => sub.shelves);
    // One product per type, so that a well-filled type doesn't crowd out the others.
    const firsts = types.flatMap(({ url }) => goodsOn(url).slice(0, 1));
    // The length is that of the name in the reader's language. A type whose first product has a
    // name of 24 or more gets no tag; the next product isn't tried.
    const tags = firsts.map(({ hi, en }) => say(hi, en)).filter((name) => name.length < 24);
    return { id, title, category_url: category.url, view_bg, text_bg, icon, tags };
  });
  return {
    tags: [
      {
        id: 'recent-searches',
        title: say('हाल की खोज', 'Recent searches'),
        view_bg: '#FFFFFF',
        tags: recentSearches,
      },
      ...groups,
    ],
    input_placeholder: say('सामान या ब्रांड खोजें', 'Search products and brands'),
    no_products_found_message: say('यह सामान नहीं मिला', 'No product was found'),
  };
}
