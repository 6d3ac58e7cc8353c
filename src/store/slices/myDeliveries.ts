/*
 * Holds two sets of deliveries together with the status of their request. A new request keeps the
 * old data and marks it as loading; either outcome then replaces the whole state.
 */
import { createAction } from '@reduxjs/toolkit';

import * as types from '../actionTypes';
import { type LoadStatus, STATE_STATUS } from '../actionTypes';
import { classicSlice } from '../slice';

/** Today's deliveries and the next ones, each as its reply came. */
type Deliveries = { myDeliveries: unknown; nextDeliveries: unknown };

export type MyDeliveriesState = { status: LoadStatus | null; data: Deliveries; loading: boolean };

/**
 * `loading` is true before any request, while `status` is still null; the two together tell the
 * start from a running request.
 */
const initialState: MyDeliveriesState = {
  status: null,
  data: { myDeliveries: {}, nextDeliveries: [] },
  loading: true,
};

export const myDeliveriesFetching = createAction(types.MY_DELIVERIES_FETCHING);
export const myDeliveriesFetched = createAction<Deliveries>(types.MY_DELIVERIES_FETCHED);
/**
 * A failure brings data too, and it replaces what was held. Whoever dispatches it must pass on the
 * old lists if they are to stay.
 */
export const myDeliveriesFetchFailed = createAction<Deliveries>(types.MY_DELIVERIES_FETCH_FAILD);

export const myDeliveries = classicSlice(initialState, (builder) =>
  builder
    .addCase(myDeliveriesFetching, (state) => ({
      ...state,
      status: STATE_STATUS.FETCHING,
      loading: true,
    }))
    .addCase(myDeliveriesFetched, (_state, { payload }) => ({
      status: STATE_STATUS.FETCHED,
      data: payload,
      loading: false,
    }))
    .addCase(myDeliveriesFetchFailed, (_state, { payload }) => ({
      status: STATE_STATUS.FETCH_FAILED,
      data: payload,
      loading: false,
    })),
);
