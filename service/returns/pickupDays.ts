/*
 * Works out the days on which a pickup can be booked and puts a day into words. The days are
 * counted from today at each call, so the same stored day changes its wording as time passes.
 */
import type { PickupDay } from '../../src/api/records/orderDetails';
import { type Day, dayFromToday } from '../neighbourhood/days';
import type { Say, Words } from '../neighbourhood/language';
import { dayText } from '../orders/wording';

/** By distance from today: the days on which a pickup can be booked. */
const DAY_WORDS: Words[] = [
  ['आज', 'Today'],
  ['कल', 'Tomorrow'],
  ['परसों', 'In two days'],
];

export const pickupDays = () => DAY_WORDS.map((_words, ahead) => dayFromToday(ahead));

export function pickupDayText(day: Day, say: Say) {
  // A day outside the list gives index -1 and so no words, and is shown by its date alone. The day
  // at index 1 gets "Tomorrow" before its date.
  const words = DAY_WORDS[pickupDays().indexOf(day)];
  return words ? `${say(...words)}, ${dayText(day)}` : dayText(day);
}

export const offeredPickupDays = (say: Say): PickupDay[] =>
  pickupDays().map((date) => ({ date, date_text: pickupDayText(date, say) }));
