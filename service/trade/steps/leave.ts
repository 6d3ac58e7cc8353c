/*
 * Marks, moves and deletes a leader's days of leave. Marking and moving pass each new day through
 * obstacleTo, which gives the words of the first rule the day breaks, and requireFree turns them
 * into a refusal. Refusals throw, so all checks run before the first change and a refused call
 * leaves the book as it was.
 */
import type { Ledger } from '../../ledger';
import { type Day, dayOf } from '../../neighbourhood/days';
import type { Words } from '../../neighbourhood/language';
import {
  cancelledLeaveOf,
  closedDays,
  leaveDays,
  leaveDaysOf,
  leaveLeftOf,
  openSpan,
} from '../leave';
import { deny } from './refusals';

export const TOO_EARLY: Words = [
  'छुट्टी कम से कम 2 दिन पहले लगानी या बदलनी होती है',
  'Leave is marked or changed at least 2 days ahead',
];
export const CLOSED: Words = ['इस दिन छुट्टी नहीं ली जा सकती', 'No leave can be taken on this day'];
export const NONE_LEFT: Words = ['आपकी और छुट्टियां नहीं बची हैं', 'You have no more leave left'];
const NO_DAY: Words = ['तारीख़ सही नहीं है', 'The date is not valid'];

/**
 * Noon is parsed in local time and turned back into text. Where the engine rolls 30 February over
 * into March, the text comes back different and the day fails.
 */
function isDay(text: string) {
  const noon = new Date(`${text}T12:00:00`);
  return !Number.isNaN(noon.getTime()) && dayOf(noon) === text;
}

const leaveOn = (ledger: Ledger, phone: string, day: Day) =>
  leaveDaysOf(ledger, phone).find((one) => one.day === day);

function obstacleTo(ledger: Ledger, phone: string, day: Day): Words | undefined {
  const { first, last } = openSpan();
  // Days closed for everyone, and those on which this leader's own leave was cancelled.
  const closures = [...ledger.open(closedDays), ...cancelledLeaveOf(ledger, phone)];
  // Comes first because the comparisons below are between texts, which follow the calendar only
  // for real days in year-month-day form.
  if (!isDay(day)) return NO_DAY;
  if (day < first) return TOO_EARLY;
  if (day > last) return ['इतनी आगे की छुट्टी अभी नहीं लग सकती', 'This day is too far ahead'];
  if (closures.some((one) => one.day === day)) return CLOSED;
  if (leaveOn(ledger, phone, day))
    return ['इस दिन की छुट्टी पहले से लगी है', 'You already have leave on this day'];
  return undefined;
}

function requireFree(ledger: Ledger, leaderPhone: string, day: Day) {
  const obstacle = obstacleTo(ledger, leaderPhone, day);
  if (obstacle) deny(ledger, { leaderPhone }, ...obstacle);
}

/** All of the days or none: paid ones in their order while any are left, then unpaid ones. */
export function markLeave(ledger: Ledger, leaderPhone: string, asked: Day[]) {
  // A day asked for twice counts once, so it can't use up two days of leave.
  const days = [...new Set(asked)];
  // Read before any row is added, since the split below counts from this number.
  const paidLeft = leaveLeftOf(ledger, leaderPhone, 'PAID');
  if (days.length === 0) deny(ledger, { leaderPhone }, ...NO_DAY);
  // A separate loop from the one that writes: a bad last day must not leave the earlier ones
  // marked.
  for (const day of days) requireFree(ledger, leaderPhone, day);
  if (days.length > paidLeft + leaveLeftOf(ledger, leaderPhone, 'UNPAID')) {
    deny(ledger, { leaderPhone }, ...NONE_LEFT);
  }
  for (const [index, day] of days.entries()) {
    // With 2 paid days left and 3 asked for, indexes 0 and 1 are paid and index 2 is unpaid.
    ledger.open(leaveDays).push({ leaderPhone, day, type: index < paidLeft ? 'PAID' : 'UNPAID' });
  }
}

export function moveLeave(ledger: Ledger, leaderPhone: string, from: Day, to: Day) {
  // The row is changed in place at the end, so a moved leave keeps its paid or unpaid type.
  const leave =
    leaveOn(ledger, leaderPhone, from) ??
    deny(ledger, { leaderPhone }, 'इस दिन आपकी छुट्टी नहीं है', 'You have no leave on this day');
  if (from === to) return;
  // Both ends are checked: leave too close to today can't be moved away, and the new day must be
  // free.
  if (from < openSpan().first) deny(ledger, leave, ...TOO_EARLY);
  requireFree(ledger, leaderPhone, to);
  leave.day = to;
}

export function deleteLeave(ledger: Ledger, leaderPhone: string, days: Day[]) {
  // All days are checked before the first is removed.
  if (days.some((day) => day < openSpan().first)) deny(ledger, { leaderPhone }, ...TOO_EARLY);
  const book = ledger.open(leaveDays);
  for (const day of days) {
    // Searched afresh for each day, because a splice shifts the rows behind it. A day without
    // leave is skipped.
    const place = book.findIndex((one) => one.leaderPhone === leaderPhone && one.day === day);
    if (place >= 0) book.splice(place, 1);
  }
}
