import type { VacationDetails } from '@/api/records/vacation';
import { recordsIn } from '@/api/reply';

export const isLeave = (details: VacationDetails, day: string) =>
  recordsIn(details.upcoming_leaves).some(({ vacation_date }) => vacation_date === day);
