import type { ApiRoute } from '../operation';
import { accountRoutes } from './account';
import { appLinkRoutes } from './appLinks';
import { bankAccountRoutes } from './bankAccount';
import { cartRoutes } from './cart';
import { catalogueRoutes } from './catalogue';
import { checkoutRoutes } from './checkout';
import { contestRoutes } from './contests';
import { customerProfileRoutes } from './customerProfiles';
import { customerRequestRoutes } from './customerRequests';
import { customerRoutes } from './customers';
import { dailyDeliveryRoutes } from './dailyDeliveries';
import { deliveryRoutes } from './deliveries';
import { deliveriesListRoutes } from './deliveriesList';
import { earlyJourneyRoutes } from './earlyJourney';
import { feeRoutes } from './fee';
import { ladderRoutes } from './ladder';
import { leaveRoutes } from './leave';
import { locationRoutes } from './location';
import { markRoutes } from './marks';
import { uploadRoutes } from './media';
import { offerRoutes } from './offers';
import { orderRoutes } from './orders';
import { ownPurchaseRoutes } from './ownPurchases';
import { pageRoutes } from './pages';
import { paperRoutes } from './papers';
import { partnerProgrammeRoutes } from './partnerProgramme';
import { payNowRoutes } from './payNow';
import { payoutAccountRoutes } from './payoutAccounts';
import { pollRoutes } from './polls';
import { popUpRoutes } from './popUps';
import { ratingRoutes } from './ratings';
import { referralRoutes } from './referrals';
import { registrationRoutes } from './registration';
import { returnRoutes } from './returns';
import { salesRoutes } from './sales';
import { searchRoutes } from './search';
import { shopRoutes } from './shop';
import { signInRoutes } from './signIn';
import { startUpRoutes } from './startUp';
import { supportRoutes } from './support';
import { taskRoutes } from './tasks';
import { ticketRoutes } from './tickets';
import { walletSummaryRoutes } from './walletSummary';
import { walletTransactionRoutes } from './walletTransactions';
import { wallMemberRoutes } from './wallMembers';
import { wallPollRoutes } from './wallPolls';
import { wallPostRoutes } from './wallPosts';
import { wallVisitRoutes } from './wallVisits';
import { withdrawalRoutes } from './withdrawals';

/** The REST API: every room's routes, with their paths after `/api`. */
export const apiRoutes: ApiRoute[] = [
  ...ownPurchaseRoutes,
  ...payNowRoutes,
  ...shopRoutes,
  ...signInRoutes,
  ...startUpRoutes,
  ...registrationRoutes,
  ...locationRoutes,
  ...earlyJourneyRoutes,
  ...feeRoutes,
  ...accountRoutes,
  ...paperRoutes,
  ...customerRoutes,
  ...customerProfileRoutes,
  ...customerRequestRoutes,
  ...contestRoutes,
  ...catalogueRoutes,
  ...searchRoutes,
  ...cartRoutes,
  ...checkoutRoutes,
  ...dailyDeliveryRoutes,
  ...deliveriesListRoutes,
  ...partnerProgrammeRoutes,
  ...deliveryRoutes,
  ...orderRoutes,
  ...returnRoutes,
  ...ratingRoutes,
  ...markRoutes,
  ...leaveRoutes,
  ...salesRoutes,
  ...walletSummaryRoutes,
  ...walletTransactionRoutes,
  ...bankAccountRoutes,
  ...payoutAccountRoutes,
  ...withdrawalRoutes,
  ...ladderRoutes,
  ...offerRoutes,
  ...referralRoutes,
  ...supportRoutes,
  ...ticketRoutes,
  ...taskRoutes,
  ...uploadRoutes,
  ...appLinkRoutes,
  ...pageRoutes,
  ...pollRoutes,
  ...wallPostRoutes,
  ...wallMemberRoutes,
  ...wallPollRoutes,
  ...wallVisitRoutes,
  ...popUpRoutes,
];
