/*
 * Types the parameters of the contest and ladder routes, where `data` and `widget` are whole
 * records that no link can carry.
 */
import type { LglLevel, LglMonthStats } from '@/api/records/ladder';
import type { Id } from '@/api/reply';

export type ContestsParams = {
  ContestOverview: { contest_id: Id; isPastContest: boolean };
  MyCustomers: { contest_id: Id };
  OrderedList: { contest_id: Id; orderedCx: number };
  LeaderLadderDetails: { data: LglLevel; locked: boolean; widget: LglMonthStats };
};
