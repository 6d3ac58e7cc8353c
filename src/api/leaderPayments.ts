import { type Manner, post } from './client';
import type { CreatedOrder, OrderCompletion, OrderTerms } from './records/payment';
import type { Id, OpenRecord } from './reply';

export type LeaderPaymentDetails = {
  orderItem?: { payable_amount?: number; custom_message?: string };
  refresh?: boolean;
};

/** What leaders buy for themselves: the joining fee ("LEADER_PAYMENT") or a custom product. */
export type LeaderOrderRequest = OrderTerms & {
  sku_id?: Id;
  sku_type?: string;
  total_quantity?: number;
};

export const getLeaderPaymentDetails = (body: OpenRecord = {}) =>
  post<LeaderPaymentDetails>('/leader/get-leader-payment-details', { body, touches: [] });

export const createLeaderPayment = (order: LeaderOrderRequest = {}) =>
  post<CreatedOrder>('/leader/create-custom-order', { body: order, touches: [] });

export const completeLeaderPayment = (completion: OrderCompletion, manner?: Manner) =>
  post('/leader/complete-custom-order', { body: completion, touches: ['orders'], ...manner });
