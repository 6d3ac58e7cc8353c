import { getEnglishMonthName, readDate, type DateInput } from '@/i18n/dates';

const SUFFIXES = ['th', 'st', 'nd', 'rd'];

/** "3rd Mar", in either language. Empty for a date that can't be read. */
export function requestDate(input: DateInput) {
  const day = readDate(input)?.getDate();
  if (!day) return '';
  const isTeen = day > 10 && day < 20;
  const suffix = (!isTeen && SUFFIXES[day % 10]) || 'th';
  return `${day}${suffix} ${getEnglishMonthName(input).slice(0, 3)}`;
}
