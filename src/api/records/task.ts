import type { Id } from '../reply';
import type { Amount } from './money';
import type { Sparse } from './order';
import type { SheetItem } from './sheetItem';

export const PROMOTION = 'promotion';
export const ABANDONED_CART = 'abandoned-cart';
export const WALLET_BALANCE_EXPIRY = 'wallet-balance-expiry';

export type CustomerTaskType = typeof ABANDONED_CART | typeof WALLET_BALANCE_EXPIRY;
export type TaskType = CustomerTaskType | typeof PROMOTION;

/** Each comes now as a number, now as text. */
export type TaskCounts = Sparse<{ doneTasks: number | string; totalTasks: number | string }>;

/** A kind without tasks today may be missing. */
export type TodayDailyTasks = TaskCounts & Sparse<Record<TaskType, TaskCounts>>;

export type KindSummary = TaskCounts &
  Sparse<{ totalCartValue: Amount; totalUsers: number | string }>;

export type TaskSummaryResponse = Sparse<{
  /** By the dates of this week. */
  taskSummary: Record<string, TaskCounts | null>;
  todaySummary: Sparse<Record<TaskType, KindSummary> & { day: string }>;
}>;

export type PromotionItem = { id: Id } & Sparse<{
  /** For a video, its cover. */
  banner_image: string;
  video_link: string;
  share_message: string;
  link: string;
  task_done_at: string;
}>;

/** What is to be done about one customer. A cart comes as one such record for each of its lines. */
export type SubTaskRecord = SheetItem & { id: Id } & Sparse<{
    /** The customer's id. */
    entity_id: Id;
    user_name: string;
    user_phone: string;
    new_user: boolean;
    /** Only its absence, or true, means that she is connected. */
    is_customer_connected: boolean;
    task_done_at: string;
    /** The reason that it was marked with. */
    comment: string;
    cashback_amount: Amount;
    goal_achieved: boolean;
    /** The lines of the order that she has placed since. */
    goal_achieved_data: (SheetItem & Sparse<{ commission: Amount }>)[];
    /** Null, not missing, until the reached goal has been shown. */
    goal_achieved_view: boolean;
    // Of a cart.
    coupon: Sparse<{ title: string; coupon: string }>;
    whatsAppTemplate: string;
    // Of cashback.
    expires_at: string;
    cartvalue: Amount;
    couponcode: string;
    coupon_discount: string;
  }>;

type TaskList<Row> = Sparse<{ data: Row[]; whatsAppTemplate: string; app_link: string }>;

export type PromotionTaskList = TaskList<PromotionItem>;
export type WalletTaskList = TaskList<SubTaskRecord>;

export type TaskDetails = {
  [PROMOTION]: PromotionTaskList;
  [ABANDONED_CART]: TaskList<SubTaskRecord>;
  [WALLET_BALANCE_EXPIRY]: WalletTaskList;
};

export type BusinessTip = Sparse<{ title: string; subText: string; icon: string }>;

export type TaskTipsStatus = Sparse<{
  data: TaskCounts;
  tips: Sparse<{ en: BusinessTip[]; hi: BusinessTip[] }>;
}>;

/** The same reasons in the same order. */
export type FeedbackReasons = Sparse<{ en: string[]; hi: string[] }>;

// What the store holds where it differs from the reply.

/** One customer's cart. Its first line also stands for the task. */
export type SubTaskGroup = [id: string, lines: [SubTaskRecord, ...SubTaskRecord[]]];

export type CartTaskGroups = Sparse<{ tasks: SubTaskGroup[]; app_link: string }>;

export type TodayTaskRow = TaskCounts & {
  subtype: TaskType;
  iconName: 'interestedCustomer' | 'wallet' | 'promotion';
  name: string;
  itemTitle: string;
  itemValue: string;
};

export type WeekDayProgress = { dayName: string; isActive: boolean; progress: number };

export type TaskSummary = {
  todayTask: TodayTaskRow[];
  /** From Monday to Sunday, with 0 for a day that the service left out. */
  weekDaysList: (WeekDayProgress | 0)[];
};
