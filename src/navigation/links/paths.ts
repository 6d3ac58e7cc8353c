import type { getStateFromPath } from '@react-navigation/native';

const PATH_PARAMS: Record<string, string[]> = {
  OrderDetails: ['order_id'],
  ProductDetails: ['slug'],
  DynamicCMSListing: ['entityId'],
  DailyGreetings: ['entityId'],
  CategoryNavigationScreen: ['selectedCat', 'selectedSubCat'],
  ContestOverview: ['contest_id'],
  MyCustomers: ['contest_id'],
  OrderedList: ['contest_id', 'orderedCx'],
};

const LINKED_SCREENS = [
  ...Object.keys(PATH_PARAMS),
  'LanguageSelection',
  'Vacation',
  'VacationCalendar',
  'VacationTnC',
  'VacationOrdersList',
  'RateOrder',
  'Customer',
  'AddCustomer',
  'Search',
  'ConfirmOrder',
  'AddProductRequest',
  'ProductRequests',
  'CustomerSegmentList',
  'CustomerProfile',
  'NotServicable',
  'BankDetailsForm',
  'SupportTree',
  'SupportTickets',
  'SupportTicket',
  'CouponScreen',
  'LeaderTraining',
  'TrainingVideoListing',
  'SupportItem',
  'Passbook',
  'ReferEarnScreen',
  'InviteFriends',
  'ReferEarnStepsScreen',
  'ReferQRScreen',
  'ReferralList',
  'WithdrawMoney',
  'AddBankDetails',
  'WalletDynamicScreen',
  'TLAddress',
  'DeliveryPage',
  'WebView',
  'PollForm',
  'KYCSetup',
  'LeaderGrowthLadder',
  'PzoCx',
  'PlTasks',
  'PlContest',
  'PastContest',
  'DeliveryReturn',
  'Refund',
  'OTPVerification',
  'BrownLogistics',
];

/** Old links still name these. They have no path, but a link kept for sign-in opens them by name. */
const PATHLESS_SCREENS = [
  'Error',
  'ProfileInfo',
  'ProfileMain',
  'EditProfile',
  'EditBasicInfo',
  'EarlyJourneyStack',
  'FullPageVideoModal',
  'OnBoardingQuestionaire',
  'EnterShopName',
  'EnterAddress',
  'LocationWithAddress',
];

const TAB_NAMES = ['StreamStack', 'Home', 'Training', 'MyShop', 'Orders', 'Customers', 'Savlo'];

const under = (parent: string, names: string[]) =>
  names.map((name) => [name, { parent, params: PATH_PARAMS[name] ?? [] }] as const);

/** Where the path of each `app_screen` value begins, and which query keys continue it. */
export const APP_SCREEN_PATHS = new Map([
  ...under('pz/main/home', TAB_NAMES),
  ...under('pz', [...LINKED_SCREENS, ...PATHLESS_SCREENS]),
]);

const patterns = (names: string[]) =>
  Object.fromEntries(names.map((name) => [name, [name, ...(PATH_PARAMS[name] ?? [])].join('/:')]));

const tabs = {
  ...patterns(['Home', 'Customers']),
  StreamStack: {
    path: 'StreamStack',
    initialRouteName: 'Timeline',
    screens: { ProfileScreen: 'ProfileScreen/:userId', CommentsScreen: 'CommentsScreen/:postId' },
  },
};

/** Holds registered routes only, so that any other path resolves to nothing. */
export const linkingConfig = {
  screens: {
    HomeStack: {
      path: 'pz',
      initialRouteName: 'Bottoms',
      screens: {
        Bottoms: { path: 'main', screens: { home: { path: 'home', screens: tabs } } },
        ProfileInfo: { path: 'pf', screens: patterns(['EditProfile', 'EditBasicInfo']) },
        ...patterns([...LINKED_SCREENS, 'UsersOrderList', 'WithdrawFromAcc']),
      },
    },
  },
} as Parameters<typeof getStateFromPath>[1];
