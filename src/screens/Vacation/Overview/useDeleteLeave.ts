import { useRef } from 'react';

import type { UpcomingLeave } from '@/api/records/vacation';
import { deleteVacation } from '@/api/vacation';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { showToast } from '@/platform/toast';
import { touching } from '@/store/changes';

/** Each day is sent once. The sheet doesn't wait, so another day may follow meanwhile. */
export function useDeleteLeave() {
  const onTheirWay = useRef(new Set<string>());

  return async function deleteLeave({ vacation_date: day }: UpcomingLeave) {
    if (!day || onTheirWay.current.has(day)) return;
    onTheirWay.current.add(day);
    const accepted = await ifAccepted(touching(deleteVacation({ vacation_dates: [day] }), 'leave'));
    onTheirWay.current.delete(day);
    if (accepted) showToast('info', accepted.body?.toastMessage);
  };
}
