import type { FamilyRoutes } from '@/routes/familyRoutes';
import { addBankDetailsRoutes } from '@/screens/AddBankDetails/routes';
import { addNewUpiRoutes } from '@/screens/AddNewUpi/routes';
import { authRoutes } from '@/screens/Auth/routes';
import { bankDetailsRoutes } from '@/screens/BankDetails/routes';
import { brownLogisticsRoutes } from '@/screens/BrownLogistics/routes';
import { categoryRoutes } from '@/screens/CategoryNavigation/routes';
import { contestRoutes } from '@/screens/Contest/routes';
import { couponRoutes } from '@/screens/CouponScreen/routes';
import { customerChoiceRoutes } from '@/screens/Customer/routes';
import { customerProfileRoutes } from '@/screens/CustomerProfile/routes';
import { customProductRoutes } from '@/screens/CustomProductScreen/routes';
import { deliveryPageRoutes } from '@/screens/DeliveryPage/routes';
import { dynamicPageRoutes } from '@/screens/DynamicCMSListing/routes';
import { earlyJourneyRoutes } from '@/screens/EarlyJourney/routes';
import { homeRoutes } from '@/screens/Home/routes';
import { imageModalRoutes } from '@/screens/ImageModal/routes';
import { inviteFriendsRoutes } from '@/screens/InviteFriends/routes';
import { kitRoutes } from '@/screens/Kit/routes';
import { kycRoutes } from '@/screens/KYCSetup/routes';
import { languageRoutes } from '@/screens/LanguageSelection/routes';
import { ladderRoutes } from '@/screens/LeaderGrowthLadder/routes';
import { trainingRoutes } from '@/screens/LeaderTraining/routes';
import { locationRoutes } from '@/screens/Location/routes';
import { locationServiceablityRoutes } from '@/screens/LocationServiceablity/routes';
import { locationWithoutAddressRoutes } from '@/screens/LocationWithoutAddress/routes';
import { menuRoutes } from '@/screens/Menu/routes';
import { myDeliveriesRoutes } from '@/screens/MyDeliveries/routes';
import { orderDetailsRoutes } from '@/screens/OrderDetails/routes';
import { ordersListRoutes } from '@/screens/OrdersList/routes';
import { otherOrdersRoutes } from '@/screens/OtherOrdersList/routes';
import { otpVerificationRoutes } from '@/screens/OTPVerification/routes';
import { pageNotFoundRoutes } from '@/screens/PageNotFound/routes';
import { placeOrderRoutes } from '@/screens/PlaceOrder/routes';
import { placeOrderSuccessRoutes } from '@/screens/PlaceOrderSuccess/routes';
import { plFlowRoutes } from '@/screens/PLFlow/routes';
import { plProfileRoutes } from '@/screens/PLProfile/routes';
import { plRatingRoutes } from '@/screens/PlRating/routes';
import { taskRoutes } from '@/screens/PlTasks/routes';
import { pollRoutes } from '@/screens/Poll/routes';
import { productRoutes } from '@/screens/ProductScreen/routes';
import { profileRoutes } from '@/screens/ProfileInfo/routes';
import { pzoCxRoutes } from '@/screens/PzoCx/routes';
import { rateOrderRoutes } from '@/screens/RateOrder/routes';
import { referEarnRoutes } from '@/screens/ReferEarn/routes';
import { removedLeaderRoutes } from '@/screens/RemovedLeader/routes';
import { returnRoutes } from '@/screens/ReturnOrders/routes';
import { markingRoutes } from '@/screens/RRD/routes';
import { searchRoutes } from '@/screens/Search/routes';
import { selfDeactivationRoutes } from '@/screens/SelfDeactivation/routes';
import { shopRoutes } from '@/screens/Shop/routes';
import { shopPerformanceRoutes } from '@/screens/ShopPerformance/routes';
import { storyRoutes } from '@/screens/Story/routes';
import { supportRoutes } from '@/screens/SupportTree/routes';
import { tlAddressRoutes } from '@/screens/TLAddress/routes';
import { vacationRoutes } from '@/screens/Vacation/routes';
import { verifyAccountRoutes } from '@/screens/VerifyAccount/routes';
import { wallRoutes } from '@/screens/Wall/routes';
import { walletRoutes } from '@/screens/Wallet/routes';
import { webViewRoutes } from '@/screens/WebView/routes';
import { withdrawMoneyRoutes } from '@/screens/WithdrawMoney/routes';
import { yourStoreRoutes } from '@/screens/YourStore/routes';

export const familyRoutes: FamilyRoutes = {
  ...addBankDetailsRoutes,
  ...addNewUpiRoutes,
  ...authRoutes,
  ...bankDetailsRoutes,
  ...brownLogisticsRoutes,
  ...categoryRoutes,
  ...contestRoutes,
  ...couponRoutes,
  ...customerChoiceRoutes,
  ...customerProfileRoutes,
  ...customProductRoutes,
  ...deliveryPageRoutes,
  ...earlyJourneyRoutes,
  ...homeRoutes,
  ...imageModalRoutes,
  ...dynamicPageRoutes,
  ...inviteFriendsRoutes,
  ...kitRoutes,
  ...kycRoutes,
  ...languageRoutes,
  ...ladderRoutes,
  ...locationRoutes,
  ...locationServiceablityRoutes,
  ...locationWithoutAddressRoutes,
  ...markingRoutes,
  ...menuRoutes,
  ...myDeliveriesRoutes,
  ...otpVerificationRoutes,
  ...orderDetailsRoutes,
  ...ordersListRoutes,
  ...otherOrdersRoutes,
  ...pageNotFoundRoutes,
  ...placeOrderRoutes,
  ...placeOrderSuccessRoutes,
  ...plFlowRoutes,
  ...plProfileRoutes,
  ...plRatingRoutes,
  ...productRoutes,
  ...pzoCxRoutes,
  ...profileRoutes,
  ...selfDeactivationRoutes,
  ...rateOrderRoutes,
  ...returnRoutes,
  ...searchRoutes,
  ...pollRoutes,
  ...removedLeaderRoutes,
  ...referEarnRoutes,
  ...shopPerformanceRoutes,
  ...shopRoutes,
  ...storyRoutes,
  ...supportRoutes,
  ...taskRoutes,
  ...tlAddressRoutes,
  ...trainingRoutes,
  ...vacationRoutes,
  ...verifyAccountRoutes,
  ...walletRoutes,
  ...wallRoutes,
  ...webViewRoutes,
  ...withdrawMoneyRoutes,
  ...yourStoreRoutes,
};
