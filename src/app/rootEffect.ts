import { authWatchers } from '@/effects/auth';
import { categoriesWatchers } from '@/effects/categories';
import { deepLinkWatchers } from '@/effects/deepLink';
import { delayedDataWatchers } from '@/effects/delayedData';
import { fetchMeWatchers } from '@/effects/fetchMe';
import { startGroups } from '@/effects/handlers';
import { homePageWatchers } from '@/effects/homePage';
import { leaderWatchers } from '@/effects/leader';
import { miscWatchers } from '@/effects/misc';
import { navigateWatchers } from '@/effects/navigate';
import { ordersWatchers } from '@/effects/orders';
import { productsWatchers } from '@/effects/products';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { selectedContactWatchers } from '@/effects/selectedContact';
import { supportConfigWatchers } from '@/effects/supportConfig';
import { brownLogisticsWatchers } from '@/screens/BrownLogistics/effects';
import { contestWatchers } from '@/screens/Contest/effects';
import { lglWatchers } from '@/screens/LeaderGrowthLadder/effects';
import { myDeliveriesWatchers } from '@/screens/MyDeliveries/effects';
import { plTaskWatchers } from '@/screens/PlTasks/effects';
import { returnOrdersWatchers } from '@/screens/ReturnOrders/effects';
import { pcfpWatchers } from '@/screens/SavingsPlan/effects';
import { vacationWatchers } from '@/screens/Vacation/effects';
import { postImpressionsWatchers } from '@/screens/Wall/effects';
import { walletWatchers } from '@/screens/Wallet/effects';
import { appSetupWatchers } from './setup/watchers';

export const rootEffect = startGroups([
  authWatchers,
  fetchMeWatchers,
  productsWatchers,
  ordersWatchers,
  leaderWatchers,
  categoriesWatchers,
  miscWatchers,
  deepLinkWatchers,
  navigateWatchers,
  walletWatchers,
  homePageWatchers,
  appSetupWatchers,
  lglWatchers,
  pcfpWatchers,
  delayedDataWatchers,
  selectedContactWatchers,
  supportConfigWatchers,
  returnOrdersWatchers,
  postImpressionsWatchers,
  vacationWatchers,
  plTaskWatchers,
  myDeliveriesWatchers,
  contestWatchers,
  rrdInfoWatchers,
  brownLogisticsWatchers,
]);
