/*
 * Types what openers hand to the product and category routes, whose screens read it back with each
 * field optional or a text.
 */
import type { CustomSkuRecord } from '@/api/records/product';
import type { Id, OpenRecord } from '@/api/reply';

/**
 * Shared by both category routes, so a field changed here changes for the two of them.
 */
type Shelf = { selectedCat: Id; selectedSubCat: Id; pTypeId: Id; fromSalesReport: boolean };

export type CatalogueParams = {
  AddProductRequest: { fromScreen: string };
  CategoryNavigationScreen: Shelf;
  CategoryNavigation: Shelf;
  ProductDetails: {
    slug: string;
    previousScreen: string;
    fromScreen: string;
    cmsData: OpenRecord;
    fromSalesReport: boolean;
  };
  CustomProductDetails: { data: CustomSkuRecord };
};
