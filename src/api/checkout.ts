import { get, post } from './client';
import type { CreatedOrder, OrderCompletion, OrderTerms } from './records/payment';
import type { Id, OpenRecord } from './reply';

export type CompletedOrder = OpenRecord & {
  eventPayload?: OpenRecord & {
    payment_method?: string;
    amount_after_discount?: number;
    cart_value?: number;
  };
  orders?: OpenRecord[];
  billingDetails?: unknown;
  commission?: unknown;
};

export const placeOrder = (order: OrderTerms & { userId?: Id } = {}) =>
  post<CreatedOrder>('/leader/create-order-2', order);

export const completePayment = (completion: Partial<OrderCompletion> = {}) =>
  post<CompletedOrder>('/leader/complete-order-3', completion);

/** What the leader still owes. */
export const requestPayNowOnlinePayment = () =>
  get<{ amount?: number }>('/db/request-online-payment');

export const payNowMakeOnlinePayment = (payment: { amount: number; payment_method: string }) =>
  post<CreatedOrder & { amount?: number }>('/db/make-online-payment', payment);
