import { call, delay, put, select, take } from 'typed-redux-saga';

import { getData, setData } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import { readQuery } from '@/routes/query';
import { previousScreens } from '@/routes/references';
import { isRouteName, type RouteName } from '@/routes/tree';
import type { RootState } from '@/store/rootReducer';
import { selectUser, selectUserToken, setFetchMeCompleted } from '@/store/slices/auth';
import {
  appLinkConfigured,
  appLinkOpened,
  handleAppLink,
  handleDeepLinkNavigation,
  selectDeepLink,
  setDeepLinkParams,
} from '@/store/slices/deepLink';
import { selectHomeMounted, setHomeMounted } from '@/store/slices/misc';
import { navigateTo } from '@/store/slices/navigation';

import { type EffectGroup, every, latest } from './handlers';

const TRIES = 10;
const CHECK_AFTER_MS = 10;
const RETRY_AFTER_MS = 100;
const HOME_SETTLES_MS = 200;

/** Lets the link that was kept while signed out open, once. For whoever has just found a leader. */
export function* handOverKeptLink() {
  const { deepLinkParams } = yield* select(selectDeepLink);
  if (Object.keys(deepLinkParams).length === 0) return;
  yield* put(handleDeepLinkNavigation(deepLinkParams));
  yield* put(setDeepLinkParams(null));
}

function* deepLinkNavigationWorker({ params }: ReturnType<typeof handleDeepLinkNavigation>) {
  if (!(yield* select(({ auth }: RootState) => auth.fetchMeCompleted)))
    yield* take(setFetchMeCompleted.type);
  if (!(yield* select(selectHomeMounted))) yield* take(setHomeMounted.type);

  const linkParams = params?.url && !params.app_screen ? readQuery(params.url) : { ...params };
  yield* delay(HOME_SETTLES_MS);
  if (linkParams.app_screen) yield* put(navigateTo(linkParams.app_screen, linkParams));
}

const wasShown = (screen: string) => previousScreens.current.includes(screen);

/** The navigator may not stand yet, so it tries for about a second. Says whether it got there. */
function* navigateWithRetries(screen: RouteName, params: RouteParams, force: boolean) {
  yield* delay(1);
  for (let tries = 0; tries < TRIES; tries++) {
    if (force || !wasShown(screen)) NavigationService.navigate(screen, params);
    yield* delay(CHECK_AFTER_MS);
    if (NavigationService.isOnView(screen) || wasShown(screen)) return true;
    yield* delay(RETRY_AFTER_MS);
  }
  return false;
}

const asRecord = (value: unknown) => (typeof value === 'object' ? value : undefined);

function* appLinkWorker({ payload }: ReturnType<typeof handleAppLink>) {
  if (!(yield* select(selectDeepLink)).APPLINK_CONFIGURED) yield* take(appLinkConfigured.type);

  const { name, pincode } = yield* select(selectUser);
  if (!(yield* select(selectUserToken)) || !name || !pincode) return;

  const { hashResult, referer } = yield* select(selectDeepLink);
  const install = (yield* call(() => getData('REFERER_NAVIGATED'))) ? null : referer;
  const screen = hashResult?.nav_screen || install?.hashResult?.nav_screen;
  if (!isRouteName(screen)) return;

  const params = {
    ...asRecord(hashResult?.nav_params || install?.hashResult?.nav_params),
    ...asRecord(hashResult?.searchParams),
    ...asRecord(install?.installReferrer),
  };
  if (!(yield* navigateWithRetries(screen, params, payload?.forceNavigate ?? false))) return;

  yield* call(() => setData('REFERER_NAVIGATED', true));
  if (hashResult) yield* put(appLinkOpened(hashResult));
}

export const deepLinkWatchers: EffectGroup = [
  every(handleAppLink, appLinkWorker),
  latest(handleDeepLinkNavigation, deepLinkNavigationWorker),
];
