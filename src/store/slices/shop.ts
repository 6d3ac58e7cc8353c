/*
 * Holds the shop's sales figures for one day. Each new set replaces the old one whole, so a figure
 * missing from the payload is not filled in from the day before.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ShopStats } from '@/api/records/shop';

import { SHOP_ACTIONS } from '../actionTypes';
import { classicSlice } from '../slice';

/** The figures of one day, by its `dayNumber`. */
export type DayStats = ShopStats & { day?: number };

export type ShopState = { stats: DayStats };

/**
 * Zeros without a day, so they can be told from loaded figures that name theirs.
 */
const initialState: ShopState = { stats: { totalSales: 0, totalCustomers: [], noOfOrders: 0 } };

export const setStats = createAction<DayStats>(SHOP_ACTIONS.SET_STATS);

export const shop = classicSlice(initialState, (builder) =>
  builder.addCase(setStats, (state, { payload }) => ({ ...state, stats: payload })),
);

export const selectShopStats = (state: { shop: ShopState }) => state.shop.stats;
