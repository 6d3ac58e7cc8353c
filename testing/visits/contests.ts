/*
 * Points the three contest screens at the same live contest, so they all draw on one seeded
 * record.
 */
import { contestIds } from '../../service/trade/firstDay/contests';
import type { Visits } from './types';

export const contestVisits: Visits = {
  ContestOverview: { params: { contest_id: contestIds.live } },
  MyCustomers: { params: { contest_id: contestIds.live } },
  OrderedList: { params: { contest_id: contestIds.live, orderedCx: 3 } },
};
