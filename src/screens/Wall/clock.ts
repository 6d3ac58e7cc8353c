/*
 * Turns the times of posts and polls into what the cards need: the words for a post's age, and
 * whether a poll is open. Both hooks measure against the shared clock from useClock.
 */
import type { WallPoll } from '@/api/records/wall';
import { useClock } from '@/behaviour/useClock';
import { type Translate, useT } from '@/i18n';
import { type DateInput, DAY_MS, MINUTE_MS, readDate } from '@/i18n/dates';

/**
 * Longest first, because the search takes the first unit that fits.
 */
const UNITS = [
  { length: 365 * DAY_MS, one: 'screens/Wall/ago/year', many: 'screens/Wall/ago/years' },
  { length: 30 * DAY_MS, one: 'screens/Wall/ago/month', many: 'screens/Wall/ago/months' },
  { length: DAY_MS, one: 'screens/Wall/ago/day', many: 'screens/Wall/ago/days' },
  { length: 60 * MINUTE_MS, one: 'screens/Wall/ago/hour', many: 'screens/Wall/ago/hours' },
  { length: MINUTE_MS, one: 'screens/Wall/ago/minute', many: 'screens/Wall/ago/minutes' },
] as const;

function inWords(elapsed: number, t: Translate) {
  // At 90 minutes the hour is the first fit, and 1.5 is rounded down to one hour. Less than a
  // minute, or a time still ahead, gives the "moment" text.
  const unit = UNITS.find(({ length }) => elapsed >= length);
  if (!unit) return t('screens/Wall/ago/moment');
  const count = Math.floor(elapsed / unit.length);
  return t(count === 1 ? unit.one : unit.many, { count });
}

/** "3 hours ago", or the empty text without a time. */
export function useTimeSince(time: DateInput) {
  const t = useT();
  const now = useClock();
  const then = readDate(time)?.getTime();
  return then === undefined ? '' : inWords(now - then, t);
}

export function useIsRunning(poll: WallPoll | null | undefined) {
  const now = useClock();
  // A missing start or end makes the comparison fail, so such a poll never runs.
  const start = readDate(poll?.start_time)?.getTime() ?? Infinity;
  const end = readDate(poll?.end_time)?.getTime() ?? -Infinity;
  return start <= now && now <= end;
}
