import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import { addVacations, updateVacation } from '@/api/vacation';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { showToast } from '@/platform/toast';
import { NavigationService } from '@/routes/NavigationService';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { showVacationModal } from '@/store/slices/auth';
import { getVacationDetails } from '@/store/slices/vacation';

/** Sends the chosen days: as new leave, or in exchange for `movedDay`. */
export function useSubmitLeave(movedDay: string | undefined, onEnd: () => void) {
  const dispatch = useDispatch();
  const { isFocused, replace } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();

  async function send(days: string[]) {
    const accepted = await ifAccepted(
      movedDay
        ? updateVacation({ add_vacation_dates: days, remove_vacation_dates: [movedDay] })
        : addVacations({ vacation_dates: days }),
    );
    // Also after a failure: the days may have gone through.
    dispatch(getVacationDetails.pending());
    onEnd();
    if (!accepted) return;

    showToast('info', accepted.body?.toastMessage, movedDay ? 3000 : 5000);
    // Home's pop-up would name the day that has just moved.
    if (movedDay) dispatch(showVacationModal(false));
    else trackEvent(VACATION_EVENTS.LEAVE_SUBMIT);
    if (isFocused() && !NavigationService.returnTo((name) => name === 'Vacation'))
      replace('Vacation');
  }

  return { submit: (days: string[]) => void run(() => send(days)), isBusy };
}
