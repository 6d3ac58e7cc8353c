import type { ComponentType } from 'react';
import type { TextStyle } from 'react-native';

import type { Translate } from '@/i18n';
import type { RouteName } from '@/routes/tree';
import { colors } from '@/theme/colors';

import {
  CommunityTabIcon,
  CustomersTabIcon,
  DeliveriesTabIcon,
  HomeTabIcon,
  ShopTabIcon,
  type TabIconProps,
} from './tabIcons';

type RouteEntry = {
  /** The stack draws the shared header. Every other screen draws its own top. */
  header?: boolean;
  title?: string;
  dynamicTitleRead?: boolean;
  headerStyle?: TextStyle;
  bottomTabIcon?: ComponentType<TabIconProps>;
  label?: string;
};

// The title's face is bold already; a weight on top would thicken it twice.
const largeTitle = { color: colors.black, fontSize: 20 };

/** Takes the lookup from `useT`, so that the table is built anew in another language. */
export const navConfig = (t: Translate): { [Name in RouteName]?: RouteEntry } => ({
  Home: { bottomTabIcon: HomeTabIcon, label: t('navConfig/home') },
  StreamStack: { bottomTabIcon: CommunityTabIcon, label: t('navConfig/parivar') },
  Shop: { bottomTabIcon: ShopTabIcon, label: t('navConfig/myShop') },
  MyDeliveries: { bottomTabIcon: DeliveriesTabIcon, label: t('navConfig/myDeliveries') },
  Customers: { bottomTabIcon: CustomersTabIcon, label: t('navConfig/customers') },

  ConfirmOrder: { header: true, dynamicTitleRead: true, headerStyle: largeTitle },
  CouponScreen: { header: true, title: t('navConfig/applyCoupon'), headerStyle: largeTitle },
  AddProductRequest: { header: true, title: t('navConfig/requestProduct') },
  ProductRequests: { header: true, title: t('navConfig/requestedItems') },
  BankDetailsForm: { header: true, dynamicTitleRead: true },
  SupportTree: { header: true },
  SupportItem: { header: true },
  SupportTickets: { header: true },
  SupportTicket: { header: true },
});
