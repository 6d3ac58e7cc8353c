import { defineBook, type Ledger } from '../ledger';
import { dayFromToday, type Day } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';

export type LeaveDay = { leaderPhone: string; day: Day; type: 'PAID' | 'UNPAID' };

/** The approved leader's, in days from the first day. No delivery falls on them. */
export const FIRST_LEAVE = { behind: -12, ahead: 5 };

export const leaveDays = defineBook<LeaveDay[]>('leaveDays', () =>
  Object.values(FIRST_LEAVE).map((days) => ({
    leaderPhone: leaderPhones.approved,
    day: dayFromToday(days),
    type: 'PAID',
  })),
);

export const leaveDaysOf = (ledger: Ledger, phone: string) =>
  ledger.open(leaveDays).filter(({ leaderPhone }) => leaderPhone === phone);
