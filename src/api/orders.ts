import { ORDER_STATE } from './changes';
import { get, post } from './client';
import { path } from './paths';
import type { OrderPage } from './records/order';
import type { OrderDetailsRecord } from './records/orderDetails';
import type { OrderStatesReply, RtoReport } from './records/orderStates';
import type { TicketOrder } from './records/support';
import type { Id, Page } from './reply';

export type OrderFilter = Page & {
  query?: string;
  userId?: Id;
  date?: string;
  vacationMode?: boolean;
};

type WhichOrder = { orderId: Id; isVacationOrder?: boolean };

export const getAllOrders = ({
  offset = 0,
  limit = 10,
  query,
  userId,
  date,
  vacationMode = false,
}: OrderFilter = {}) =>
  get<OrderPage>('/leader/orders-list', {
    offset,
    limit,
    searchTerm: query,
    userId,
    date,
    vacationMode,
  });

export const getOrderDetailByIdV2 = ({ orderId, isVacationOrder = false }: WhichOrder) =>
  get<OrderDetailsRecord>(path`/leader/order-details-v2/${orderId}`, { isVacationOrder });

/** The older form of an order. */
export const getOrderDetailById = ({ orderId, isVacationOrder = false }: WhichOrder) =>
  get<TicketOrder>(path`/leader/order-details/${orderId}`, { isVacationOrder });

/** Each reason's text under its key. */
export const orderCancellationReasons = () =>
  get<Record<string, string>>('/leader/cancellation-reasons');

export const cancelOrder = (body: { orderId?: Id; cancellationReason?: string } = {}) =>
  post<{ cancelled?: boolean }>('/leader/cancel', {
    body,
    touches: ORDER_STATE,
    about: `order ${body.orderId}`,
  });

export const getOrderStates = (order_id: Id) =>
  get<OrderStatesReply>('/leader/v4/order-states', { order_id });

export const reportRTO = (body: RtoReport) =>
  post<{ message?: string }>('/leader/v2/report-rto', {
    body,
    touches: ORDER_STATE,
    about: `order ${body.order_id}`,
    countsOnce: true,
  });

/** Posts to an address that an action of the order's states supplies. */
// What a repeat does there is unknown: after a lost answer, only the states that load again tell.
export const postActionCall = (body: { order_id: Id }, address: string) =>
  post<{ message?: string }>(address, {
    body,
    touches: ORDER_STATE,
    about: `order ${body.order_id}`,
  });
