import { customerVisits } from './customers';
import { firstDayVisits } from './firstDays';
import { homeVisits } from './home';
import type { Visits } from './types';
import { wallVisits } from './wall';
import { withdrawalVisits } from './withdrawal';

export const familyVisits: Visits = {
  ...customerVisits,
  ...firstDayVisits,
  ...homeVisits,
  ...wallVisits,
  ...withdrawalVisits,
};
