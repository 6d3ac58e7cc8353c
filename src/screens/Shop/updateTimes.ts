import type { ShopUpdate } from '@/api/records/shop';
import { type DateInput, dayNumber, getTime, getWeekday, readDate, twoDigits } from '@/i18n/dates';

const NEW_FOR_MINUTES = 120;

export type UpdateRow =
  | { type: 'NewUpdatesHeader' | 'AllUpdatesHeader'; data?: undefined }
  | { type: 'Card'; data: ShopUpdate };

export function isNewUpdate({ created_ts }: ShopUpdate, now: Date) {
  const created = readDate(created_ts);
  return !!created && Math.trunc((+now - +created) / 60_000) <= NEW_FOR_MINUTES;
}

/** The cards, with a header before the new ones and wherever older ones follow them. */
export const buildUpdateRows = (updates: readonly ShopUpdate[], now = new Date()) =>
  updates.flatMap((data, index): UpdateRow[] => {
    const card = { type: 'Card', data } as const;
    const before = updates[index - 1];
    if (isNewUpdate(data, now)) return before ? [card] : [{ type: 'NewUpdatesHeader' }, card];
    return !before || isNewUpdate(before, now) ? [{ type: 'AllUpdatesHeader' }, card] : [card];
  });

/** "03:07 PM", "Yesterday" or "Monday", in either language. `today` is a `dayNumber`. */
export function timeTextOf(time: DateInput, today: number) {
  const date = readDate(time);
  if (!date) return '';
  const daysAgo = today - dayNumber(date);
  if (daysAgo === 0) return getTime(date).padStart('hh:mm AM'.length, '0');
  return daysAgo === 1 ? 'Yesterday' : getWeekday(date);
}

/** "07s", "05min 07s" or "26hr". Empty once the time is past. */
export function formatTimeLeft(time: DateInput, now: Date) {
  const left = (Number(readDate(time)) - +now) / 1000;
  if (!(left > 0)) return '';
  if (left >= 3600) return `${twoDigits(left / 3600)}hr`;
  const seconds = `${twoDigits(left % 60)}s`;
  return left < 60 ? seconds : `${twoDigits(left / 60)}min ${seconds}`;
}
