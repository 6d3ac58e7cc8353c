/*
 * Holds the fixed content of the side menu as data: its entries, the public pages and the icons.
 * WalletDrawer filters and draws these lists, so their order here is the order on the screen.
 */
import type { ReactNode } from 'react';

import { Icon } from '@/components/ui/icons/Icon';
import type { RouteName } from '@/routes/tree';

/**
 * Entries with an icon of their own pass path data like this to Icon; the others pick an icon by
 * name.
 */
const ID_CARD =
  'M5 5h14q2 0 2 2v10q0 2-2 2H5q-2 0-2-2V7q0-2 2-2zm2 5.3a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0M6 15.8c.5-2.2 4.9-2.2 5.4 0M14.5 10H18m-3.5 4H17';
const VIDEO = 'M5 5h14q2 0 2 2v10q0 2-2 2H5q-2 0-2-2V7q0-2 2-2zm5 4v6l5-3z';
const WISH_LIST = 'M7 3h10q2 0 2 2v14q0 2-2 2H7q-2 0-2-2V5q0-2 2-2zm2 4.5h6M12 11.5v6m-3-3h6';
const GLOBE = 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0h18M12 3c-5 5-5 13 0 18c5-5 5-13 0-18';
const CALENDAR =
  'M6 5h12q2 0 2 2v12q0 2-2 2H6q-2 0-2-2V7q0-2 2-2zm-2 5.5h16M8.5 3v4m7-4v4M14 15h2v2h-2z';

const CalendarIcon = () => <Icon path={CALENDAR} />;

export const LogoutIcon = () => <Icon name="logout" />;

/**
 * The const assertion keeps each route as a literal type, while satisfies checks it against
 * RouteName. A route also serves as the row's React key, so it must not occur twice; orders and
 * otherOrders share an icon but not a route. A new text needs its word in the dictionary.
 */
export const DRAWER_MENU_ITEMS = [
  { text: 'profile', route: 'ProfileInfo', icon: <Icon name="user" /> },
  { text: 'orders', route: 'OrdersList', icon: <Icon name="parcel" /> },
  { text: 'otherOrders', route: 'OtherOrdersList', icon: <Icon name="parcel" /> },
  { text: 'KYCDetails', route: 'KYCSetup', icon: <Icon path={ID_CARD} /> },
  { text: 'leaderTrainingVideo', route: 'LeaderTraining', icon: <Icon path={VIDEO} /> },
  { text: 'requestedItems', route: 'ProductRequests', icon: <Icon path={WISH_LIST} /> },
  { text: 'customerSupport', route: 'SupportTree', icon: <Icon name="help" /> },
  { text: 'changeLocation', route: 'LocationViaAddress', icon: <Icon name="location" /> },
  { text: 'markLeave', route: 'Vacation', icon: <CalendarIcon /> },
  { text: 'changeLanguage', route: 'LanguageSelection', icon: <Icon path={GLOBE} /> },
] as const satisfies { text: string; route: RouteName; icon: ReactNode }[];

/** Pages of the public site. Their names are English in both languages. */
export const DRAWER_INFO_PAGES = [
  { title: 'About Us', path: '/about-us' },
  { title: 'Privacy Policy', path: '/privacy-policy' },
  { title: 'Return Policy', path: '/return-policy' },
];
