import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import { recordOf } from '@/api/outcome';
import type { VacationDetails } from '@/api/records/vacation';
import { addVacations, getVacationInfo, updateVacation } from '@/api/vacation';
import { sendOnce } from '@/behaviour/sendOnce';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { showToast } from '@/platform/toast';
import { NavigationService } from '@/routes/NavigationService';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { showVacationModal } from '@/store/slices/auth';

import { isLeave } from '../isLeave';

type Options = { details: VacationDetails; movedDay: string | undefined; onEnd: () => void };

/** Sends the chosen days: as new leave, or in exchange for `movedDay`. */
export function useSubmitLeave({ details, movedDay, onEnd }: Options) {
  const dispatch = useDispatch();
  const { isFocused, replace } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();

  function close() {
    // Home's pop-up would name the day that has just moved.
    if (movedDay) dispatch(showVacationModal(false));
    if (isFocused() && !NavigationService.returnTo((name) => name === 'Vacation'))
      replace('Vacation');
  }

  // A move that got no answer may turn out to stand at any later load.
  const [wasLeave] = useState(!!movedDay && isLeave(details, movedDay));
  const isGone = wasLeave && !isLeave(details, movedDay ?? '');
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (isGone) closeNow();
  }, [isGone]);

  async function send(days: string[]) {
    const sent = await sendOnce(
      // A day moves once. New leave only adds to what stands, so other days are another matter.
      movedDay ? `moved leave ${movedDay}` : `leave ${days.toString()}`,
      () =>
        movedDay
          ? updateVacation({ add_vacation_dates: days, remove_vacation_dates: [movedDay] })
          : addVacations({ vacation_dates: days }),
      async () => {
        const now = recordOf(await getVacationInfo());
        return days.every((day) => isLeave(now, day)) && !(movedDay && isLeave(now, movedDay));
      },
      { input: days, standsAlone: !!movedDay },
    );
    onEnd();
    if (!sent) return;

    showToast('info', sent.body?.toastMessage, movedDay ? 3000 : 5000);
    if (!movedDay) trackEvent(VACATION_EVENTS.LEAVE_SUBMIT);
    close();
  }

  return { submit: (days: string[]) => void run(() => send(days)), isBusy };
}
