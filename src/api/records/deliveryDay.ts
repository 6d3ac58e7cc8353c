import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';
import type { NewCustomerTip } from './orderDetails';

/** Where the money for returned items goes, or went. "PlSavlo" is the leader's wallet. */
export type RefundDestination =
  'cashToCustomer' | 'cashToPlSavlo' | 'cashRefundedToCustomer' | 'cashRefundedToPlSavlo';

export type ReturnAmounts = Sparse<Record<RefundDestination, number>>;

export type DeliveryDetails = Sparse<{
  /** Only today: "Delivery" while it is under way, then "Delivered". */
  state: string;
  noOfShipments: number;
  noOfOrders: number;
  totalPayableAmount: Amount;
  usersUnableToDeliver: number;
}>;

export type ReturnDetails = Sparse<{
  /** Only today: "Return" while pickups are pending, then "Returned". */
  state: string;
  noOfProducts: number;
  itemsNotReturned: number;
  amount: ReturnAmounts;
  /** Only on coming days: 0 when the refunds go to the customers. */
  amountToBeReturnedToSavlo: number;
}>;

export type DeliveryBoyInfo = Sparse<{
  status: string;
  delivery_boy_name: string;
  delivery_boy_phone: string;
  pl_cx_otp: Id;
}>;

export type DayWork = Sparse<{ deliveryDetails: DeliveryDetails; returnDetails: ReturnDetails }>;

/** Today's work from one hub. */
export type Spoke = DayWork & Sparse<{ spokeName: string; deliveryBoyInfo: DeliveryBoyInfo }>;

/** Any `state` but "Rescheduled" and "Vacationing" is a normal day. */
export type DailyDeliveriesOverview = Sparse<{
  state: string;
  date: string;
  spokeDetails: Spoke[];
}>;

/** Any `state` but "Vacationing" is a normal day. */
export type DeliveryDaySummary = DayWork & Sparse<{ state: string; date: string }>;

export type DayCustomer = Sparse<{
  user_id: Id;
  user_name: string;
  user_phone: string;
  cx_formatted_address: string;
  new_user: boolean;
}>;

export type PaymentModeGroup = Sparse<{
  shipments_list: string[];
  orders_list: Id[];
  amount: Amount;
}>;

export type DeliveryCustomer = DayCustomer &
  Sparse<{ orders_list: Id[]; COD: PaymentModeGroup; PREPAID: PaymentModeGroup }>;

export type DeliverySection =
  'usersToBeDeliveredFirstTime' | 'usersToBeDelivered' | 'usersUnableToDeliver' | 'usersDelivered';

export type DayDeliveries = Sparse<
  Record<DeliverySection, DeliveryCustomer[]> & {
    ordersCount: Sparse<Record<string, number>>;
    amount: Sparse<{ toPay: Amount; paid: Amount }>;
    metadata: Sparse<{ newCxPriorityInfo: NewCustomerTip[] }>;
  }
>;

export type ReturnProduct = Sparse<{
  product_image: string;
  short_name: string;
  price_after_discount: Amount;
  quantity: number;
}>;

export type RefundGroup = Sparse<{
  returnItemsCount: number;
  refundAmount: Amount;
  returnItemsList: ReturnProduct[];
}>;

export type ReturnCustomer = DayCustomer & Sparse<Record<RefundDestination, RefundGroup>>;

export type ReturnSection = 'itemsToBeReturned' | 'itemsNotReturned' | 'itemsReturned';

export type DayReturns = Sparse<
  Record<ReturnSection, ReturnCustomer[]> & {
    returnsCount: Sparse<Record<string, number>>;
    amount: ReturnAmounts;
  }
>;

export type DeliveryListOrder = Sparse<{
  order_id: Id;
  user_name: string;
  user_phone: string;
  num_items: number;
  num_quantity: number;
  payable_amount: Amount;
  payment_mode: string;
  item_ids: Id[];
  /** The day of the delivery, written for people. */
  delivered_at: string;
  /** The `value` of the reason that was reported earlier. */
  undelivered_to_cx_reason: Id;
}>;

export type UndeliveredReason = Sparse<{ value: Id; label: string }>;

export type DeliveriesListPage = Sparse<{
  orders: DeliveryListOrder[];
  /** Over all pages. */
  count: number;
  undeliveredReasons: UndeliveredReason[];
}>;
