import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';
import type { PickupDay, ServiceButton } from './orderDetails';

/** One row of the returns tab. */
export type ReturnRequest = Sparse<{
  return_req_id: Id;
  /** "rvp" for one product, "cx_rto" for a whole order. */
  type: string;
  order_id: Id;
  parent_order: Id;
  is_vacation_order: boolean;
  order_created_at: string;
  qty: number | string;
  product_images: string[];
  short_name: string;
  user_name: string;
  user_phone: string;
  cx_formatted_address: string;
  price_after_discount: Amount;
  payment_status: string;

  status: string;
  agg_status_text: string;
  agg_status_icon: string;
  agg_status_color: string;
  pickup_date_text: string;
  reject_reason: string;
  resolved_status: Sparse<{ key: string; value: string; color: string; is_external_link: boolean }>;

  enable_cancel: boolean;
  cancel_btn_text: string;
  cant_cancel_text: string;
  cancel_confirmation_heading: string;
  cancel_confirmation_text: string;
  cancel_confirm_options: ServiceButton[];
  enable_schedule: boolean;
  set_schedule_date_text: string;
  possible_pickup_days: PickupDay[];

  // Only an event carries these.
  sku_id: Id;
  returnable: boolean;
  days_left: number;
  return_reason: string;
  request_type: string;
  return_qty: number;
}>;

export type ReturnRequestPage = { data?: ReturnRequest[]; count?: number };

export type PickupResult = { heading?: string; message?: string; cta_text?: string };

/** The declaration that the leader accepts before a whole order goes back. */
export type CxRtoPage = Sparse<{
  declaration_heading: string;
  /** Spelt as the service spells it. */
  delclaration_items: string[];
  shipment_ids: string[];
  declaration_warning_text: string;
  submit_button_text: string;
  submit_warning_text: string;
  order_id: Id;
  user_id: Id;
  user_name: string;
}>;

export type CxRtoResult = Sparse<{ heading: string; message: string; buttons: ServiceButton[] }>;
