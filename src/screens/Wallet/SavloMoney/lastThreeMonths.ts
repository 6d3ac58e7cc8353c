import { writeDay } from '@/i18n/dates';

/** A day that the first month lacks rolls over: from 31 May they reach back to early March. */
export function lastThreeMonths(today = new Date()) {
  const from = new Date(today.getFullYear(), today.getMonth() - 3, today.getDate());
  return { from: writeDay(from), to: writeDay(today) };
}
