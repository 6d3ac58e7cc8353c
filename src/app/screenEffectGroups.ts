// Listens from its import on: the gateway may answer its start before any screen pays.
import '@/behaviour/payment/gatewayEvents';

import { categoriesWatchers } from '@/effects/categories';
import { delayedDataWatchers } from '@/effects/delayedData';
import { homePageWatchers } from '@/effects/homePage';
import { newDayWatchers } from '@/effects/newDay';
import { ordersWatchers } from '@/effects/orders';
import { productsWatchers } from '@/effects/products';
import { brownLogisticsWatchers } from '@/screens/BrownLogistics/effects';
import { contestWatchers } from '@/screens/Contest/effects';
import { lglWatchers } from '@/screens/LeaderGrowthLadder/effects';
import { myDeliveriesWatchers } from '@/screens/MyDeliveries/effects';
import { returnOrdersWatchers } from '@/screens/OrdersList/returnsEffects';
import { plTaskWatchers } from '@/screens/PlTasks/effects';
import { vacationWatchers } from '@/screens/Vacation/effects';
import { postImpressionsWatchers } from '@/screens/Wall/effects';
import { walletWatchers } from '@/screens/Wallet/effects';
import { pcfpWatchers } from '@/screens/Wallet/planEffects';

/** What only screens send to. No screen but the sign-in is drawn before these listen. */
export const screenEffectGroups = [
  categoriesWatchers,
  delayedDataWatchers,
  homePageWatchers,
  newDayWatchers,
  ordersWatchers,
  productsWatchers,
  brownLogisticsWatchers,
  contestWatchers,
  lglWatchers,
  myDeliveriesWatchers,
  plTaskWatchers,
  returnOrdersWatchers,
  pcfpWatchers,
  vacationWatchers,
  postImpressionsWatchers,
  walletWatchers,
];
