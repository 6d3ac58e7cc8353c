/*
 * Fetches the shop's figures for today and hands them to the store, stamped with the day they were
 * asked for. useFigures writes and useTodaysStats reads, and the stamp joins them: figures whose
 * day isn't today read as undefined.
 */
import { recordOf } from '@/api/outcome';
import { getShopStats } from '@/api/shop';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { dayNumber, writeDay } from '@/i18n/dates';
import { useToday } from '@/i18n/useDates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { selectShopStats, setStats } from '@/store/slices/shop';

/** The figures that the store holds for today; after midnight, none until the next have come. */
export function useTodaysStats() {
  const stats = useAppSelector(selectShopStats);
  return stats.day === useToday() ? stats : undefined;
}

/** Brings today's figures into the store. */
export function useFigures(enabled = true) {
  const dispatch = useDispatch();
  const question = useLatestQuestion();
  const id = useAppSelector((state) => selectUser(state).leader_id);

  async function ask() {
    const isWanted = question();
    // Taken before the wait, so one instant gives both the request's date and the stamp, even if
    // the answer comes after midnight.
    const today = new Date();
    const data = recordOf(await getShopStats({ id, date: writeDay(today) }));
    // An answer that isWanted turns down still goes back to useLoad; it just isn't stored.
    if (isWanted()) dispatch(setStats({ ...data, day: dayNumber(today) }));
    return { data };
  }
  const load = useLoad(ask, [id, useToday()], { enabled, follows: ['orders'] });
  useOnReturn(load.reload);
  return load;
}
