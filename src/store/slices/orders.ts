import { createAction } from '@reduxjs/toolkit';

import type { Order, OrderPage } from '@/api/records/order';
import { type Id, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';

import * as types from '../actionTypes';
import type { Reload } from '../reload';
import { actionWith, classicSlice } from '../slice';

export type CancellationReason = { key: string; text: string };

export type OrdersState = {
  allOrders: readonly Order[];
  /** The first page is on its way, or none has been asked for yet. */
  loading: boolean;
  /** The first page did not come: the list may still answer an earlier search. */
  loadFailed: boolean;
  /** The search text with which the first page was last asked for. */
  query: string;
  loadingMore: boolean;
  /** The next page did not come. */
  moreFailed: boolean;
  totalCount: number | null;
  selectedOrder: Id;
  cancellationReasons: CancellationReason[];
  isVacationOrder: boolean;
};

const initialState: OrdersState = {
  allOrders: [],
  loading: true,
  loadFailed: false,
  query: '',
  loadingMore: false,
  moreFailed: false,
  totalCount: null,
  selectedOrder: '',
  cancellationReasons: [],
  isVacationOrder: false,
};

export type OrdersRequest = Reload & {
  offset?: number;
  limit?: number;
  query?: string;
  date?: string;
  userId?: Id;
  orderCompleted?: boolean;
};

const asRequest = (payload: OrdersRequest = {}) => ({ payload });
const asPage = (orders: OrderPage) => ({ orders });

export const getAllOrdersReq = createAction(types.GET_ALL_PLACED_ORDERS_REQUEST, asRequest);
export const getAllOrdersSuccess = actionWith(types.GET_ALL_PLACED_ORDERS_SUCCESS, asPage);
export const getMoreOrdersReq = createAction(types.GET_MORE_PLACED_ORDERS_REQUEST, asRequest);
export const getMoreOrdersSuccess = actionWith(types.GET_MORE_PLACED_ORDERS_SUCCESS, asPage);
export const getAllOrdersFailure = createAction(types.GET_ALL_PLACED_ORDERS_FAILURE);
export const getMoreOrdersFailure = createAction(types.GET_MORE_PLACED_ORDERS_FAILURE);
export const setSelectedOrder = actionWith(
  types.SET_SELECTED_ORDER,
  (order: Id | { orderId: Id; isVacationOrder?: boolean }) =>
    typeof order === 'object'
      ? { orderId: order.orderId, isVacationOrder: Boolean(order.isVacationOrder) }
      : { orderId: order, isVacationOrder: false },
);
export const fetchCancellationReasonsRequest = createAction(
  types.FETCH_ORDER_CANCELLATION_REASONS_REQUEST,
);
export const fetchCancellationReasonsSuccess = actionWith(
  types.FETCH_ORDER_CANCELLATION_REASONS_SUCCESS,
  (reasons: CancellationReason[] = []) => ({ reasons }),
);

export const orders = classicSlice(initialState, (builder) =>
  builder
    .addCase(getAllOrdersReq, (state, { payload }) => ({
      ...state,
      query: payload.query ?? '',
      loading: true,
      loadFailed: false,
      loadingMore: false,
    }))
    .addCase(getAllOrdersSuccess, (state, { orders: page }) => ({
      ...state,
      allOrders: recordsIn(page.orders),
      totalCount: page.count ?? null,
      loading: false,
      loadFailed: false,
      moreFailed: false,
    }))
    .addCase(getMoreOrdersReq, (state) => ({ ...state, loadingMore: true, moreFailed: false }))
    .addCase(getMoreOrdersSuccess, (state, { orders: page }) => {
      const more = recordsIn(page.orders);
      const allOrders = withPage(state.allOrders, more, ({ order_id }) => String(order_id));
      // An empty page is the end, whatever the first one counted.
      const totalCount = more.length > 0 ? state.totalCount : allOrders.length;
      return { ...state, allOrders, totalCount, loading: false, loadingMore: false };
    })
    .addCase(getAllOrdersFailure, (state) => ({ ...state, loading: false, loadFailed: true }))
    .addCase(getMoreOrdersFailure, (state) => ({ ...state, loadingMore: false, moreFailed: true }))
    .addCase(setSelectedOrder, (state, { orderId, isVacationOrder }) => ({
      ...state,
      selectedOrder: orderId,
      isVacationOrder,
    }))
    .addCase(fetchCancellationReasonsSuccess, (state, { reasons }) => ({
      ...state,
      cancellationReasons: reasons,
    })),
);

type Root = { orders: OrdersState };

export const selectOrders = (state: Root) => state.orders;
export const selectSelectedOrder = (state: Root) => state.orders.selectedOrder;
export const selectCancellationReasons = (state: Root) => state.orders.cancellationReasons;
