/*
 * Reads and changes returns through the shared `get` and `post`, keeping no state of its own. Each
 * write lists in `touches` the kinds of data it affects. A single product goes from
 * `getRvpOrderDetails` to `submitRvpTicket`; the resulting request is then scheduled or cancelled
 * by its `return_req_id`. A whole order goes from `getRvpCXRTO` to `createCXRTO`, both by order
 * id.
 */
import { ORDER_STATE } from './changes';
import { get, post } from './client';
import { path } from './paths';
import type { OrderReturnData } from './records/orderDetails';
import type { CxRtoPage, CxRtoResult, PickupResult, ReturnRequestPage } from './records/returns';
import type { Id, Notice, Page } from './reply';

export type ItemComplaint = {
  reason?: Id;
  description?: string;
  orderId: Id;
  itemId?: Id;
  image?: string[];
  quantity?: number;
};

/**
 * Uses snake case, unlike `ItemComplaint`: `order_id` here is `orderId` there, so the two bodies
 * can't be swapped.
 */
export type RvpTicket = {
  order_item_id: Id;
  order_id: Id;
  quantity?: number;
  request_type?: string;
  return_reason?: string;
  user_comment?: string;
  image_upload?: string[];
  scheduled_date?: string;
};

export const returnRequest = (complaint: ItemComplaint) =>
  post('/leader/request-return-order-item', { body: complaint, touches: ['orders', 'deliveries'] });

export const replaceRequest = (complaint: ItemComplaint) =>
  post('/leader/request-replace-order-item', {
    body: complaint,
    touches: ['orders', 'deliveries'],
  });

/**
 * Called with no argument it asks for offset 0 and limit 10; `{ offset: 20 }` keeps the limit of
 * 10. `query` travels as `searchTerm`.
 */
export const fetchReturnOrdersV2 = ({
  offset = 0,
  limit = 10,
  query,
  date,
}: Page & { query?: string; date?: string } = {}) =>
  get<ReturnRequestPage>('/leader/rvp/get-returns-v2', {
    offset,
    limit,
    searchTerm: query,
    date,
  });

/** What the return form of that order shows. */
export const getRvpOrderDetails = (orderId: Id) =>
  get<OrderReturnData>(path`leader/rvp/order-v2/${orderId}`);

export const submitRvpTicket = (ticket: RvpTicket) =>
  post('leader/rvp/submit', { body: ticket, touches: ['orders', 'deliveries'] });

/**
 * For id 41 `about` is "return 41", whether the id is a number or text. `returnRequestCancelV2`
 * builds the same string, so keep the two alike.
 */
export const scheduleRVPPickupDate = (pickup: { return_req_id: Id; scheduled_date: string }) =>
  post<PickupResult>('/leader/rvp/schedule', {
    body: pickup,
    touches: ['orders', 'deliveries'],
    about: `return ${pickup.return_req_id}`,
    countsOnce: true,
  });

/**
 * Only these two fields enter the body, whatever else the argument carries.
 */
export const returnRequestCancelV2 = ({
  return_req_id,
  type,
}: {
  return_req_id: Id;
  type?: string;
}) =>
  post<Notice & { message?: string }>('/leader/rvp/cancel-v2', {
    body: { return_req_id, type },
    touches: ORDER_STATE,
    about: `return ${return_req_id}`,
    countsOnce: true,
  });

export const getRvpCXRTO = (orderId: Id) => get<CxRtoPage>(path`leader/rvp/cx-rto-page/${orderId}`);

/**
 * `modalInfo` may be null or missing even when a reply arrives.
 */
export const createCXRTO = (order_id: Id) =>
  post<{ modalInfo?: CxRtoResult | null }>('leader/rvp/create-cx-rto', {
    body: { order_id },
    touches: ORDER_STATE,
    about: `order ${order_id}`,
  });
