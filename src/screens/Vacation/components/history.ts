import type { VacationDetails } from '@/api/records/vacation';
import { listOf } from '@/api/reply';

export const isNewToLeave = (details: VacationDetails) =>
  [
    details.upcoming_leaves,
    details.upcoming_cancelled_leaves,
    details.past_paid_leaves,
    details.past_unpaid_leaves,
  ].every((days) => listOf(days).length === 0);
