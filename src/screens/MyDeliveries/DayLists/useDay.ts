/*
 * Turns the route's parameters into one day's data, its date and a readable label for the two day
 * lists.
 */
import type { DayAtHub } from '@/api/deliveries';
import { recordOf } from '@/api/outcome';
import type { Answer } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { readDate, writeDay } from '@/i18n/dates';
import { useDates } from '@/i18n/useDates';
import { useRouteParams } from '@/routes/useAppNavigation';

/** Loads the day that the route names: today, for a link that names none. */
export function useDay<Day>(ask: (at: DayAtHub) => Answer<Day>) {
  const { date: given, spokeName, tab } = useRouteParams<'DeliveryOrdersList'>();
  // A date that readDate can't read counts as none, so a malformed link also opens today.
  const date = given && readDate(given) ? given : writeDay(new Date());
  // The date is a string and compares by value, so a re-render on the same day doesn't change the
  // dependencies.
  const load = useLoad(
    async () => ({ data: recordOf(await ask({ date, spokeName })) }),
    [date, spokeName],
    { follows: ['deliveries'] },
  );
  return { load, date, tab, dayLabel: useDates().getDayMonth(date).trimEnd() };
}
