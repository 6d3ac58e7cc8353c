/*
 * Holds the return requests as a paged list, together with the pop-up that follows the choice of a
 * pickup date. The shared list helpers work out the loading, failure and total fields, while the
 * cases here keep the rows. A first page replaces the rows and a further page is joined to them.
 * Cancelling a request and choosing a pickup date change nothing in this slice.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ReturnRequest, ReturnRequestPage } from '@/api/records/returns';
import { type Id, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';

import * as types from '../actionTypes';
import * as list from '../heldList';
import { actionWith, classicSlice } from '../slice';

/** What the service says once a pickup date is chosen. Its button asks for the first page again. */
export type PickupPopup = {
  heading?: string;
  message?: string;
  buttons?: { text?: string; color?: string }[];
};

export type ReturnOrdersState = list.HeldList & {
  allReturnOrders: readonly ReturnRequest[];
  /**
   * Null while no pop-up is open.
   */
  modalValues: PickupPopup | null;
};

const initialState: ReturnOrdersState = { ...list.unasked, allReturnOrders: [], modalValues: null };

/**
 * Fixes the helper's type parameter without calling it, so that both request creators prepare
 * their payload in the same way.
 */
const asRequest = list.asListRequest<list.ListRequest>;

export const fetchReturnOrderListRequest = createAction(
  types.FETCH_RETURN_ORDERS_LIST_REQUEST,
  asRequest,
);
export const fetchReturnOrderListSuccess = actionWith(
  types.FETCH_RETURN_ORDERS_LIST_SUCCESS,
  (returnOrders: ReturnRequestPage) => ({ returnOrders }),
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
export const setModalValues = createAction<PickupPopup | null>(types.SET_MODAL_VALUES);

/**
 * Tells rows apart when pages are joined. The type is part of the key, so id 5 under type A gives
 * 'A 5' and does not collide with 'B 5'.
 */
export const returnKeyOf = ({ type, return_req_id }: ReturnRequest) => `${type} ${return_req_id}`;

/**
 * An ordinary request for the first page closes the pop-up, but one with replace set leaves it
 * open. A first page without data gets a null total even when it names a count, so a count of 3
 * with no list promises no further rows. The helpers' fields are spread after the old state, since
 * they have to override it.
 */
export const returnOrders = classicSlice(initialState, (builder) =>
  builder
    .addCase(fetchReturnOrderListRequest, (state, asked) => ({
      ...state,
      ...list.firstPageAsked(state, asked),
      modalValues: asked.payload.replace ? state.modalValues : null,
    }))
    .addCase(fetchReturnOrderListSuccess, (state, { returnOrders: page }) => ({
      ...state,
      ...list.firstPageCame(page.data ? (page.count ?? null) : null),
      allReturnOrders: recordsIn(page.data),
    }))
    .addCase(fetchReturnOrdersFailure, (state) => ({ ...state, ...list.firstPageFailed(state) }))
    .addCase(fetchMoreReturnOrdersRequest, (state) => ({ ...state, ...list.nextPageAsked }))
    .addCase(fetchMoreReturnOrdersSuccess, (state, { returnOrders: page }) => {
      // A page without data counts as an empty one here, so the rows already held stay.
      const more = recordsIn(page.data);
      // The length handed to nextPageCame below is that of the joined list, not of this page.
      const allReturnOrders = withPage(state.allReturnOrders, more, returnKeyOf);
      return {
        ...state,
        allReturnOrders,
        ...list.nextPageCame(state, more, allReturnOrders.length),
      };
    })
    .addCase(fetchMoreReturnOrdersFailure, (state) => ({ ...state, ...list.nextPageFailed }))
    .addCase(setModalValues, (state, { payload }) => ({ ...state, modalValues: payload })),
);

export const selectReturnOrders = (state: { returnOrders: ReturnOrdersState }) =>
  state.returnOrders;
