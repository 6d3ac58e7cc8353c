import { useEffect } from 'react';

import { writeDay } from '@/i18n/dates';
import { isOn } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getVacationDetails, selectVacationRequest } from '@/store/slices/vacation';

import { LeaveScreen } from '../components/LeaveScreen';
import { LeavePicker } from './LeavePicker';

/** Marks new leave days, or moves one. An edit that names no real day is a new leave. */
export function VacationCalendar() {
  const dispatch = useDispatch();
  const { isEdit, vacation_date: day, type } = useRouteParams<'VacationCalendar'>();
  const { fetched } = useAppSelector(selectVacationRequest);
  const moved = isOn(isEdit) && day && writeDay(day) === day ? { day, type } : undefined;

  useEffect(() => {
    if (!fetched) dispatch(getVacationDetails.pending());
  }, [fetched, dispatch]);

  return (
    <LeaveScreen>
      {(leave) => <LeavePicker key={moved?.day} {...leave} moved={moved} />}
    </LeaveScreen>
  );
}
