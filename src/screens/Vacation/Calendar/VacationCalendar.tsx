import { writeDay } from '@/i18n/dates';
import { isOn } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';

import { LeaveScreen } from '../components/LeaveScreen';
import { LeavePicker } from './LeavePicker';

/** Marks new leave days, or moves one. An edit that names no real day is a new leave. */
export function VacationCalendar() {
  const { isEdit, vacation_date: day, type } = useRouteParams<'VacationCalendar'>();
  const moved = isOn(isEdit) && day && writeDay(day) === day ? { day, type } : undefined;

  return (
    <LeaveScreen>
      {(leave) => <LeavePicker key={moved?.day} {...leave} moved={moved} />}
    </LeaveScreen>
  );
}
