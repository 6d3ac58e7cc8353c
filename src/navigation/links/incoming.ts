import { getActionFromState } from '@react-navigation/native';

import { links } from '@/platform/links';
import { onInbox, recordInOutbox } from '@/platform/localService';
import {
  APPLINK_PREFIX,
  APPLINK_URI_SCHEME,
  isLocalBuild,
  LEGACY_BRANCH_PREFIX,
  NATIVE_PREFIX,
} from '@/platform/settings';
import { NavigationService } from '@/routes/NavigationService';
import { isRouteName } from '@/routes/tree';
import { selectUserToken } from '@/store/slices/auth';
import { appLinkArrived, handleAppLink, setDeepLinkParams } from '@/store/slices/deepLink';
import { store } from '@/store/store';

import { selectRootScreen } from '../gate';
import { linkingConfig } from './paths';
import { type LinkState, resolveLink } from './resolve';
import { rewriteAppScreenUrl } from './rewrite';

const isSignedIn = () => Boolean(selectUserToken(store.getState()));

const isKitLink = (url: string) => isLocalBuild && url === `${NATIVE_PREFIX}Kit`;

const unwrap = (url: string) =>
  url.startsWith(APPLINK_URI_SCHEME) ? url.slice(APPLINK_URI_SCHEME.length) : url;

const isAppLink = (url: string) =>
  url.startsWith(APPLINK_PREFIX) || url.startsWith(LEGACY_BRANCH_PREFIX);

/**
 * For a link that the navigator has opened by itself. Else it opens once more when the install has been
 * reported, which can take a while, and closes what she has gone on to.
 */
function countAsFollowed(url: string) {
  if (isAppLink(url) && url.includes('app_screen')) store.dispatch(handleAppLink());
}

/** The screens to start on, from the link that opened the app. */
export async function readInitialLink(): Promise<LinkState | undefined> {
  const url = unwrap((await links.getInitialURL()) ?? '');
  if (isKitLink(url))
    return { routes: [{ name: selectRootScreen(store.getState()) }, { name: 'Kit' }] };

  // Any other https link is the attribution service's to explain, which start-up asks.
  if (!url.includes('app_screen'))
    return url.startsWith(NATIVE_PREFIX) ? resolveLink(url) : undefined;

  const rewritten = rewriteAppScreenUrl(url);
  if (isSignedIn()) {
    const state = resolveLink(rewritten);
    if (state) countAsFollowed(url);
    return state;
  }
  if (rewritten) store.dispatch(setDeepLinkParams({ url: rewritten }));
  return undefined;
}

/** Follows a link that arrives while the app runs, or keeps it for after sign-in. */
export function followLiveLink(link: string) {
  const url = unwrap(link);
  if (!url) return;
  if (isKitLink(url)) return NavigationService.navigate('Kit');

  // This empties the slice, so it goes before a link is kept there.
  if (isAppLink(url)) store.dispatch(appLinkArrived(url));
  if (!isSignedIn()) return store.dispatch(setDeepLinkParams({ url }));

  const state = resolveLink(rewriteAppScreenUrl(url));
  const action = state && getActionFromState(state, linkingConfig);
  if (!action) return;
  NavigationService.closeDrawer();
  NavigationService.dispatch(action);
  countAsFollowed(url);
}

/** In a local build, the service can have any screen opened. Returns the way to stop. */
export const followLocalService = () =>
  onInbox('screen', ({ name, params }) => {
    if (isRouteName(name)) NavigationService.navigate(name, params);
    recordInOutbox('telemetry', { service: 'screens', name });
  });
