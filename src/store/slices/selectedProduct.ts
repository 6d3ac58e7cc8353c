/*
 * Holds the product being ordered, with its quantity, payment mode, subscription flag and address.
 * Asking for a product drops the old one and sets the quantity to 0, and the answer sets it to 1,
 * so a step taken in between is overwritten. The payment mode, subscription flag and address
 * outlive a change of product and return to their starting values only on a full reset.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ProductRecord } from '@/api/records/product';
import type { Id, OpenRecord } from '@/api/reply';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';

export type SelectedProductState = {
  /**
   * Null until details arrive, and again from the moment another product is asked for.
   */
  currentProductDetail: ProductRecord | null;
  quantity: number;
  paymentMode: string;
  suscribed: boolean;
  userAddress: OpenRecord;
};

const initialState: SelectedProductState = {
  currentProductDetail: null,
  quantity: 0,
  paymentMode: 'COD',
  suscribed: false,
  userAddress: {},
};

/**
 * The id is not kept in this state; the action only clears the product and its quantity.
 */
export const getSelectedProductRequest = createAction<Id>(types.GET_PRODUCT_DETAILS_REQUEST);
export const getSelectedProductSuccess = createAction<ProductRecord>(
  types.GET_PRODUCT_DETAILS_SUCCESS,
);
/** Takes the step, not the new quantity. */
export const updateProductQuantity = createAction<number | string>(types.UPDATE_PRODUCT_QUANTITY);
export const selectPaymentMode = createAction<string>(types.SELECT_PAYMENT_MODE);
export const isSuscribed = createAction<boolean>(types.IS_SUSCRIBED);
export const updateUserAddress = createAction<OpenRecord>(types.SET_ADDRESS_OF_USER);
export const resetSelectedProduct = createAction(types.RESET_SELECTED_PRODUCT_STATE);

/**
 * The quantity step is turned into text and parsed in base 10, so '2' on top of 1 gives 3 rather
 * than '12'. Text without leading digits parses to NaN, which becomes 0 and leaves the quantity as
 * it was.
 */
export const selectedProduct = classicSlice(initialState, (builder) =>
  builder
    .addCase(getSelectedProductRequest, (state) => ({
      ...state,
      currentProductDetail: null,
      quantity: 0,
    }))
    .addCase(getSelectedProductSuccess, (state, { payload }) => ({
      ...state,
      currentProductDetail: payload,
      quantity: 1,
    }))
    .addCase(updateProductQuantity, (state, { payload }) => ({
      ...state,
      quantity: state.quantity + (parseInt(String(payload), 10) || 0),
    }))
    .addCase(selectPaymentMode, (state, { payload }) => ({ ...state, paymentMode: payload }))
    .addCase(isSuscribed, (state, { payload }) => ({ ...state, suscribed: payload }))
    .addCase(updateUserAddress, (state, { payload }) => ({ ...state, userAddress: payload }))
    .addCase(resetSelectedProduct, () => initialState),
);
