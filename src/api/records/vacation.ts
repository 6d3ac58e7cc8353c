import type { Id } from '../reply';
import type { Sparse } from './order';

// Every date here is a calendar day: "YYYY-MM-DD".

export type LeaveType = 'PAID' | 'UNPAID';

/** `value` counts the days that are left. */
export type LeaveBalance = Sparse<{ value: number; hint: string }>;

/** Editable, unless it says otherwise. */
export type UpcomingLeave = Sparse<{ vacation_date: string; type: LeaveType; editable: boolean }>;

export type CancelledLeave = Sparse<{ vacation_date: string; deleted_reason: string }>;

export type PastLeave = Sparse<{ vacation_date: string }>;

export type NoLeaveDate = Sparse<{ leave_date: string; name: string }>;

export type VacationLabels = Sparse<{
  total_month_limit: string;
  limit_exceed: string;
  delete_edit_text: string;
  select_date: string;
  selecting_cancelled_date: string;
  selecting_before_first_date: string;
  selecting_no_leave_date: string;
}>;

export type LeaveRules = Sparse<{ cms_id: Id; detailed: Sparse<{ label: string }> }>;

export type VacationDetails = Sparse<{
  vacation_title: string;
  paid_leaves: LeaveBalance;
  unpaid_leaves: LeaveBalance;
  labels: VacationLabels;
  upcoming_leaves: UpcomingLeave[];
  upcoming_cancelled_leaves: CancelledLeave[];
  past_paid_leaves: PastLeave[];
  past_unpaid_leaves: PastLeave[];
  no_leave_dates: NoLeaveDate[];
  terms_and_conditions: LeaveRules;
  can_apply_from: string;
  can_apply_until: string;
  leader_id: Id;
}>;

/** What a button does is fixed by its place in the list. */
export type LeaveCard = Sparse<{ title: string; buttons: Sparse<{ text: string }>[] }>;

export type UpcomingLeaveCard = LeaveCard &
  Sparse<{ description: string; vacation_date: string; vacation_type: LeaveType }>;

/** The cards of the pop-up on Home. */
export type VacationCards = Sparse<{ TODAY: LeaveCard; UPCOMING: UpcomingLeaveCard }>;
