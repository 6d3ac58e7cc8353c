/*
 * Writes a time as one line of text, or as an empty string when readDate can't read it.
 */
import { type DateInput, getTime, getWeekdayDayMonthYear, readDate } from '@/i18n/dates';

/** "Monday, 05 June 2023, 3:07PM", in either language. */
export function formatDate(time: DateInput) {
  if (!readDate(time)) return '';
  // Pads a single-digit day: ' 5 ' becomes ' 05 ', while ' 15 ' doesn't match.
  const day = getWeekdayDayMonthYear(time).replace(/ (\d) /, ' 0$1 ');
  return `${day}, ${getTime(time).replace(' ', '')}`;
}
