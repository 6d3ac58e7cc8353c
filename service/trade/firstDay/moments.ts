import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';

import { DAY_MS } from '../../neighbourhood/days';

/** That hour, so many days from today. Today's hours are squeezed into the time that has passed. */
export function momentOn(days: number, hour: number) {
  const start = addDays(startOfDay(new Date()), Math.min(days, 0)).getTime();
  const length = Math.min(DAY_MS, Date.now() - start);
  return new Date(start + (length * hour) / 24).toISOString();
}
