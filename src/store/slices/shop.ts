import { createAction } from '@reduxjs/toolkit';

import type { ShopStats } from '@/api/records/shop';

import { SHOP_ACTIONS } from '../actionTypes';
import { classicSlice } from '../slice';

export type ShopState = { stats: ShopStats };

const initialState: ShopState = { stats: { totalSales: 0, totalCustomers: [], noOfOrders: 0 } };

export const setStats = createAction<ShopStats>(SHOP_ACTIONS.SET_STATS);

export const shop = classicSlice(initialState, (builder) =>
  builder.addCase(setStats, (state, { payload }) => ({ ...state, stats: payload })),
);

export const selectShopStats = (state: { shop: ShopState }) => state.shop.stats;
