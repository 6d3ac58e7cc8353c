import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';

export type LogisticsVideoInfo = Sparse<{ url: string; title: string; cta: string }>;

/** A line of text ("li", also without a type) or the address of a picture ("image"). */
export type InfoItem = Sparse<{ type: string; value: string }>;

export type LogisticsModalInfo = Sparse<{
  tab1_title: string;
  tab1: InfoItem[];
  tab2_title: string;
  tab2: InfoItem[];
}>;

export type AddressWarning = Sparse<{
  title: string;
  body_title: string;
  description: string;
  cta: string;
}>;

export type LogisticsInfo = Sparse<{
  video1: LogisticsVideoInfo;
  video2: LogisticsVideoInfo;
  modal: LogisticsModalInfo;
  warning_popup: AddressWarning;
  error_popup: string;
}>;

export type BrownLogisticsConfig = Sparse<{
  show_brown_logistics_info: boolean;
  show_address_warning: boolean;
  total_earnings: Amount;
  metadata: Sparse<{ logistics_info: LogisticsInfo }>;
}>;

/** An order that is offered to the leader for delivery. */
export type BrownLogisticsRequest = Sparse<{
  id: Id;
  order_id: Id;
  username: string;
  user_address: string;
  /** The day on which the order is expected. */
  order_edd: string;
  packet_count: number;
  payable_amount: Amount;
}>;

export type PendingRequests = Sparse<{
  new_requests: BrownLogisticsRequest[];
  old_requests: BrownLogisticsRequest[];
}>;

export type AcceptedRequests = Sparse<{
  to_be_delivered_orders: BrownLogisticsRequest[];
  delivered_orders: BrownLogisticsRequest[];
}>;

export type Decision = 'accept' | 'reject';
