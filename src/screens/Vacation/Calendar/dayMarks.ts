import { addDays } from 'date-fns/addDays';

import type { LeaveType, VacationDetails } from '@/api/records/vacation';
import { recordsIn } from '@/api/reply';
import { writeDay } from '@/i18n/dates';

import type { Selection } from './selection';

export type LeaveDayStatus =
  'no_leave' | 'today' | 'already_taken' | 'not_allowed' | 'cancelled_by_admin' | 'paid' | 'unpaid';

export type DayMark = {
  status: LeaveDayStatus;
  caption?: 'today' | 'paid' | 'unpaid' | 'cancelled';
  /** Why no leave may be taken on the day. */
  occasion?: string | null;
};

export const FREE_DAY: DayMark = { status: 'no_leave' };

type Day = string | null | undefined;

const marked = (days: Day[], mark: DayMark) => days.map((day) => [day, mark] as const);

/** By day. Of several marks for one day, the later one here wins. */
export function dayMarksOf(details: VacationDetails, selection: Selection, today: Date) {
  const taken = (wanted: LeaveType) =>
    recordsIn(details.upcoming_leaves)
      .filter(({ type }) => type === wanted)
      .map(({ vacation_date }) => vacation_date);
  const cancelled = recordsIn(details.upcoming_cancelled_leaves).map((one) => one.vacation_date);

  return new Map<Day, DayMark>([
    [writeDay(today), { status: 'today', caption: 'today' }],
    [writeDay(addDays(today, 1)), { status: 'today' }],
    ...marked(taken('PAID'), { status: 'already_taken', caption: 'paid' }),
    ...recordsIn(details.no_leave_dates).flatMap(({ leave_date, name }) =>
      marked([leave_date], { status: 'not_allowed', occasion: name }),
    ),
    ...marked(taken('UNPAID'), { status: 'already_taken', caption: 'unpaid' }),
    ...marked(cancelled, { status: 'cancelled_by_admin', caption: 'cancelled' }),
    ...marked(selection.paid, { status: 'paid', caption: 'paid' }),
    ...marked(selection.unpaid, { status: 'unpaid', caption: 'unpaid' }),
  ]);
}
