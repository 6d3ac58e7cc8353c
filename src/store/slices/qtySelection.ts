import { createAction } from '@reduxjs/toolkit';

import type { ProductRecord } from '@/api/records/product';
import type { Id } from '@/api/reply';

import { HIDE_QTY_SELECTOR, SET_DISPLAY_ID, SHOW_QTY_SELECTOR } from '../actionTypes';
import { classicSlice } from '../slice';

/** The variants of one product, and its `variant_identifier`. */
type Variants = { items: ProductRecord[]; identifier: string };

export type QtySelectionState = Variants & {
  visible: boolean;
  /** The SKU of the variant last picked in the sheet. */
  displayId: Id;
};

const initialState: QtySelectionState = {
  visible: false,
  items: [],
  identifier: '',
  displayId: '',
};

export const showBottomSheet = createAction<Variants>(SHOW_QTY_SELECTOR);
export const hideBottomSheet = createAction(HIDE_QTY_SELECTOR);
export const setDisplayId = createAction<Id>(SET_DISPLAY_ID);

export const qtySelection = classicSlice(initialState, (builder) =>
  builder
    .addCase(showBottomSheet, (state, { payload: { items, identifier } }) => ({
      ...state,
      visible: true,
      items,
      identifier,
    }))
    .addCase(hideBottomSheet, () => initialState)
    .addCase(setDisplayId, (state, { payload }) => ({ ...state, displayId: payload })),
);

type Root = { qtySelection: QtySelectionState };

export const selectQtySelection = (state: Root) => state.qtySelection;

/** The SKU just picked for this product; nothing for every other product's card. */
export const selectPickedVariant = ({ qtySelection: sheet }: Root, identifier?: string) =>
  sheet.identifier === identifier && sheet.displayId !== '' ? sheet.displayId : undefined;
