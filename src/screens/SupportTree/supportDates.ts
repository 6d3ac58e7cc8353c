import {
  type DateInput,
  getOrdinalDayMonth,
  getShortMonthName,
  readDate,
  twoDigits,
} from '@/i18n/dates';

function fieldsOf(date: Date) {
  const hours = date.getHours();
  return {
    day: twoDigits(date.getDate()),
    nthOfMonth: getOrdinalDayMonth(date),
    month: twoDigits(date.getMonth() + 1),
    monthName: getShortMonthName(date),
    year: date.getFullYear(),
    time: `${twoDigits(hours % 12 || 12)}:${twoDigits(date.getMinutes())} ${hours < 12 ? 'a.m.' : 'p.m.'}`,
  };
}

/** English in both languages, and empty for a date that can't be read. */
const pattern = (write: (fields: ReturnType<typeof fieldsOf>) => string) => (input: DateInput) => {
  const date = readDate(input);
  return date ? write(fieldsOf(date)) : '';
};

/** "05/08/2021" */
export const orderDate = pattern((at) => `${at.day}/${at.month}/${at.year}`);

/** "05 Aug 2021, 03:07 p.m." */
export const raisedAt = pattern((at) => `${at.day} ${at.monthName} ${at.year}, ${at.time}`);

/** "5th Aug 2021, 03:07 p.m." */
export const closedAt = pattern((at) => `${at.nthOfMonth} ${at.year}, ${at.time}`);

/** "5th Aug, 03:07 p.m." */
export const summaryTime = pattern((at) => `${at.nthOfMonth}, ${at.time}`);

/** "5th Aug 2021" */
export const messageDay = pattern((at) => `${at.nthOfMonth} ${at.year}`);

/** "03:07 p.m." */
export const messageTime = pattern((at) => at.time);

/** False both ways when either is missing. */
export const isLater = (one: DateInput, other: DateInput) =>
  Number(readDate(one)) > Number(readDate(other));
