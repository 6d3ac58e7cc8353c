import { ORDER_STATE } from './changes';
import { get, type Manner, post } from './client';
import type { Amount } from './records/money';
import type {
  BillingLine,
  CreatedOrder,
  OrderCompletion,
  OrderTerms,
  SplitOrder,
} from './records/payment';
import type { Id } from './reply';

export type CompletedOrder = {
  eventPayload?: {
    order_id?: Id;
    payment_method?: string;
    amount_after_discount?: number;
    cart_value?: number;
    collectible_amount?: Amount;
    cart_items?: { sku_id?: Id; quantity?: number; price?: Amount }[];
  };
  orders?: SplitOrder[];
  billingDetails?: BillingLine[];
  commission?: Amount;
};

/** The `error` of a completion that was refused because something sold out meanwhile. */
export const REMOVE_PRODUCTS_FROM_CART = 'REMOVE_PRODUCTS_FROM_CART';

export const placeOrder = (order: OrderTerms & { userId?: Id } = {}) =>
  post<CreatedOrder>('/leader/create-order-2', { body: order, touches: [] });

export const completePayment = (completion: Partial<OrderCompletion> = {}, manner?: Manner) =>
  post<CompletedOrder>('/leader/complete-order-3', {
    body: completion,
    touches: [...ORDER_STATE, 'cart'],
    ...manner,
  });

/** What the leader still owes. */
export const requestPayNowOnlinePayment = () =>
  get<{ amount?: Amount }>('/db/request-online-payment');

export const payNowMakeOnlinePayment = (payment: { amount: Amount; payment_method: string }) =>
  post<CreatedOrder & { amount?: number }>('/db/make-online-payment', {
    body: payment,
    touches: [],
  });

export const payNowCompleteOnlinePayment = (payment: { order_id: Id }, manner?: Manner) =>
  post('/db/confirm-online-payment', { body: payment, touches: [], ...manner });
