/*
 * Holds the figures of the shop's performance report for one month, with separate totals for Home.
 * Each action creator carries the name of the state field it fills, and one loop gives them all
 * the same reducer. An action touches its own field only, so after a change of month the earlier
 * figures stay until their own updates arrive.
 */
import { createAction } from '@reduxjs/toolkit';

import type {
  CustomerSalesRow,
  ItemSalesRow,
  MonthOverview,
  ProductTypeSalesRow,
} from '@/api/records/shop';
import type { SalesTotals } from '@/api/shop';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';

export type CommissionTotals = Record<
  'totalCommission' | 'bonus' | 'processed' | 'processing',
  number
>;

export type ShopPerformanceState = {
  /** The first day of the month on screen, as "YYYY-MM-DD". */
  selectedMonth: string;
  /** Absent while unknown: the service may leave one out. */
  sales?: SalesTotals;
  commissions?: CommissionTotals;
  /** This month's, for Home's store card. */
  salesHome?: SalesTotals;
  commissionsHome?: CommissionTotals;
  last8MonthsOverview: MonthOverview[];
  customerDetails: CustomerSalesRow[];
  productDetails: ProductTypeSalesRow[];
  itemDetails: ItemSalesRow[];
};

/** The first day of that day's month, as "YYYY-MM-DD". */
export const monthKeyOf = (day: Date) =>
  `${day.getFullYear()}-${String(day.getMonth() + 1).padStart(2, '0')}-01`;

/**
 * The month is taken from the device's local date once, when the module loads. Months count from 0
 * in a Date, so 1 March 2024 has month 2 and gives '2024-03-01'.
 */
const initialState: ShopPerformanceState = {
  selectedMonth: monthKeyOf(new Date()),
  last8MonthsOverview: [],
  customerDetails: [],
  productDetails: [],
  itemDetails: [],
};

/** A creator whose `data` becomes the given field. */
const setter = <Field extends keyof ShopPerformanceState>(type: string, field: Field) =>
  Object.assign(createAction<{ data: ShopPerformanceState[Field] }>(type), { field });

/**
 * The field name also sets the type of data, so naming another field here would change what
 * callers may pass.
 */
export const updateCustomerDetails = setter(types.UPDATE_CUSTOMER_DETAILS, 'customerDetails');
export const updateProductDetails = setter(types.UPDATE_PRODUCT_DETAILS, 'productDetails');
export const updateItemDetails = setter(types.UPDATE_ITEM_DETAILS, 'itemDetails');
export const updateSales = setter(types.UPDATE_SALES, 'sales');
export const updateCommission = setter(types.UPDATE_COMMISSION, 'commissions');
/**
 * Kept apart from sales, so that choosing another month in the report does not alter the store
 * card.
 */
export const updateSalesHome = setter(types.UPDATE_SALES_HOME, 'salesHome');
export const updateCommissionHome = setter(types.UPDATE_COMMISSION_HOME, 'commissionsHome');
export const updateSelectedMonth = setter(types.UPDATE_SELECTED_MONTH, 'selectedMonth');
export const setLastMonthOverview = setter(types.SET_LAST_MONTH_OVERVIEW, 'last8MonthsOverview');

/**
 * A new creator has to be added here too; without that it gets no case and its action leaves the
 * state unchanged.
 */
const setters = [
  updateCustomerDetails,
  updateProductDetails,
  updateItemDetails,
  updateSales,
  updateCommission,
  updateSalesHome,
  updateCommissionHome,
  updateSelectedMonth,
  setLastMonthOverview,
];

export const shopPerformance = classicSlice(initialState, (builder) => {
  for (const set of setters) {
    // The computed key writes to the creator's own field: updateSales fills sales. The old value
    // is replaced, not merged, so undefined data makes an optional total unknown again.
    builder.addCase(set, (state, { payload }) => ({ ...state, [set.field]: payload.data }));
  }
});

type Root = { shopPerformance: ShopPerformanceState };

export const selectShopPerformance = (state: Root) => state.shopPerformance;
export const selectSelectedMonth = (state: Root) => state.shopPerformance.selectedMonth;
