import { useRef } from 'react';

import { recordOf } from '@/api/outcome';
import type { UpcomingLeave } from '@/api/records/vacation';
import { deleteVacation, getVacationInfo } from '@/api/vacation';
import { sendOnce } from '@/behaviour/sendOnce';
import { showToast } from '@/platform/toast';

import { isLeave } from '../isLeave';

/** Each day is sent once. The sheet doesn't wait, so another day may follow meanwhile. */
export function useDeleteLeave() {
  const onTheirWay = useRef(new Set<string>());

  return async function deleteLeave({ vacation_date: day }: UpcomingLeave) {
    if (!day || onTheirWay.current.has(day)) return;
    onTheirWay.current.add(day);
    const sent = await sendOnce(
      `deleted leave ${day}`,
      () => deleteVacation({ vacation_dates: [day] }),
      async () => !isLeave(recordOf(await getVacationInfo()), day),
    );
    onTheirWay.current.delete(day);
    if (sent) showToast('info', sent.body?.toastMessage);
  };
}
