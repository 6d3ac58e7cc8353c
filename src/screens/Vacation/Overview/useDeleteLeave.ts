import { useRef } from 'react';

import type { UpcomingLeave } from '@/api/records/vacation';
import { deleteVacation } from '@/api/vacation';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { showToast } from '@/platform/toast';
import { useDispatch } from '@/store/hooks';
import { getVacationDetails } from '@/store/slices/vacation';

/** Each day is sent once. The sheet doesn't wait, so another day may follow meanwhile. */
export function useDeleteLeave() {
  const dispatch = useDispatch();
  const onTheirWay = useRef(new Set<string>());
  const reload = () => dispatch(getVacationDetails.pending());

  return async function deleteLeave({ vacation_date: day }: UpcomingLeave) {
    if (!day || onTheirWay.current.has(day)) return;
    onTheirWay.current.add(day);
    const accepted = await ifAccepted(ifLost(deleteVacation({ vacation_dates: [day] }), reload));
    onTheirWay.current.delete(day);
    if (!accepted) return;
    showToast('info', accepted.body?.toastMessage);
    reload();
  };
}
