import type { Language } from '@/api/records/leader';
import { selectLanguage } from '@/store/slices/auth';
import { store } from '@/store/store';

import { instantOf } from './dateText';

export type DateInput = Date | string | number | null | undefined;

// prettier-ignore
export const monthsArray = [
  'January', 'February', 'March', 'April', 'May', 'June',
  'July', 'August', 'September', 'October', 'November', 'December',
] as const;

// prettier-ignore
const HINDI_MONTHS = [
  'जनवरी', 'फरवरी', 'मार्च', 'अप्रैल', 'मई', 'जून',
  'जुलाई', 'अगस्त', 'सितम्बर', 'अक्टूबर', 'नवम्बर', 'दिसम्बर',
];

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

// By distance from today. The Hindi yesterday ends in a blank.
const DAY_WORDS: Record<Language, Record<number, string>> = {
  en: { [-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow' },
  hi: { [-1]: 'कल ', 0: 'आज', 1: 'कल' },
};

export const MINUTE_MS = 60_000;
export const DAY_MS = 86_400_000;

/** Nothing for an absent or unreadable date. "2023-05-10" is that day here, not in UTC. */
export function readDate(input: DateInput): Date | undefined {
  if (input == null) return undefined;
  const date = new Date(typeof input === 'string' ? instantOf(input) : input);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** Counts local calendar days, however long each of them was. */
export const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

const label = (write: (date: Date) => string | undefined) => (input: DateInput) => {
  const date = readDate(input);
  return (date && write(date)) ?? '';
};

/** "07", also for 7.9: one field of a date or a clock. */
export const twoDigits = (count: number) => String(Math.trunc(count)).padStart(2, '0');

/** "2023-05-09": the day on the phone's calendar, as `readDate` reads it back. */
export const writeDay = label(
  (date) => `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`,
);

export const getEnglishMonthName = label((date) => monthsArray[date.getMonth()]);
export const getHindiMonthName = label((date) => HINDI_MONTHS[date.getMonth()]);

/** "Mar", in either language. */
export const getShortMonthName = (input: DateInput) => getEnglishMonthName(input).slice(0, 3);

/** "2024-03-01" reads "March, 2024", or with three letters "Mar, 2024", in either language. */
export function monthLabelOf(month: string, letters?: number) {
  const name = monthsArray[Number(month.slice(5, 7)) - 1] ?? '';
  return `${name.slice(0, letters)}, ${month.slice(0, 4)}`;
}

/** "20 May 2023", in either language. */
export const getEnglishDayMonthYear = label(
  (date) => `${date.getDate()} ${getEnglishMonthName(date)} ${date.getFullYear()}`,
);

const ORDINAL_ENDINGS = ['th', 'st', 'nd', 'rd'];

/** "3rd Mar", in either language. */
export const getOrdinalDayMonth = label((date) => {
  const day = date.getDate();
  const ending = ((day < 11 || day > 13) && ORDINAL_ENDINGS[day % 10]) || 'th';
  return `${day}${ending} ${getShortMonthName(date)}`;
});

/** "Saturday", in either language. */
export const getWeekday = label((date) => WEEKDAYS[date.getDay()]);

/** "Saturday, 20 May 2023", in either language. */
export const getWeekdayDayMonthYear = label(
  (date) => `${getWeekday(date)}, ${getEnglishDayMonthYear(date)}`,
);

/** "9:07 am" */
export const formatTimeHHMMA = label((date) => {
  const hours = date.getHours();
  const minutes = twoDigits(date.getMinutes());
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'am' : 'pm'}`;
});

/** "9:07 AM" */
export const getTime = (input: DateInput) => formatTimeHHMMA(input).toUpperCase();

export function dateLabels(language: () => Language, today: () => number) {
  const month = (date: Date) =>
    language() === 'en' ? getEnglishMonthName(date) : getHindiMonthName(date);
  const dayMonth = (date: Date) => `${date.getDate()} ${month(date)}`;
  const day = (date: Date) => DAY_WORDS[language()][dayNumber(date) - today()] ?? dayMonth(date);

  return {
    getDayMonth: label(day),
    getDayMonthTime: label((date) => `${day(date).trimEnd()}, ${formatTimeHHMMA(date)}`),
    getHardDayMonth: label(dayMonth),
    getDayMonthYear: label((date) => `${dayMonth(date)} ${date.getFullYear()}`),
    getMonthYear: label((date) => `${month(date)} ${date.getFullYear()}`),
  };
}

/** For handlers and effects. Components take them from `useDates`. */
export const { getDayMonth, getDayMonthTime, getHardDayMonth, getDayMonthYear, getMonthYear } =
  dateLabels(
    () => selectLanguage(store.getState()),
    () => dayNumber(new Date()),
  );
