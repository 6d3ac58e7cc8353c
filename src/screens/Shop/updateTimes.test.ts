/*
 * Checks the headers, the time left and the time text of updateTimes against one fixed now.
 */
import { dayNumber } from '@/i18n/dates';

import { buildUpdateRows, formatTimeLeft, timeTextOf } from './updateTimes';

/**
 * Months count from 0: this is 15 May 2024, 4 PM local time.
 */
const now = new Date(2024, 4, 15, 16, 0);
const inSeconds = (seconds: number) => new Date(+now + seconds * 1000).toISOString();

/**
 * Whole minutes count: 120 min 59 s is still new, 121 min isn't.
 */
const NEW = { created_ts: inSeconds(-(120 * 60 + 59)) };
const OLD = { created_ts: inSeconds(-121 * 60) };

// The initials N and A stand for the two headers, C for a card.
test.each([
  [[NEW, NEW], 'NCC'],
  [[OLD, OLD], 'ACC'],
  [[NEW, OLD, NEW, OLD], 'NCACCAC'],
])('headers, case %#', (updates, initials) => {
  expect(
    buildUpdateRows(updates, now)
      .map(({ type }) => type[0])
      .join(''),
  ).toBe(initials);
});

test.each([
  [inSeconds(7), '07s'],
  [inSeconds(90), '01min 30s'],
  [inSeconds(125 * 60), '02hr'],
  [inSeconds(26 * 3600), '26hr'],
  [inSeconds(-5), ''],
  ['soon', ''],
])('the time left until %s is "%s"', (time, text) => {
  expect(formatTimeLeft(time, now)).toBe(text);
});

// Calendar days decide: 23:59 the day before is 16 hours back, yet reads Yesterday.
test.each([
  [new Date(2024, 4, 15, 15, 7), '03:07 PM'],
  [new Date(2024, 4, 14, 23, 59), 'Yesterday'],
  [new Date(2024, 3, 29), 'Monday'],
  [undefined, ''],
])('%s reads "%s"', (time, text) => {
  expect(timeTextOf(time, dayNumber(now))).toBe(text);
});
