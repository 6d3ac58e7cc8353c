import { get, post } from './client';
import { path, subPath } from './paths';
import type { AllCategories } from './records/boot';
import type { SearchTags } from './records/category';
import type { CustomSkuOrder } from './records/order';
import type { CustomSkuRecord, ProductDetails, ProductRecord } from './records/product';
import type { SearchReply } from './records/search';
import type { Id, OpenRecord, Page } from './reply';

export type ProductRequest = { id: Id; request_product: string; created_at?: string };

export const getAllCategories = () => get<AllCategories>('/products/all-category-listing');

export const getAllPrimaryCategoriesWithProductTypes = () =>
  get<SearchTags>('/products/get-category-list');

export const getProductByCategory = ({
  category_url,
  offset,
  limit,
}: Page & { category_url: string }) =>
  get<{ result?: ProductRecord[]; count?: number }>(
    () => `/leader/products-by-category/${subPath(category_url)}`,
    { offset, limit },
  );

export const getProductFullDetails = (slug: string) =>
  get<ProductDetails>(path`/products/single-product-detail/${slug}`);

export const getSuggestedProducts = (slug: string) =>
  get<ProductRecord[]>(path`/products/popular-product/${slug}`);

export const searchProducts = (searchTerm?: string) =>
  get<SearchReply>('/leader/search/products', { searchTerm });

/** The products out of stock whose return the leader wants to hear of. */
export const getAllOosSkus = () => get<{ result?: { sku_id: Id }[] }>('/leader/get-oos-sku');

export const notifyForOOS = (body: { sku_id: Id }) =>
  post('/leader/notify-for-oos', { body, touches: [] });

export const addNewProductRequest = (requestProduct: string) =>
  post('leader/add-request-product', { body: { requestProduct }, touches: [] });

export const getAllProductRequests = () => get<ProductRequest[]>('/leader/request-product');

export const getLeaderCustomSkuList = (body: OpenRecord = {}) =>
  post<{ skus?: CustomSkuRecord[] }>('/leader/get-leader-custom-sku-list', { body, touches: [] });

export const getLeaderCustomSkuOrders = (page: Page = {}) =>
  post<{ skus?: CustomSkuOrder[] }>('/leader/get-leader-custom-sku-orders', {
    body: page,
    touches: [],
  });

export const cancelLeaderCustomSkuOrder = (body: { juspay_order_id?: Id } = {}) =>
  post('/leader/cancel-leader-custom-sku-order', {
    body,
    touches: ['orders'],
    about: `supply ${body.juspay_order_id}`,
    countsOnce: true,
  });
