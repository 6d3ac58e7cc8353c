// Script engines agree only on strict ISO texts, so no text is left to `new Date`.

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

const WEEKDAY = /^(?:sun|mon|tue|wed|thu|fri|sat)[a-z]*,? /;
/**
 * The day may be absent: "2024-05" is read as the first of May.
 */
const YEAR_FIRST = /^(\d{4})[-/](\d\d?)(?:[-/](\d\d?))?(.*)$/;
const DAY_FIRST = /^(\d\d?)[ -]([a-z]{3,9}),?[ -](\d{4})(.*)$/;
const MONTH_FIRST = /^([a-z]{3,9}) (\d\d?),? (\d{4})(.*)$/;
const TIME = /^(?:t|,? )(\d\d?):(\d\d)(?::(\d\d)(?:\.(\d+))?)? ?(am|pm)? ?(.*)$/;
const ZONE = /^(?:z|gmt|utc)?(?:([+-])(\d\d):?(\d\d)?)?(?: \(.*\))?$/;

/** The month counts from 0; `rest` is what follows the day. */
function dayIn(text: string) {
  // Three letters decide, so "sept" and "september" are both 8. An unknown name gives -1, which
  // the calendar check in `instantOf` turns down.
  const monthNamed = (name = '') => MONTHS.indexOf(name.slice(0, 3));
  const found = (year?: string, month = -1, day = '1', rest = '') =>
    ({ year: Number(year), month, day: Number(day), rest }) as const;

  const numeric = YEAR_FIRST.exec(text);
  if (numeric) return found(numeric[1], Number(numeric[2]) - 1, numeric[3], numeric[4]);
  const indian = DAY_FIRST.exec(text);
  if (indian) return found(indian[3], monthNamed(indian[2]), indian[1], indian[4]);
  const american = MONTH_FIRST.exec(text);
  return american && found(american[3], monthNamed(american[1]), american[2], american[4]);
}

function timeIn(text: string) {
  // A date without a time means midnight.
  const match = TIME.exec(text || ' 0:00');
  if (!match) return undefined;
  const [, hour, minute, second = '0', fraction = '', half, zone = ''] = match;
  // 12 counts as 0 before the half is added: "12:05 am" is hour 0, "12:05 pm" hour 12.
  const hours = half ? (Number(hour) % 12) + (half === 'pm' ? 12 : 0) : Number(hour);
  // Cut or filled to three digits: "5" is 500 ms, "123456" is 123 ms.
  const milliseconds = Number(fraction.padEnd(3, '0').slice(0, 3));
  const clock = [hours, Number(minute), Number(second), milliseconds] as const;
  return clock[0] <= 24 && clock[1] < 60 && clock[2] < 60 ? { clock, zone } : undefined;
}

function minutesAheadOfUtc(zone: string) {
  const match = ZONE.exec(zone);
  // NaN carries through the sum in `instantOf`, so an unknown ending such as "soon" spoils the
  // whole text.
  if (!match) return NaN;
  const [, sign, hours = '0', minutes = '0'] = match;
  return (sign === '-' ? -1 : 1) * (60 * Number(hours) + Number(minutes));
}

/** Milliseconds since 1970, or NaN. A text that names no zone is in the phone's. */
export function instantOf(text: string): number {
  // The patterns know only lower case. The weekday is dropped without being compared to the date.
  const date = dayIn(text.trim().toLowerCase().replace(WEEKDAY, ''));
  const time = date && timeIn(date.rest);
  if (!date || !time) return NaN;

  const { year, month, day } = date;
  // `Date.UTC` rolls over instead of failing: 30 February becomes 1 March, whose month no longer
  // matches.
  const isInCalendar = new Date(Date.UTC(year, month, day)).getUTCMonth() === month;
  if (!isInCalendar) return NaN;
  // The clock is read as UTC and the offset taken off: 09:05 at +05:30 is 330 minutes less, 03:35
  // UTC.
  return time.zone
    ? Date.UTC(year, month, day, ...time.clock) - 60_000 * minutesAheadOfUtc(time.zone)
    : new Date(year, month, day, ...time.clock).getTime();
}
