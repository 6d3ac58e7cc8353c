import type { Id, OpenRecord } from '@/api/reply';

export type ContestsParams = {
  ContestOverview: { contest_id: Id; isPastContest: boolean };
  MyCustomers: { contest_id: Id };
  OrderedList: { contest_id: Id; orderedCx: number };
  LeaderLadderDetails: { data: OpenRecord; locked: boolean; widget: OpenRecord };
};
