/*
 * Keeps the catalogue's product pages by category, with a count and an offset beside each list,
 * and also the product requests and the out-of-stock SKUs. Request actions raise a loading flag,
 * and success or failure lowers it. Category data is written and read under the same space-free
 * key, so the success creator and the selector must go on sharing one key function. A new answer
 * replaces the whole list held for its category, so a caller loading a further page has to pass
 * the joined list.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ProductRequest } from '@/api/catalogue';
import type { ProductRecord } from '@/api/records/product';
import type { Id, OpenRecord } from '@/api/reply';

import * as types from '../actionTypes';
import { type Reload, showsSpinner } from '../reload';
import { actionWith, classicSlice } from '../slice';

type OosSku = { sku_id: Id };
type ByCategory<Value> = Record<string, Value>;

export type ProductsState = {
  productList: ByCategory<ProductRecord[]>;
  /**
   * Undefined when the answer carried no count; that also overwrites a count held before.
   */
  numberOfProducts: ByCategory<number | undefined>;
  offset: ByCategory<number>;
  /**
   * One flag for all categories, not one for each key.
   */
  isFetchingProducts: boolean;
  productRequests: ProductRequest[];
  isFetchingProductRequests: boolean;
  /**
   * Stays set until the product requests are asked for again; resetting them empties the list but
   * leaves this alone.
   */
  productRequestsFailed: boolean;
  oosProducts: OosSku[];
};

const initialState: ProductsState = {
  productList: {},
  numberOfProducts: {},
  offset: {},
  isFetchingProducts: false,
  productRequests: [],
  isFetchingProductRequests: false,
  productRequestsFailed: false,
  oosProducts: [],
};

type ProductPageRequest = Reload & {
  catName?: string;
  offsetValue?: number;
  limit?: number;
  fromScreen?: string;
  category?: OpenRecord;
};

/**
 * Takes out plain spaces only: 'Hair Oil' becomes 'HairOil', so both spellings lead to the same
 * entry.
 */
const categoryKey = (catName: string) => catName.replaceAll(' ', '');

export const getProductRequest = createAction<ProductPageRequest>(types.GET_PRODUCT_REQUEST);
export const getProductSuccess = actionWith(
  types.GET_PRODUCT_SUCCESS,
  (catName: string, loaded: { products: ProductRecord[]; count?: number; offset: number }) => {
    // The computed key makes three maps of one entry each. The reducer spreads them over the held
    // maps, which is why the other categories survive.
    const key = categoryKey(catName);
    return {
      products: { [key]: loaded.products },
      productCount: { [key]: loaded.count },
      offset: { [key]: loaded.offset },
    };
  },
);
export const getProductFailure = createAction(types.GET_PRODUCT_FAILURE);
export const fetchRequestForProductRequest = createAction(types.FETCH_REQUEST_FOR_PRODUCT_REQUEST);
export const fetchRequestForProductSuccess = actionWith(
  types.FETCH_REQUEST_FOR_PRODUCT_SUCCESS,
  (productRequests: ProductRequest[]) => ({ productRequests }),
);
export const fetchRequestForProductFailure = createAction(types.FETCH_REQUEST_FOR_PRODUCT_FAILURE);
export const resetProductRequests = createAction(types.RESET_PRODUCT_REQUESTS);
/**
 * Changes nothing in this slice: the SKUs held so far stay until the success action replaces them.
 */
export const requestForOosSkus = createAction(types.GET_OOS_SKUS_REQUEST);
export const getOosSkusSuccess = createAction<OosSku[]>(types.GET_OOS_SKUS_SUCCESS);

export const products = classicSlice(initialState, (builder) =>
  builder
    .addCase(getProductRequest, (state, { payload }) => ({
      ...state,
      isFetchingProducts: showsSpinner(payload),
    }))
    .addCase(getProductSuccess, (state, action) => ({
      ...state,
      productList: { ...state.productList, ...action.products },
      numberOfProducts: { ...state.numberOfProducts, ...action.productCount },
      offset: { ...state.offset, ...action.offset },
      isFetchingProducts: false,
    }))
    .addCase(getProductFailure, (state) => ({ ...state, isFetchingProducts: false }))
    .addCase(fetchRequestForProductRequest, (state) => ({
      ...state,
      isFetchingProductRequests: true,
      productRequestsFailed: false,
    }))
    .addCase(fetchRequestForProductSuccess, (state, { productRequests }) => ({
      ...state,
      productRequests,
      isFetchingProductRequests: false,
    }))
    .addCase(fetchRequestForProductFailure, (state) => ({
      ...state,
      isFetchingProductRequests: false,
      productRequestsFailed: true,
    }))
    .addCase(resetProductRequests, (state) => ({ ...state, productRequests: [] }))
    .addCase(getOosSkusSuccess, (state, { payload }) => ({ ...state, oosProducts: payload })),
);

type Root = { products: ProductsState };

/**
 * One shared array, so a category without a list gives the same reference on every call. A fresh
 * [] would look like a change to a component that compares by reference.
 */
const NO_PRODUCTS: ProductRecord[] = [];

export const selectProducts = (state: Root) => state.products;

export const selectOosProducts = (state: Root) => state.products.oosProducts;

/**
 * An empty result can mean that the category was never loaded or that it was loaded without
 * products.
 */
export const selectCategoryProducts = (state: Root, catName: string) =>
  state.products.productList[categoryKey(catName)] ?? NO_PRODUCTS;

/** The leader has asked to be told when this SKU is back in stock. */
export const selectIsOosNotified = (state: Root, skuId: Id) =>
  state.products.oosProducts.some((sku) => String(sku.sku_id) === String(skuId));
