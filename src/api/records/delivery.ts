import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';
import type { ServiceButton } from './orderDetails';

export type MarkingAction =
  | 'confirmPickup'
  | 'unmarkPickup'
  | 'confirmDelivery'
  | 'cancelDelivery'
  | 'confirmCancelReturnReq'
  | 'unmarkDelivery'
  | 'confirmRefund';

export type RrdKind = 'delivery' | 'pickup' | 'refund';

/** `Total` counts what is still to be marked, `Delay` what is past its time. */
export type RrdCounts = Sparse<{ Total: number; Completed: number; Delay: number }>;

export type RrdOverview = Sparse<{
  /** "pending" or "completed"; null when there is no such work at all. */
  status: string;
  refunds_overview: RrdCounts;
  pickups_overview: RrdCounts;
  delivery_overview: RrdCounts;
  /** The markings that ask for confirmation first. */
  showModalsFor: MarkingAction[];
  complaintRaised: Sparse<Record<RrdKind, string>>;
}>;

export type RrdStatus =
  | 'PENDING_DELIVERY_TO_CX'
  | 'MARKED_DELIVERY_TO_CX'
  | 'MARKED_FULL_RTO'
  | 'PENDING_PICKUP_FROM_CX'
  | 'MARKED_PICKUP_FROM_CX'
  | 'MARKED_REFUND_TO_CX';

export type RrdItem = Sparse<{
  product_image: string;
  short_name: string;
  amount: Amount;
  quantity: number;
}>;

/** One delivery, pickup or refund. */
export type RrdEntry = Sparse<{
  order_id: Id;
  /** Of a pickup, a refund, and a delivery that the customer refused. */
  return_req_id: Id;
  status: RrdStatus;
  count: number;
  amount: Amount;
  payment_mode: 'PREPAID' | 'COD';
  is_otp_enabled: boolean;
  delay_count_in_hours: number;
  is_cx_complaint_raised: boolean;
  return_req_items: RrdItem[];
  shipments_list: string[];
  delivered_to_cx_at: string;
  picked_from_cx_at: string;
  cx_rto_raised_at: string;
  refunded_to_cx_at: string;
  /** The refund's rows in the wallet. */
  wt_id: Id | Id[];
}>;

export type RrdCustomer = Sparse<{
  user_id: Id;
  user_name: string;
  phone_number: string;
  address: string;
  distance: string;
  cx_lat: number;
  cx_lng: number;
  /** Cash to settle at the door. Below 0 it is the leader who pays. */
  pay_by_cx: Amount;
  pickups: RrdEntry[];
  delivery: RrdEntry[];
  refunds: RrdEntry[];
}>;

export type MarkingPopup = Sparse<{ heading: string; message: string; buttons: ServiceButton[] }>;

export type RrdTip = Sparse<{
  icon: string;
  heading: string;
  desc: string;
  bgColor: string;
  borderColor: string;
}>;

export type RrdSection = 'delayedCustomers' | 'customers' | 'completedCustomers';

/** The customers of one marking screen. */
export type RrdPage = Sparse<
  Record<RrdSection, RrdCustomer[]> & {
    tasksCount: Sparse<Record<RrdSection, number>>;
    popups: Sparse<Record<MarkingAction, MarkingPopup>>;
    carousel: RrdTip[];
  }
>;
