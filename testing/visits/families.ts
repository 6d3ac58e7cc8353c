import { firstDayVisits } from './firstDays';
import { homeVisits } from './home';
import type { Visits } from './types';

export const familyVisits: Visits = {
  ...firstDayVisits,
  ...homeVisits,
};
