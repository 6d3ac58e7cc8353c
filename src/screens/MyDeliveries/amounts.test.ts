/*
 * Checks, by tables of cases, which label and sum a day's returns and cash lead to. The return
 * cases all have three items, so `itemsNotReturned: 3` means that everything was kept.
 */
import type { DayDeliveries, ReturnDetails } from '@/api/records/deliveryDay';

import { cashOfDay, refundOf } from './amounts';

// In the first case both wallet sums are positive and the refunded 40 wins over 120, because its
// key is tried first. Zero and negative sums count as absent.
test.each<[ReturnDetails, string | undefined, number | null]>([
  [{ amount: { cashToPlSavlo: 120, cashRefundedToPlSavlo: 40 } }, 'cashRefundedToPlSavlo', 40],
  [{ amount: { cashToPlSavlo: 0, cashToCustomer: 75 } }, 'cashToCustomer', null],
  [{ amount: { cashToPlSavlo: -5 } }, undefined, null],
  [{ amount: null }, undefined, null],
  [{ itemsNotReturned: 1, amount: { cashToPlSavlo: 120 } }, 'cashToPlSavlo', 120],
  [{ itemsNotReturned: 3, amount: { cashToPlSavlo: 120 } }, 'willComeToSavlo', 0],
  [{ itemsNotReturned: 3, amount: { cashToCustomer: 80 } }, 'willGoToCustomer', null],
])('of three items, %j reads %s %s', (details, label, amount) =>
  expect(refundOf({ noOfProducts: 3, ...details })).toEqual({ label, amount }),
);

/**
 * One waiting customer, so the day is not settled by an empty list alone.
 */
const waiting = { usersToBeDelivered: [{}] };

// Today is fixed at 2 a.m. local time on 10 May; the month 4 counts from zero. With both sums
// zero, 10 May is still `toPay` while 9 May has passed and reads `paid`.
test.each<[DayDeliveries, string, string, string]>([
  [{ ...waiting, amount: { toPay: 350.5, paid: 20 } }, '2024-05-10', 'toPay', '350.50'],
  [{ ...waiting, amount: { toPay: 0, paid: 20 } }, '2024-05-10', 'paid', '20.00'],
  [{ ...waiting, amount: { toPay: 0, paid: 0 } }, '2024-05-10', 'toPay', '0.00'],
  [{ ...waiting, amount: { toPay: 0, paid: 0 } }, '2024-05-09', 'paid', '0.00'],
  [{ usersToBeDeliveredFirstTime: [{}] }, '2024-05-09', 'toPay', '0.00'],
  [{ usersUnableToDeliver: [{}], amount: { toPay: 90, paid: 20 } }, '2024-05-10', 'paid', '20.00'],
])('early on 10 May, %j of %s reads %s %s', (day, date, label, sum) =>
  expect(cashOfDay(day, date, new Date(2024, 4, 10, 2))).toEqual({ label, sum }),
);
