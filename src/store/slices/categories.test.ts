/*
 * Checks the slugs that categories get from the names they hold, the copy of the reply on the
 * device, and where recent searches are put. The slug test runs the same reply through two slices,
 * since both build a category list from it and must agree.
 */
import { getText } from '@/platform/storage';

import { stateAfter } from '../../../testing/state';
import {
  gegetAllPrimaryCategoriesWithProductTypesSuccess as searchTagsLoaded,
  getAllCategoriesSuccess,
  selectSearchTagGroups,
  updateRecentSearchData,
} from './categories';
import { successSyncUser } from './configReducer';

/**
 * The entry without a name must leave no gap between the two others in the slug.
 */
const producttype = [{ producttype_name_hi: 'सरसों' }, {}, { producttype_name_hi: 'सोया' }];
const reply = {
  sharingLink: 'shop',
  categories: [
    { id: 1, sub_categories: [{ name_hi: 'तेल', producttype }, { name_hi: '' }, { name_hi: 'घी' }] },
    { id: 2 },
  ],
};

// Each source is a function, so its state is built inside the test and not while the table is.
test.each([
  ['the category list', () => stateAfter(getAllCategoriesSuccess(reply)).categories.allCategories],
  ['the boot parameters', () => stateAfter(successSyncUser(reply)).configReducer.fullCategoryList],
])('categories from %s name what they hold, without the empty names', (_source, categories) => {
  expect(categories()).toMatchObject([
    {
      id: 1,
      sharingLink: 'shop',
      cat_slug: 'तेल, घी',
      sub_categories: [{ sub_cat_slug: 'सरसों, सोया' }, { sub_cat_slug: '' }, { sub_cat_slug: '' }],
    },
    { id: 2, sharingLink: 'shop', cat_slug: '', sub_categories: [] },
  ]);
});

test('the reply is kept on the device, and one without a list changes nothing', async () => {
  const loaded = getAllCategoriesSuccess(reply);
  const { categories } = stateAfter(loaded);
  // The read comes before the second reply is reduced, because the reducer would store that one
  // over the first.
  expect(JSON.parse((await getText('products_category')) ?? '')).toEqual(reply);
  expect(stateAfter(loaded, getAllCategoriesSuccess({})).categories).toEqual(categories);
});

const oil = ['oil'];
const popular = { id: 'popular', tags: [] };

// The searches fill the group with the id 'recent-searches'. Without such a group none is added,
// and missing tags read as an empty list.
test.each([
  [
    [popular, { id: 'recent-searches', tags: [] }],
    [popular, { id: 'recent-searches', tags: oil }],
  ],
  [[popular], [popular]],
  [undefined, []],
])('recent searches turn %j into %j', (tags, expected) => {
  expect(
    selectSearchTagGroups(stateAfter(searchTagsLoaded({ tags }), updateRecentSearchData(oil))),
  ).toEqual(expected);
});
