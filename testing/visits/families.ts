import { buyingVisits } from './buying';
import { contestVisits } from './contests';
import { customerVisits } from './customers';
import { categoryVisits } from './categories';
import { deliveryDayVisits } from './deliveryDays';
import { firstDayVisits } from './firstDays';
import { homeVisits } from './home';
import { profileVisits } from './profile';
import { orderVisits } from './orders';
import { supportVisits } from './support';
import { referralVisits } from './referrals';
import type { Visits } from './types';
import { wallVisits } from './wall';
import { ladderVisits } from './ladder';
import { walletVisits } from './wallet';
import { withdrawalVisits } from './withdrawal';

export const familyVisits: Visits = {
  ...buyingVisits,
  ...contestVisits,
  ...customerVisits,
  ...categoryVisits,
  ...deliveryDayVisits,
  ...firstDayVisits,
  ...homeVisits,
  ...wallVisits,
  ...profileVisits,
  ...orderVisits,
  ...ladderVisits,
  ...supportVisits,
  ...referralVisits,
  ...walletVisits,
  ...withdrawalVisits,
};
