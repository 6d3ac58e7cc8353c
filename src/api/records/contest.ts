import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';
import type { SheetItem } from './sheetItem';

/** A contest as the lists carry it. */
export type ContestRecord = Sparse<{
  id: Id;
  contest_id: Id;
  contest_name: string;
  description: string;
  contest_banner: string;
  contest_type: string;
  start_time: string;
  end_time: string;
  payout_time: string;
  /** The leader may look at it, but takes no part. */
  can_only_view: boolean;
  show_processing_times: boolean;
  processing_times: Sparse<{ last: string; next: string }>;
}>;

/** A level: so many customers earn this bonus. */
export type ContestSlab = Sparse<{ low: number; payout: number }>;

export type ContestDetailsResponse = Sparse<{
  contest: Sparse<{
    id: Id;
    contest_name: string;
    contest_banner: string;
    contest_type: string;
    start_time: string;
    contest_ended: boolean;
    /** The rules and tips come right after the banners. */
    show_task_on_top: boolean;
    contest_rules_cms_item_id: Id;
    tips_banner: string;
    payout_time: string;
    /** From the lowest level up. */
    slabs: ContestSlab[];
  }>;
  ordered_cx: number;
  total_cx: number;
  /** -1 while no level is reached. */
  current_slab_index: number;
  contest_result_viewed: boolean;
  performance: string;
  can_only_view: boolean;
  can_only_view_banner: string;
  tl_id: Id;
  payout_done: boolean;
  /** Named before it is paid. 0 when no level was cleared. */
  payout_amount: Amount;
}>;

export type ContestCustomer = Sparse<{
  cx_id: Id;
  user_name: string;
  user_phone: string;
  is_new_user: boolean;
  last_ordered_at: string;
  cart: SheetItem[];
  cartTotal: Amount;
  wallet_cashback: Amount;
  coupon: Sparse<{ coupon: string; title: string }>;
  wa_template: string;
  /** Only for those who have ordered in the contest. */
  order_details: Sparse<{
    order_id: Id;
    created_at: string;
    total_cart_value: Amount;
    expected_commission: Amount;
    items: SheetItem[];
  }>;
}>;

export type ContestCustomerPage = Sparse<{
  contestLeaderCustomers: ContestCustomer[];
  orderedCx: number;
  totalCx: number;
}>;

export type ContestSearchResult = Sparse<{
  notOrdered: ContestCustomer[];
  ordered: ContestCustomer[];
}>;
