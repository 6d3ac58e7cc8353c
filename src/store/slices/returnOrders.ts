import { createAction } from '@reduxjs/toolkit';

import type { ReturnRequest, ReturnRequestPage } from '@/api/records/returns';
import { type Id, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';

import * as types from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

/** What the service says once a pickup date is chosen. Its button asks for the first page again. */
export type PickupPopup = {
  heading?: string;
  message?: string;
  buttons?: { text?: string; color?: string }[];
};

export type ReturnOrdersState = {
  allReturnOrders: readonly ReturnRequest[];
  loading: boolean;
  /** The first page did not come: the list may still answer an earlier search. */
  loadFailed: boolean;
  /** The search text that the rows answer. */
  query: string;
  loadingMore: boolean;
  /** The next page did not come. */
  moreFailed: boolean;
  totalCount: number | null;
  modalValues: PickupPopup | null;
};

const initialState: ReturnOrdersState = {
  allReturnOrders: [],
  loading: false,
  loadFailed: false,
  query: '',
  loadingMore: false,
  moreFailed: false,
  totalCount: null,
  modalValues: null,
};

const asRequest = (payload: { offset?: number; limit?: number; query?: string } = {}) => ({
  payload,
});

export const fetchReturnOrderListRequest = createAction(
  types.FETCH_RETURN_ORDERS_LIST_REQUEST,
  asRequest,
);
export const fetchReturnOrderListSuccess = actionWith(
  types.FETCH_RETURN_ORDERS_LIST_SUCCESS,
  (returnOrders: ReturnRequestPage, query: string = '') => ({ returnOrders, query }),
);
export const fetchMoreReturnOrdersRequest = createAction(
  types.FETCH_MORE_RETURN_ORDERS_LIST_REQUEST,
  asRequest,
);
export const fetchMoreReturnOrdersSuccess = actionWith(
  types.FETCH__MORE_RETURN_ORDERS_LIST_SUCCESS,
  (returnOrders: ReturnRequestPage) => ({ returnOrders }),
);
export const fetchReturnOrdersFailure = createAction(types.FETCH_RETURN_ORDERS_LIST_FAILURE);
export const fetchMoreReturnOrdersFailure = createAction(
  types.FETCH_MORE_RETURN_ORDERS_LIST_FAILURE,
);
export const cancelReturnRequest = createAction<{ return_req_id: Id; type?: string }>(
  types.CANCEL_RETURN_REQUEST,
);
export const pickupRVPScheduleReq = createAction<{ return_req_id: Id; scheduled_date: string }>(
  types.RVP_PICKUP_DATE,
);
export const setModalValues = createAction<PickupPopup>(types.SET_MODAL_VALUES);

const requestKeyOf = ({ type, return_req_id }: ReturnRequest) => `${type} ${return_req_id}`;

export const returnOrders = classicSlice(initialState, (builder) =>
  builder
    .addCase(fetchReturnOrderListRequest, (state) => ({
      ...state,
      loading: true,
      loadFailed: false,
      loadingMore: false,
      modalValues: null,
    }))
    .addCase(fetchReturnOrderListSuccess, (state, { returnOrders: page, query }) => ({
      ...state,
      query,
      loadingMore: false,
      allReturnOrders: recordsIn(page.data),
      totalCount: page.data ? (page.count ?? null) : null,
      loading: false,
      loadFailed: false,
      moreFailed: false,
    }))
    .addCase(fetchMoreReturnOrdersRequest, (state) => ({
      ...state,
      loadingMore: true,
      moreFailed: false,
    }))
    .addCase(fetchMoreReturnOrdersSuccess, (state, { returnOrders: page }) => {
      const more = recordsIn(page.data);
      const allReturnOrders = withPage(state.allReturnOrders, more, requestKeyOf);
      // An empty page is the end, whatever the first one counted.
      const totalCount = more.length > 0 ? state.totalCount : allReturnOrders.length;
      return { ...state, allReturnOrders, totalCount, loading: false, loadingMore: false };
    })
    .addCase(fetchReturnOrdersFailure, (state) => ({ ...state, loading: false, loadFailed: true }))
    .addCase(fetchMoreReturnOrdersFailure, (state) => ({
      ...state,
      loadingMore: false,
      moreFailed: true,
    }))
    .addCase(setModalValues, (state, { payload }) => ({ ...state, modalValues: payload })),
);

export const selectReturnOrders = (state: { returnOrders: ReturnOrdersState }) =>
  state.returnOrders;
