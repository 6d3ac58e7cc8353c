/*
 * Describes the shop's data: its day's customers, the feed of updates, and sales broken down by
 * month, customer, product type and item. Apart from a month's `month`, each field may be missing,
 * so a reader has to cope with undefined throughout. `ShopStats` holds its customers as
 * `ShopCustomer`, and `ShopUpdate` borrows `SheetItem` for its cart lines. The three sales rows
 * are separate shapes with their own spellings.
 */
import type { Id, OpenRecord } from '../reply';
import type { Amount } from './money';
import type { SheetItem } from './sheetItem';

export type ShopCustomer = {
  user_id?: Id;
  name?: string | null;
  user_phone?: string | null;
  /** Today's. */
  total_orders?: { total_orders?: number; total_sales?: Amount | null } | null;
  is_connected_by_pz?: boolean;
  isNew?: boolean;
  last_order_date?: string | null;
  /** Days since the last order, as the service counts them. */
  lastOrdered?: number | null;
  wallet_balance?: Amount | null;
};

export type ShopStats = {
  totalSales?: Amount;
  /**
   * The entries are untyped, so without narrowing only the list's length is of use.
   */
  totalCustomers?: unknown[];
  noOfOrders?: number;
  orderedCustomers?: ShopCustomer[];
  notOrderedCustomers?: ShopCustomer[];
};

export type UpdateCta = { cta_type?: string; cta_value?: string; labelIcon?: string };

/** Something that happened in the shop. Its card draws a block for each field that is there. */
export type ShopUpdate = {
  _id?: string;
  type?: string;
  sub_type?: string;
  user_id?: Id;
  user_name?: string | null;
  title?: string;
  created_ts?: string;
  /** Exactly false: cancelled, or expired. */
  valid?: boolean;
  expires_at?: string | null;
  backgroundImage?: { url?: string };
  bottomLeftLabel?: { is_connected_by_pz?: boolean; isFirstOrder?: boolean };
  coupon?: { title?: string; coupon?: string; coupon_description?: string };
  /**
   * This `expires_at` belongs to the cashback balance; the one further up belongs to the update
   * itself.
   */
  next_cb_expiry?: { balance?: Amount; expires_at?: string | null };
  infoContainer?: { text?: string; value?: Amount | null; valueColor?: string }[];
  orderItemImages?: string[];
  cart?: SheetItem[];
  buttonGroup?: { cta_text?: string; ctaList?: UpdateCta[] };
  navigationParams?: { screen?: string; params?: OpenRecord };
  last_order_recency?: unknown;
  /** The text "false" marks a new customer. */
  ordered_with_current_pl?: string;
};

/** `month` is its first day: "2024-05-01". */
export type MonthOverview = { month: string; totalSales?: Amount };

/**
 * Spells the id `userId`, where `ShopCustomer` has `user_id`. As both types share `isNew` and the
 * rest is optional, the compiler accepts a variable of this type as a `ShopCustomer`, and
 * `user_id` then reads as undefined.
 */
export type CustomerSalesRow = {
  userId?: Id;
  userName?: string;
  noOfOrders?: number;
  sales?: Amount;
  commission?: Amount;
  isNew?: boolean;
};

export type ProductTypeSalesRow = {
  productTypeId?: Id;
  productType?: string;
  noOfCustomers?: number;
  sales?: Amount;
  /**
   * Plural here and in `ItemSalesRow`, but `commission` in `CustomerSalesRow`.
   */
  commissions?: Amount;
  primaryCategoryId?: Id;
  subCategoryId?: Id;
  subCategoryName?: string;
  superCategoryName?: string;
};

export type ItemSalesRow = {
  skuId?: Id;
  slug?: string;
  productName?: string;
  noOfQuantities?: number;
  sales?: Amount;
  commissions?: Amount;
};
