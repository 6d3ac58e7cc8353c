import { get } from './client';
import type { Amount } from './records/money';
import type {
  CustomerSalesRow,
  ItemSalesRow,
  MonthOverview,
  ProductTypeSalesRow,
  ShopStats,
  ShopUpdate,
} from './records/shop';
import type { Id, Page } from './reply';

export type SalesTotals = { deliveredSales?: Amount; pendingSales?: Amount; totalSales?: Amount };

export type CommissionTotal = { type?: string; status?: string; total_commission?: Amount };

export type MonthReport = {
  customerDetails?: CustomerSalesRow[];
  productDetails?: ProductTypeSalesRow[];
  skuDetails?: ItemSalesRow[];
  salesOverview?: SalesTotals;
  commissionsOverview?: CommissionTotal[];
};

export type MonthwiseSales = {
  delivered_sales?: number;
  processing_sales?: number;
  rto_sales?: number;
  returned_sales?: number;
  /** The same figures, under the name of their month. */
  formattedData?: Record<string, MonthwiseSales>;
};

// Days are written "YYYY-MM-DD"; a month is named by its first day.

export const getShopStats = ({ id, date }: { id?: Id; date: string }) =>
  get<ShopStats>('/us/my-shop/get-sales-overview', { id, aggDate: date });

export const getUpdates = ({ limit = 10, offset = 0 }: Page = {}) =>
  get<ShopUpdate[]>('/us/my-shop/get-real-time-data-v2', { limit, offset });

export const getSales = (aggDate: string) =>
  get<MonthReport>('us/sales-report/get-overall-report', { aggDate });

export const getLastMonthsOverview = (aggDate: string) =>
  get<MonthOverview[]>('us/sales-report/get-last-6-months-overview', { aggDate });

export const getCommission = (aggDate: string) =>
  get<{ salesDetails?: SalesTotals; commissionsDetails?: CommissionTotal[] }>(
    '/us/sales-report/get-total-sales',
    { aggDate },
  );

export const storeLeader = (team_leader_id: Id) =>
  get<MonthwiseSales>('/leader/v2/monthwise-sales-commission', { team_leader_id });
