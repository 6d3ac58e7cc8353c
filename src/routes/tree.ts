import { HOME_STACK_ROUTES } from './homeStackRoutes';

/** Every navigator with the routes it holds. It opens on the first. */
export const NAVIGATORS = {
  AuthStack: ['EnterPhone', 'EnterOTP', 'TLAddress', 'Walkthrough', 'TwoFactorAuth'],
  DiscardedStackScreen: ['Reject', 'RaiseTicket'],
  DeactivatedStackScreen: ['SelfDeactivation'],
  EnterNameStack: ['EnterName', 'Walkthrough'],
  PrivilegeStackScreen: ['PrivilegeScreen'],
  LocationStack: ['Location', 'LocationViaAddress', 'NotServicable', 'TLAddress'],
  NoServiceStack: ['NotServicable', 'LocationViaAddress', 'Location', 'TLAddress'],
  EarlyJourneyStack: [
    'FullPageVideoModal',
    'OnBoardingQuestionaire',
    'EnterShopName',
    'EnterAddress',
    'LocationViaAddress',
    'NotServicable',
    'InviteFriends',
  ],
  HomeStack: ['Bottoms', 'MultipleImagePickerStack', 'AuthorStack', ...HOME_STACK_ROUTES],
  Bottoms: ['home'],
  home: ['Home', 'StreamStack', 'Shop', 'MyDeliveries', 'Customers'],
  StreamStack: [
    'Timeline',
    'Notification',
    'NayaPost',
    'ModalScreen',
    'CommentsScreen',
    'ProfileScreen',
    'TimelineCrash',
    'FollowerScreen',
  ],
  FollowerScreen: ['UserListScreen', 'ProfileScreen'],
  /** Lies over a composer outside the wall's tab, whose draft the way to that tab would close. */
  AuthorStack: ['ProfileScreen', 'CommentsScreen', 'FollowerScreen'],
  MultipleImagePickerStack: ['SelectAlbumScreen', 'MultiImagePickerScreen'],
  Savlo: ['Sav lo', 'ProfileProductRequests', 'BankDetails'],
  ProfileInfo: ['EditBasicInfo', 'EditProfile'],
} as const;

/** Screens of the root stack itself. `Kit` exists in local builds only. */
const ROOT_SCREENS = ['PLFlow', 'Kit'] as const;

export type NavigatorName = keyof typeof NAVIGATORS;
export type RouteName =
  NavigatorName | (typeof NAVIGATORS)[NavigatorName][number] | (typeof ROOT_SCREENS)[number];
export type ScreenName = Exclude<RouteName, NavigatorName>;

export const ROUTE_NAMES = [
  ...new Set([...Object.entries(NAVIGATORS).flat(2), ...ROOT_SCREENS]),
] as RouteName[];

/** For a name that comes from a link or from the service. */
export const isRouteName = (name: unknown): name is RouteName =>
  ROUTE_NAMES.includes(name as RouteName);

export const isNavigatorName = (name: string): name is NavigatorName =>
  Object.hasOwn(NAVIGATORS, name);

/** The shortest way from one of the given routes down to `target`, both ends included. */
export function wayDown(from: readonly string[], target: string): string[] | undefined {
  const ways = from.map((name) => ({ name, above: [] as string[] }));
  for (const { name, above } of ways) {
    const way = [...above, name];
    if (name === target) return way;
    // The wall's screens are at home in its tab.
    if (isNavigatorName(name) && name !== 'AuthorStack')
      ways.push(...NAVIGATORS[name].map((inner) => ({ name: inner, above: way })));
  }
}
