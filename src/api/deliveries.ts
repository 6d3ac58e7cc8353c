import { ORDER_STATE } from './changes';
import { get, post } from './client';
import { path } from './paths';
import type { RrdOverview, RrdPage } from './records/delivery';
import type {
  DailyDeliveriesOverview,
  DayDeliveries,
  DayReturns,
  DeliveriesListPage,
  DeliveryDaySummary,
} from './records/deliveryDay';
import type { Id, Notice, OpenRecord } from './reply';

/** Without a hub, all of the day's. */
export type DayAtHub = { date: string; spokeName?: string };

export const getDeliveriesList = (limit = 10, offset = 0) =>
  get<DeliveriesListPage>('/leader/deliveries-list', { limit, offset });

export const getTodaysDeliveries = () =>
  get<DailyDeliveriesOverview>('/leader/daily-deliveries/overview', { dataType: 'TODAY' });

const weekOfDeliveries = (dataType: 'FUTURE' | 'PAST') =>
  get<DeliveryDaySummary[]>('/leader/daily-deliveries/group', { dataType, noOfDays: 7 });

export const getUpcomingDeliveries = () => weekOfDeliveries('FUTURE');

export const getPreviousDeliveries = () => weekOfDeliveries('PAST');

export const getDeliveryDetails = ({ date, spokeName = '' }: DayAtHub) =>
  get<DayDeliveries>('/leader/daily-deliveries/daily-deliveries', { date, spokeName });

export const getReturnDetails = ({ date, spokeName = '' }: DayAtHub) =>
  get<DayReturns>('/leader/daily-deliveries/daily-returns', { date, spokeName });

export const getDeliveriesOverview = () => get<RrdOverview>('/leader/my-deliveries-v2/overview');

export const getDeliveryReturn = () => get<RrdPage>('/leader/my-deliveries-v2/deliveries-pickups');

export const getRefunds = () => get<RrdPage>('/leader/my-deliveries-v2/refunds');

export const markOrderAsNotDelivered = (
  order_id: Id,
  report: { item_ids: readonly Id[]; undelivered_reason: Id },
) =>
  post('/leader/mark-cx-order-as-not-delivered', {
    body: report,
    touches: ['orders', 'deliveries'],
    about: `order ${order_id}`,
    countsOnce: true,
  });

// The service may answer a marking by asking for the customer's code: read it with `outcomeOf`.

export const markCxOrderDelivered = (body: OpenRecord) =>
  post<Notice>('/leader/mark-cx-order-as-delivered-2-single', {
    body,
    touches: ORDER_STATE,
    about: `order ${body.order_id}`,
  });

export const markDelivery = (order_id: Id, otp?: string) => markCxOrderDelivered({ order_id, otp });

export const unMarkDelivery = (order_id: Id) =>
  post<Notice>('/leader/unmark-cx-order-as-delivered-2-single', {
    body: { order_id },
    touches: ORDER_STATE,
    about: `order ${order_id}`,
  });

export const cancelPickupReq = (return_req_id: Id, otp?: string, type = 'rvp') =>
  post<Notice>('/leader/rvp/cancel-v2', {
    body: { otp, return_req_id, type },
    touches: ORDER_STATE,
    about: `return ${return_req_id}`,
  });

export const rejectDelivery = (returnId: Id, otp?: string, type = 'cx_rto') =>
  cancelPickupReq(returnId, otp, type);

export const markPickup = (returnId: Id, otp?: string) =>
  post<Notice>(path`/leader/rvp/mark-picked-from-cx/${returnId}`, {
    body: { otp },
    touches: ORDER_STATE,
    about: `return ${returnId}`,
  });

export const unMarkPickup = (returnId: Id) =>
  post<Notice>(path`/leader/rvp/unmark-picked-from-cx/${returnId}`, {
    touches: ORDER_STATE,
    about: `return ${returnId}`,
  });

export const markRefunded = (returnId: Id, otp?: string) =>
  post<Notice>(path`/leader/mark-refunded-to-cx/${returnId}`, {
    body: { otp },
    touches: ['orders', 'deliveries'],
    about: `return ${returnId}`,
  });

export const unMarkRefunded = (returnId: Id) =>
  post<Notice>(path`/leader/unmark-refunded-to-cx/${returnId}`, {
    touches: ['orders', 'deliveries'],
    about: `return ${returnId}`,
  });
