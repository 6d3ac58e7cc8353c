import { getAllCategories, getAllPrimaryCategoriesWithProductTypes } from '@/api/catalogue';
import * as categories from '@/store/slices/categories';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

export const categoriesWatchers: EffectGroup = [
  latest(categories.getAllCategories, () =>
    load({ ask: getAllCategories, loaded: categories.getAllCategoriesSuccess }),
  ),
  latest(categories.getAllPrimaryCategoriesWithProductTypesRequest, () =>
    load({
      ask: getAllPrimaryCategoriesWithProductTypes,
      loaded: categories.gegetAllPrimaryCategoriesWithProductTypesSuccess,
    }),
  ),
];
