import type { Language } from '@/api/records/leader';
import {
  type DateInput,
  DAY_MS,
  dayNumber,
  getDayMonthYear,
  getTime,
  MINUTE_MS,
  readDate,
} from '@/i18n/dates';
import { fillPlaceholders, findText, type TextPath } from '@/i18n/lookup';
import type { ContestStartCountdown } from '@/store/slices/contestViews';

/** NaN for what is no date, which is thus neither ahead nor past. */
const msUntil = (moment: DateInput, now = Date.now()) => Number(readDate(moment)) - now;

const calendarDaysUntil = (date: Date) => dayNumber(date) - dayNumber(new Date());

export const isAhead = (moment: DateInput) => msUntil(moment) > 0;

export const hasPassed = (moment: DateInput) => msUntil(moment) < 0;

export function countdownTo(moment: DateInput): ContestStartCountdown | null {
  const start = readDate(moment);
  if (!start || !isAhead(start)) return null;
  if (calendarDaysUntil(start) === 0) return { final_date: getTime(start), time_flag: true };
  return { final_date: Math.max(1, Math.trunc(msUntil(start) / DAY_MS)), time_flag: null };
}

type Wording = 'hour' | 'minute' | 'today' | 'tomorrow' | 'otherDay';

const wordingIn = (language: Language, name: Wording) =>
  findText(language, `screens/Contest/times/${name}` satisfies TextPath);

/** How long until the results are worked out again. */
export function timeToNextUpdate(next: DateInput, now: number, language: Language) {
  const minutes = Math.trunc(msUntil(next, now) / MINUTE_MS);
  if (Number.isNaN(minutes)) return '';
  return minutes < 60
    ? `${Math.abs(minutes % 60)} ${wordingIn(language, 'minute')}`
    : `${Math.trunc(minutes / 60)} ${wordingIn(language, 'hour')}`;
}

/** When a payout arrives. */
export function getDayMonthContestUpdate(moment: DateInput, language: Language) {
  const date = readDate(moment);
  if (!date) return '';
  const name = (['today', 'tomorrow'] as const)[calendarDaysUntil(date)] ?? 'otherDay';
  return fillPlaceholders(wordingIn(language, name), { day: getDayMonthYear(date) }, '$');
}
