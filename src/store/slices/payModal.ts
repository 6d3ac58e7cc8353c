/*
 * Drives the payment window with two flags, one for the window and one for the success that
 * follows it.
 */
import { createAction } from '@reduxjs/toolkit';

import { HIDE_PAY_NOW_MODAL, SHOW_PAY_NOW_MODAL, SHOW_PAY_NOW_SUCCESS } from '../actionTypes';
import { classicSlice } from '../slice';

export type PayModalState = { show: boolean; success: boolean };

const initialState: PayModalState = { show: false, success: false };

export const showPayNowModal = createAction(SHOW_PAY_NOW_MODAL);
export const hidePayModal = createAction(HIDE_PAY_NOW_MODAL);
export const showPayModalSuccess = createAction(SHOW_PAY_NOW_SUCCESS);

/**
 * Success closes the window in the same step. Opening leaves `success` as it was, and hiding is
 * what sets it back to false.
 */
export const payModal = classicSlice(initialState, (builder) =>
  builder
    .addCase(showPayNowModal, (state) => ({ ...state, show: true }))
    .addCase(hidePayModal, () => ({ show: false, success: false }))
    .addCase(showPayModalSuccess, () => ({ show: false, success: true })),
);

export const selectPayModal = (state: { payModal: PayModalState }) => state.payModal;
