import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useLoad } from '@/behaviour/useLoad';
import { dayNumber, readDate } from '@/i18n/dates';
import { useToday } from '@/i18n/useDates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectAuth, selectIsSuspensionOpen, showVacationModal } from '@/store/slices/auth';

const loadCards = async () => ({ data: await import('./leaveCards') });

/** The cards that the sync stored, while they are wanted and still true. */
function useDueCards(today: number) {
  const auth = useAppSelector(selectAuth);
  const storedOn = readDate(auth.vacationModalDay);
  const isDue = auth.showVacationModal && storedOn && dayNumber(storedOn) === today;
  return (isDue && auth.vacationDetails) || {};
}

/** Tells of leave today, then of the next one. It stays mounted, to know which was read. */
export function OnVacationModal() {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const isSuspensionOpen = useAppSelector(selectIsSuspensionOpen);
  const today = useToday();
  const { TODAY, UPCOMING } = useDueCards(today);
  // Home may stay open into the next day of leave.
  const [readOn, setReadOn] = useState<number>();
  const cards = useLoad(loadCards, [], { enabled: !!(TODAY || UPCOMING) }).data;
  const close = () => dispatch(showVacationModal(false));

  function leaveToday() {
    if (!UPCOMING) close();
    setReadOn(today);
  }

  function changeDay() {
    const { vacation_date, vacation_type } = UPCOMING ?? {};
    navigate('VacationCalendar', {
      isEdit: true,
      vacation_date: vacation_date ?? '',
      type: vacation_type ?? '',
    });
  }

  const todayCard = readOn !== today && TODAY;
  if (!cards || !isFocused || isSuspensionOpen || !(todayCard || UPCOMING)) return null;
  return (
    <cards.LeavePopUp>
      {todayCard ? (
        <cards.TodayCard card={todayCard} onDone={leaveToday} />
      ) : (
        <cards.UpcomingVacationCard card={UPCOMING ?? {}} onEdit={changeDay} onDone={close} />
      )}
    </cards.LeavePopUp>
  );
}
