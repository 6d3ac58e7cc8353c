import { useFollow } from '@/behaviour/useFollow';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { fetchRRDInfo, selectRrdInfo } from '@/store/slices/rrd';

const WORK = ['deliveries'] as const;

/** The refunds, pickups and deliveries to mark. At each view anew: an order may have arrived. */
export function useDoorWork() {
  const dispatch = useDispatch();
  const { load, askedAt } = useAppSelector(selectRrdInfo);
  const reload = () => dispatch(fetchRRDInfo());
  useFollow(WORK, reload, { askedAt, isDue: load !== 'asking' });
  return { load, reload };
}
