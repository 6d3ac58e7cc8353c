import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';

/** A question that the service words. A button with `isApi` false only closes it. */
export type ServiceButton = Sparse<{ text: string; color: string; isApi: boolean }>;

export type PriceRow = Sparse<{
  text: string;
  amount: string;
  bold: boolean;
  amountGreen: boolean;
}>;

export type OrderItem = Sparse<{
  slug: string;
  product_image: string;
  name: string;
  total_after_discount: Amount;
  quantity: number;
  commission: Amount;
}>;

/** One child order. */
export type OrderItemList = Sparse<{
  order_id: Id;
  status: string;
  item_list_status: string;
  item_list_status_icon: string;
  item_list_status_color: string;
  /** The expected day of delivery. */
  edd: string;
  delivered_at: string;
  cancelled_at: string;
  items: OrderItem[];
}>;

/** The customer's request to send the whole order back. */
export type CxRtoDetails = Sparse<{
  agg_status_icon: string;
  cx_rto_status_text: string;
  cx_rto_status_color: string;
  is_cancellable: boolean;
  return_req_id: Id;
  type: string;
  cancel_confirmation_modal_info: Sparse<{
    heading: string;
    message: string;
    cancel_confirm_options: ServiceButton[];
  }>;
}>;

export type NewCustomerTip = Sparse<{ title: string; icon: string; description: string }>;

export type OrderDetailsRecord = Sparse<{
  order_id: Id;
  created_at: string;
  user_id: Id;
  user_name: string;
  user_phone: string;
  user_address: string;
  is_new_user: boolean;
  metadata: Sparse<{ newCxPriorityInfo: NewCustomerTip[] }>;
  share_message: string;
  total_sales: Amount;
  total_commission: Amount;
  priceDetails: PriceRow[];
  refundDetails: PriceRow[];
  show_refundable_amount: boolean;
  refundable_amount: Amount;
  cancellable: boolean;
  itemLists: OrderItemList[];
  cx_rto_details: CxRtoDetails;
}>;

/** `date` is sent, `date_text` is shown. */
export type PickupDay = Sparse<{ date: string; date_text: string }>;

export type RvpReason = Sparse<{
  key: string;
  text: string;
  label: string;
  subTitle: string;
  images_mandatory: boolean;
  comment_mandatory: boolean;
}>;

/** One type of request, such as "REFUND" or "REPLACE". */
export type RvpOption = Sparse<{
  key: string;
  cta_text: string;
  enabled: boolean;
  reasons: RvpReason[];
  success: Sparse<{ heading_text: string; message_text: string; cta_text: string }>;
}>;

/** The return data of one product of an order. */
export type RvpOrderItem = Sparse<{
  parent_order: Id;
  /** The child order that holds the product. */
  order_id: Id;
  order_item_id: Id;
  enable_return: boolean;
  return_time_text: string;
  replace_time_text: string;
  return_window_expired_text: string;

  /** The most units that may go back. */
  quantity: number;
  short_name: string;
  product_image: string;
  price: Amount;
  quantity_selection_text: string;
  choose_return_reason_text: string;
  options: RvpOption[];
  default_option: string;
  allow_scheduling: boolean;
  return_window_days: number;
  replacement_window_days: number;
  possible_pickup_days: PickupDay[];
  policy_time_over: boolean;
  policy_time_over_warning: string;
  policy_time_over_info: string;
  comment_heading_text: string;
  comment_placeholder_text: string;
  comment_text_length: number;
  select_images_text: string;
  max_image_count: number;
}>;

export type MarkingButton = Sparse<{
  key: string;
  cta: string;
  textColor: string;
  backgroundColor: string;
}>;

/** The card on which an order is marked as delivered, or as sent back whole. */
export type CxDeliveryCard = Sparse<{
  heading: string;
  heading_color: string;
  subHeading: string;
  subHeading_color: string;
  message: string;
  message_color: string;
  buttons: MarkingButton[];
  deliver_to_cx_modal: Sparse<{ heading: string; message: string; buttons: ServiceButton[] }>;
}>;

export type OrderReturnData = Sparse<{ items: RvpOrderItem[]; cx_delivery: CxDeliveryCard }>;
