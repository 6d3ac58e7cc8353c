import type { LeaveType } from '../../src/api/records/vacation';
import { defineBook, type Ledger } from '../ledger';
import { type Day, dayFromToday } from '../neighbourhood/days';
import type { Words } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';

export type LeaveDay = { leaderPhone: string; day: Day; type: LeaveType };

/** The approved leader's, in days from the first day. No delivery falls on them. */
export const FIRST_LEAVE = { behind: -12, ahead: 5 };

/** So many days may be taken, counted from `PERIOD_DAYS` ago on. */
export const ALLOWANCE: Record<LeaveType, number> = { PAID: 4, UNPAID: 1 };
const PERIOD_DAYS = 90;

/** The first and the last day that can be marked, moved or deleted. */
export const openSpan = () => ({ first: dayFromToday(2), last: dayFromToday(45) });

const leaveIn = (days: number, leaderPhone: string, type: LeaveType = 'PAID'): LeaveDay => ({
  leaderPhone,
  day: dayFromToday(days),
  type,
});

export const leaveDays = defineBook<LeaveDay[]>('leaveDays', () => [
  ...Object.values(FIRST_LEAVE).map((days) => leaveIn(days, leaderPhones.approved)),
  leaveIn(-20, leaderPhones.onLeave, 'UNPAID'),
  leaveIn(0, leaderPhones.onLeave),
  leaveIn(4, leaderPhones.onLeave),
]);

type Closure = { day: Day; why: Words };

/** Days on which nobody may take leave. */
export const closedDays = defineBook<Closure[]>('closedDays', () => [
  { day: dayFromToday(9), why: ['महाबचत सेल', 'The big savings sale'] },
  { day: dayFromToday(23), why: ['त्योहार की सेल', 'The festival sale'] },
]);

/** Leave that the office took back. It costs no balance, and its day can't be marked again. */
const cancelledLeave = defineBook<(Closure & { leaderPhone: string })[]>('cancelledLeave', () => [
  {
    leaderPhone: leaderPhones.approved,
    day: dayFromToday(7),
    why: [
      'उस दिन आपके इलाके में कोई और डिलीवरी नहीं कर सकता',
      'Nobody else can deliver in your area on that day',
    ],
  },
]);

export const cancelledLeaveOf = (ledger: Ledger, phone: string) =>
  ledger.open(cancelledLeave).filter(({ leaderPhone }) => leaderPhone === phone);

export const leaveDaysOf = (ledger: Ledger, phone: string) =>
  ledger.open(leaveDays).filter(({ leaderPhone }) => leaderPhone === phone);

export function leaveLeftOf(ledger: Ledger, phone: string, type: LeaveType) {
  const since = dayFromToday(-PERIOD_DAYS);
  const taken = leaveDaysOf(ledger, phone).filter((one) => one.type === type && one.day >= since);
  return Math.max(0, ALLOWANCE[type] - taken.length);
}
