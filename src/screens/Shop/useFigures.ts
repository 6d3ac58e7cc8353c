import { recordOf } from '@/api/outcome';
import { getShopStats } from '@/api/shop';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { writeDay } from '@/i18n/dates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { setStats } from '@/store/slices/shop';

/** Brings today's figures into the store, where the page of today's customers finds them, too. */
export function useFigures(enabled: boolean) {
  const dispatch = useDispatch();
  const question = useLatestQuestion();
  const id = useAppSelector((state) => selectUser(state).leader_id);

  async function ask() {
    const isWanted = question();
    const data = recordOf(await getShopStats({ id, date: writeDay(new Date()) }));
    if (isWanted()) dispatch(setStats(data));
    return { data };
  }
  const load = useLoad(ask, [id], { enabled, follows: ['orders'] });
  useOnReturn(load.reload);
  return load;
}
