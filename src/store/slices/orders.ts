/*
 * Holds the placed orders page by page, the order chosen from them and the reasons offered for a
 * cancellation. The helpers of `heldList` work out the paging fields, and this slice adds the
 * records. The first page replaces the orders, and later pages are joined to them. The orders
 * change only when a page arrives, so a request or a failure leaves them in place.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Order, OrderPage } from '@/api/records/order';
import { type Id, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';

import * as types from '../actionTypes';
import * as list from '../heldList';
import { actionWith, classicSlice } from '../slice';

export type CancellationReason = { key: string; text: string };

export type OrdersState = list.HeldList & {
  allOrders: readonly Order[];
  selectedOrder: Id;
  cancellationReasons: CancellationReason[];
  isVacationOrder: boolean;
};

/**
 * `loading` must follow the spread to win over the value in `list.unasked`.
 */
const initialState: OrdersState = {
  ...list.unasked,
  loading: true,
  allOrders: [],
  selectedOrder: '',
  cancellationReasons: [],
  isVacationOrder: false,
};

export type OrdersRequest = list.ListRequest & {
  date?: string;
  userId?: Id;
  orderCompleted?: boolean;
};

/**
 * One preparer with its type fixed, shared by the requests for the first page and for more, so
 * both carry the same shape.
 */
const asRequest = list.asListRequest<OrdersRequest>;
/**
 * Puts the page on the action itself under `orders`, which is where the reducer reads it, and not
 * under `payload`.
 */
const asPage = (orders: OrderPage) => ({ orders });

export const getAllOrdersReq = createAction(types.GET_ALL_PLACED_ORDERS_REQUEST, asRequest);
export const getAllOrdersSuccess = actionWith(types.GET_ALL_PLACED_ORDERS_SUCCESS, asPage);
export const getMoreOrdersReq = createAction(types.GET_MORE_PLACED_ORDERS_REQUEST, asRequest);
export const getMoreOrdersSuccess = actionWith(types.GET_MORE_PLACED_ORDERS_SUCCESS, asPage);
export const getAllOrdersFailure = createAction(types.GET_ALL_PLACED_ORDERS_FAILURE);
export const getMoreOrdersFailure = createAction(types.GET_MORE_PLACED_ORDERS_FAILURE);
/**
 * Both forms end in the same shape: 4711 and `{ orderId: 4711 }` each give the id with
 * `isVacationOrder: false`. The flag is written every time, so choosing an ordinary order clears
 * the one left by an order from a leave.
 */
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
/**
 * A reply without reasons becomes an empty list, so readers can loop over it without a check.
 */
export const fetchCancellationReasonsSuccess = actionWith(
  types.FETCH_ORDER_CANCELLATION_REASONS_SUCCESS,
  (reasons: CancellationReason[] = []) => ({ reasons }),
);

/**
 * As text, the ids 4711 and '4711' are the same key when pages are joined.
 */
export const orderKeyOf = ({ order_id }: Order) => String(order_id);

/**
 * A first page without a count passes null on, which keeps an unknown total apart from a total of
 * 0.
 */
export const orders = classicSlice(initialState, (builder) =>
  builder
    .addCase(getAllOrdersReq, (state, asked) => ({
      ...state,
      ...list.firstPageAsked(state, asked),
    }))
    .addCase(getAllOrdersSuccess, (state, { orders: page }) => ({
      ...state,
      ...list.firstPageCame(page.count ?? null),
      allOrders: recordsIn(page.orders),
    }))
    .addCase(getAllOrdersFailure, (state) => ({ ...state, ...list.firstPageFailed(state) }))
    .addCase(getMoreOrdersReq, (state) => ({ ...state, ...list.nextPageAsked }))
    .addCase(getMoreOrdersSuccess, (state, { orders: page }) => {
      const more = recordsIn(page.orders);
      // The merge has to come before the paging fields, because `nextPageCame` takes the length of
      // the joined list as well as the records of this page.
      const allOrders = withPage(state.allOrders, more, orderKeyOf);
      return { ...state, allOrders, ...list.nextPageCame(state, more, allOrders.length) };
    })
    .addCase(getMoreOrdersFailure, (state) => ({ ...state, ...list.nextPageFailed }))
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
