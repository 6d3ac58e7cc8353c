/*
 * Turns the report's three kinds of rows into one shape that a list can show without knowing the
 * kind. Each line carries its own open, which goes to the page behind the row and then reports the
 * tap. The pages are told that the visit came from the sales report.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS as EVENTS } from '@/analytics/eventGroups';
import type { Amount } from '@/api/records/money';
import type { CustomerSalesRow, ItemSalesRow, ProductTypeSalesRow } from '@/api/records/shop';
import { NavigationService } from '@/routes/NavigationService';

/** A row of any of the three lists. */
export type SalesLine = {
  name?: string;
  /**
   * Orders for a customer, customers for a product type, pieces for an item.
   */
  count?: number;
  sales?: Amount;
  commission?: Amount;
  /**
   * Set by customer lines alone.
   */
  isNew?: boolean;
  open: () => void;
};

const screen = 'Shop_performance';

export const customerLine = (row: CustomerSalesRow, month: string): SalesLine => ({
  name: row.userName,
  count: row.noOfOrders,
  sales: row.sales,
  commission: row.commission,
  isNew: row.isNew,
  open() {
    // One object for both uses: the profile gets it whole, the event gets its user_id spread among
    // the other fields.
    const user = { user_id: row.userId };
    NavigationService.navigate('CustomerProfile', {
      user,
      fetchProfile: true,
      fromSalesReport: true,
    });
    trackEvent(EVENTS.CX_PAGE_NAME_CLICKED, { screen, ...user, month });
  },
});

/**
 * The service says commissions here and for items, but commission for customers.
 */
export const productTypeLine = (row: ProductTypeSalesRow): SalesLine => ({
  name: row.productType,
  count: row.noOfCustomers,
  sales: row.sales,
  commission: row.commissions,
  // Three ids lead to the product type within its category, while the event carries the names
  // instead.
  open() {
    NavigationService.navigate('CategoryNavigation', {
      fromSalesReport: true,
      selectedCat: row.primaryCategoryId,
      selectedSubCat: row.subCategoryId,
      pTypeId: row.productTypeId,
    });
    trackEvent(EVENTS.PTYPE_CAT_CLICKED, {
      screen,
      Cat: row.superCategoryName,
      subCat: row.subCategoryName,
      ptype: row.productType,
    });
  },
});

export const itemLine = (row: ItemSalesRow): SalesLine => ({
  name: row.productName,
  count: row.noOfQuantities,
  sales: row.sales,
  commission: row.commissions,
  // The page finds the product by its slug, while the event names it by skuId.
  open() {
    NavigationService.navigate('ProductDetails', {
      slug: row.slug,
      fromSalesReport: true,
      previousScreen: 'ShopPerformance',
    });
    trackEvent(EVENTS.PRODUCT_CLICKED, { SKU: row.skuId, screen });
  },
});
