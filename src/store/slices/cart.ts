/*
 * Keeps a customer's cart in the store, along with the customer chosen for the order, the
 * commission and a loading flag. Both success creators pass the reply through `loaded`, which
 * builds the quantity map and stamps the action with a count of changes; `withLines` then stores
 * the lines unless the held cart was asked for at a higher count. The two creators differ in whom
 * they count a line for. A reset keeps the commission, while a change of leader clears that too.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CartLine, CartReply, CartTotal } from '@/api/records/cart';
import type { Contact } from '@/api/records/contact';
import type { Id, OpenRecord } from '@/api/reply';

import * as types from '../actionTypes';
import { changesSoFar } from '../changes';
import { classicSlice } from '../slice';
import { leaderChanged } from '../storeActions';

/** Quantities by customer, then by SKU. */
export type CartQuantityMap = Record<string, Record<string, number>>;

export type CartState = {
  /**
   * Either a bare id or a whole record, so a reader must find out which before using it.
   */
  userIdForOrder: Id | OpenRecord | null;
  /** False until the first cart has come: until then, no lines doesn't mean an empty cart. */
  hasCome: boolean;
  /** The count of changes when it was asked for. */
  askedAt: number;
  cartItems: CartLine[];
  /**
   * Derived from the lines with some left out; `cartItems` still holds them all.
   */
  filterData: CartQuantityMap;
  cartDetails: CartTotal;
  userForOrder: OpenRecord;
  /** A screen waits for the full cart. */
  fetching: boolean;
  commission: number;
};

const initialState: CartState = {
  userIdForOrder: null,
  hasCome: false,
  askedAt: 0,
  cartItems: [],
  filterData: {},
  cartDetails: {},
  userForOrder: {},
  fetching: false,
  commission: 0,
};

/** Throws for a reply without lines, so that its caller's failure path runs. */
function loaded(
  reply: CartReply,
  countsFor: (line: CartLine) => Id | undefined,
  askedAt = changesSoFar(),
) {
  // The check runs while the action is being made, so nothing is dispatched and the held cart
  // stays.
  if (!Array.isArray(reply.result)) throw new Error('The cart reply has no lines');
  const filterData: CartQuantityMap = {};
  for (const line of reply.result) {
    const customerId = countsFor(line);
    // Lines with no quantity get no entry, nor do those for which `countsFor` gives undefined. An
    // absent SKU can therefore still have a line in the cart.
    if (!line.quantity || customerId === undefined) continue;
    // A repeated SKU of one customer isn't summed, the later line wins: quantities 2 and then 3
    // for SKU 7 give 3.
    filterData[customerId] = { ...filterData[customerId], [line.sku_id]: line.quantity };
  }
  // Without a total in the reply an empty record is stored, so the former cart's total doesn't
  // stay beside the new lines.
  const cartDetails = reply.cartTotal ?? {};
  // A caller that passes no `askedAt` gets the count at this moment, as if the cart had been asked
  // for just now.
  return { payload: { data: reply.result, filterData, cartDetails }, meta: { askedAt } };
}

export const resetCart = createAction(types.RESET_CART_STATE);
export const setNewCustomerForOrder = createAction<Id | OpenRecord>(
  types.SET_CUSTOMER_FOR_NEW_ORDER,
);
export const setNewCustomerForOrderData = createAction<OpenRecord>(
  types.SET_CUSTOMER_FOR_NEW_ORDER_DATA,
);
/**
 * Flips the flag instead of setting it, so two dispatches in a row cancel each other.
 */
export const toggleCartFetching = createAction(types.TOGGLE_CART_FETCHING);
export const getAllCartItems = createAction<Id>(types.GET_ALL_CART_ITEMS_REQUEST);
/**
 * Each line counts for its own `user_id`, but discounted lines are left out of the quantities.
 */
export const getAllCartItemsSuccess = createAction(
  types.GET_ALL_CART_ITEMS_SUCCESS,
  (reply: CartReply, askedAt?: number) =>
    loaded(reply, (line) => (line.discounted_product ? undefined : line.user_id), askedAt),
);
export const getAllCartItemsFailure = createAction(types.GET_ALL_CART_ITEMS_FAILURE);
/** Loads this customer's cart and, once it has come, makes them the chosen customer. */
export const viewCartLiteRequest = createAction<Contact | undefined>(types.VIEW_CART_LITE_REQUEST);
/**
 * Counts each line for the given customer, whatever its `user_id`, and discounted lines too.
 */
export const viewCartLiteSuccess = createAction(
  types.VIEW_CART_LITE_SUCCESS,
  (reply: CartReply, customerId: Id, askedAt?: number) => loaded(reply, () => customerId, askedAt),
);
export const setCommission = createAction<number>(types.SET_COMMISSION);

/** A late answer doesn't replace a newer cart. */
const withLines = (
  state: CartState,
  { payload, meta: { askedAt } }: ReturnType<typeof loaded>,
): CartState =>
  askedAt < state.askedAt
    ? state
    : {
        ...state,
        hasCome: true,
        askedAt,
        cartItems: payload.data,
        filterData: payload.filterData,
        cartDetails: payload.cartDetails,
      };

/**
 * The full cart's success ends `fetching` even when `withLines` drops its lines as late: with a
 * cart asked for at 5, an answer asked for at 4 is dropped and one asked for at 5 is stored, yet
 * the wait is over in both cases. The light cart leaves the flag alone.
 */
export const cart = classicSlice(initialState, (builder) =>
  builder
    .addCase(setNewCustomerForOrder, (state, { payload }) => ({
      ...state,
      userIdForOrder: payload,
    }))
    .addCase(setNewCustomerForOrderData, (state, { payload }) => ({
      ...state,
      userForOrder: payload,
    }))
    .addCase(getAllCartItemsSuccess, (state, action) => ({
      ...withLines(state, action),
      fetching: false,
    }))
    .addCase(getAllCartItemsFailure, (state) => ({ ...state, fetching: false }))
    .addCase(viewCartLiteSuccess, withLines)
    .addCase(toggleCartFetching, (state) => ({ ...state, fetching: !state.fetching }))
    .addCase(resetCart, ({ commission }) => ({ ...initialState, commission }))
    .addCase(setCommission, (state, { payload }) => ({ ...state, commission: payload }))
    .addCase(leaderChanged, () => initialState),
);

type Root = { cart: CartState };

export const selectCart = (state: Root) => state.cart;
/**
 * Tells a cart that came empty from one that hasn't come; a reset makes it false again.
 */
export const selectHasCart = (state: Root) => state.cart.hasCome;
export const selectCartAskedAt = (state: Root) => state.cart.askedAt;
export const selectCartItems = (state: Root) => state.cart.cartItems;
export const selectCartDetails = (state: Root) => state.cart.cartDetails;

/** The first three SKUs of the cart as `r1` to `r3`, which cart-aware events carry. */
export const getAddedProductListIds = ({
  cartItems = [],
}: Partial<CartState>): Record<string, Id> =>
  Object.fromEntries(cartItems.slice(0, 3).map((line, index) => [`r${index + 1}`, line.sku_id]));
