/*
 * Keeps the category list with its slugs, and the tag groups and texts for searching. The reducer
 * also writes the category reply to the device, so handling that action has an effect beyond the
 * state. A search reply replaces the groups and both texts together; recent searches are then put
 * into one of its groups, so they have no place until a reply has brought that group.
 */
import { createAction } from '@reduxjs/toolkit';

import type { AllCategories } from '@/api/records/boot';
import type { SearchTagGroup, SearchTags } from '@/api/records/category';
import { setText } from '@/platform/storage';

import * as types from '../actionTypes';
import { type SluggedCategory, withSlugs } from '../categorySlugs';
import { actionWith, classicSlice } from '../slice';

export type CategoriesState = {
  allCategories: SluggedCategory[];
  /**
   * Undefined after a search reply without tags; `selectSearchTagGroups` turns that into an empty
   * list.
   */
  categoriesWithProductTypes?: SearchTagGroup[];
  searchInputPlaceholder?: string;
  searchNoProductFoundMessage?: string;
};

const initialState: CategoriesState = {
  allCategories: [],
  categoriesWithProductTypes: [],
  searchInputPlaceholder: '',
  searchNoProductFoundMessage: '',
};

export const getAllCategories = createAction(types.GET_ALL_CATEGORIES);
export const getAllCategoriesSuccess = createAction<AllCategories>(
  types.GET_ALL_CATEGORIES_SUCCESS,
);
export const getAllPrimaryCategoriesWithProductTypesRequest = createAction(
  types.GET_ALL_PRIMARY_CATEGORIES_WITH_PRODUCT_TYPES_REQUEST,
);
/**
 * The fields lie on the action itself, not under `payload`, and the reducer reads them there. A
 * null reply makes all three undefined, which overwrites what was held.
 */
export const gegetAllPrimaryCategoriesWithProductTypesSuccess = actionWith(
  types.GET_ALL_PRIMARY_CATEGORIES_WITH_PRODUCT_TYPES_SUCCESS,
  (reply?: SearchTags | null) => ({
    categoriesWithProductTypes: reply?.tags,
    searchInputPlaceholder: reply?.input_placeholder,
    searchNoProductFoundMessage: reply?.no_products_found_message,
  }),
);
/**
 * Without an argument the payload is an empty list, which clears the recent searches.
 */
export const updateRecentSearchData = createAction(
  types.UPDATE_RECENT_SEARCH_DATA,
  (tags: unknown[] = []) => ({ payload: tags }),
);

export const categories = classicSlice(initialState, (builder) =>
  builder
    .addCase(getAllCategoriesSuccess, (state, { payload }) => {
      // Not awaited, since a reducer must return its state at once. The reply is stored as it
      // came, without slugs, and also when it has no list.
      void setText('products_category', JSON.stringify(payload));
      const allCategories = payload.categories?.map((one) => withSlugs(one, payload.sharingLink));
      // A missing list keeps the held categories, while an empty one replaces them.
      return allCategories ? { ...state, allCategories } : state;
    })
    .addCase(gegetAllPrimaryCategoriesWithProductTypesSuccess, (state, action) => ({
      ...state,
      categoriesWithProductTypes: action.categoriesWithProductTypes,
      searchInputPlaceholder: action.searchInputPlaceholder,
      searchNoProductFoundMessage: action.searchNoProductFoundMessage,
    }))
    .addCase(updateRecentSearchData, (state, { payload }) => {
      // The payload replaces the group's tags and isn't added to them; the other groups keep their
      // references.
      const categoriesWithProductTypes = state.categoriesWithProductTypes?.map((group) =>
        group.id === 'recent-searches' ? { ...group, tags: payload } : group,
      );
      return categoriesWithProductTypes ? { ...state, categoriesWithProductTypes } : state;
    }),
);

type Root = { categories: CategoriesState };

/**
 * One shared array, so that the selector gives the same reference each time and its subscribers
 * don't render again for a new empty list.
 */
const NO_GROUPS: SearchTagGroup[] = [];

export const selectSearchTagGroups = (state: Root) =>
  state.categories.categoriesWithProductTypes ?? NO_GROUPS;
