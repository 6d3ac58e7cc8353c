/*
 * Merges the visits of all families into one table keyed by screen name, from which `everyStop`
 * takes its entries. A screen named in two families would get the entry of the one spread later,
 * with no merging of the two. A screen in none of them opens without params, as the approved
 * leader.
 */
import { buyingVisits } from './buying';
import { categoryVisits } from './categories';
import { contestVisits } from './contests';
import { customerVisits } from './customers';
import { deliveryDayVisits } from './deliveryDays';
import { firstDayVisits } from './firstDays';
import { homeVisits } from './home';
import { ladderVisits } from './ladder';
import { orderVisits } from './orders';
import { profileVisits } from './profile';
import { referralVisits } from './referrals';
import { supportVisits } from './support';
import type { Visits } from './types';
import { wallVisits } from './wall';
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
