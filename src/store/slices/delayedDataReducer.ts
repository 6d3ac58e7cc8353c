/*
 * Holds a group of records that arrive together in one reply, with the status and error of the
 * request that brought them. A request moves the status on and keeps the old records readable; a
 * reply is merged over them field by field. A change of leader puts everything back to the start,
 * so nothing of the former leader stays.
 */
import { createAction } from '@reduxjs/toolkit';

import type { DelayedData } from '@/api/records/boot';
import type { OpenRecord } from '@/api/reply';

import { DELAYED_DATA_ACTIONS as DELAYED, type LoadStatus, STATE_STATUS } from '../actionTypes';
import { classicSlice, withError } from '../slice';
import { leaderChanged } from '../storeActions';

/** Every field of the reply becomes a field of the slice. */
export type DelayedDataState = DelayedData & OpenRecord & { status: LoadStatus; error: unknown };

const initialState: DelayedDataState = {
  status: STATE_STATUS.UNFETCHED,
  error: null,
  deliveryRatingDetails: {},
  plRating: {},
  viewCartLight: {},
  walletBalance: {},
  kjNextSpin: {},
  showInAppRating: {},
  profileAddress: {},
  cxReviewOptions: {},
  cxOrderRating: false,
};

export const fetchDelayedData = createAction(DELAYED.FETCH_DELAYED_DATA, () => ({ payload: {} }));
/**
 * Without a reply the data is `{}`: the status still becomes fetched, and the fields held so far
 * stay.
 */
export const fetchedDelayedData = createAction(
  DELAYED.FETCHED_DELAYED_DATA,
  (data: DelayedData & OpenRecord = {}) => ({ payload: { data } }),
);
export const failedFetchDelayedData = createAction(DELAYED.FAILED_FETCH_DELAYED_DATA, withError);
export const resetDeliveryReview = createAction(DELAYED.RESET_DELIVERY_REVIEW);

/**
 * In the fetched case `status` must come after `payload.data`. A reply may have a `status` of its
 * own, such as 'ok', which would otherwise replace FETCHED.
 */
export const delayedDataReducer = classicSlice(initialState, (builder) =>
  builder
    .addCase(fetchDelayedData, (state) => ({ ...state, status: STATE_STATUS.FETCHING }))
    .addCase(fetchedDelayedData, (state, { payload }) => ({
      ...state,
      ...payload.data,
      status: STATE_STATUS.FETCHED,
    }))
    .addCase(failedFetchDelayedData, (state, { payload }) => ({
      ...state,
      status: STATE_STATUS.FETCH_FAILED,
      error: payload.error,
    }))
    .addCase(resetDeliveryReview, (state) => ({
      ...state,
      deliveryRatingDetails: { shouldShowDeliveryRatingModal: false, deliveryRatingTemplate: {} },
    }))
    .addCase(leaderChanged, () => initialState),
);

type Root = { delayedDataReducer: DelayedDataState };

export const selectDelayedData = (state: Root) => state.delayedDataReducer;
export const selectPlRating = (state: Root) => state.delayedDataReducer.plRating;
