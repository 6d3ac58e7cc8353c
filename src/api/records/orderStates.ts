import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';

export type StateButton = Sparse<{
  data: string;
  data_props: Sparse<{ textColor: string; buttonColor: string }>;
  requested_redispatch: boolean;
}>;

export type RtoReason = Sparse<{ data: string; reason_code: Id }>;

/** The dialog in which an order that went back undelivered (an RTO) is reported. */
export type RtoModalInfo = Sparse<{
  heading: string;
  data: string;
  options: RtoReason[];
  buttons: StateButton[];
}>;

export type DeliveryPerson = Sparse<{ full_name: string; phone_number: string }>;

/** The box or the action under a state. */
export type OrderStateInfo = Sparse<{
  is_actionable: boolean;
  action: string;
  heading: string;
  /** A message, or for the action "call" whom to call. */
  data: string | DeliveryPerson;
  sub_message: string;
  isFakeDeliveryReported: boolean;
  actionEffect: string;
  actionEffectPayload: Sparse<{ url: string }>;
  buttons: StateButton[];
  modal: RtoModalInfo;
}>;

export type OrderStateDetail = Sparse<{
  /** A state without one is still to come. */
  status: string;
  icon: string;
  /** Of the line that comes down to this state. */
  connecting_color: string;
  status_message: Sparse<{ data: string; delivery_boy_username: string }>;
  date: Sparse<{ data: string }>;
  info: OrderStateInfo;
  data: Sparse<{ total_amount: Amount }>;
}>;

export type OrderStatesReply = Sparse<{
  status_seq: string[];
  order_state_details: OrderStateDetail[];
  total_amount: Amount;
  /** One text for each packet. */
  items: string[];
  /** From before orders were tracked. */
  old_order: boolean;
}>;

export type RtoReport = {
  order_id: Id;
  reason: string;
  reason_code: Id;
  delivery_boy_username: string;
  requested_redispatch: boolean;
};
