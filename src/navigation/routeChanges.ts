import { tellScreenChanged } from '@/components/ui/press/ChangeGlass';
import { trackWallSession } from '@/effects/wallSession';
import { crashReporter } from '@/platform/crash';
import { navigationRef, previousScreens, routeNameRef } from '@/routes/references';
import { setCurrentRouteName } from '@/store/slices/navigation';
import { store } from '@/store/store';

import type { LinkState } from './links/resolve';

/** The screen that a link starts on counts as shown, although no change of state leads to it. */
export function noteLinkedScreen(state?: LinkState) {
  const linked = state?.routes[0]?.state?.routes.at(-1);
  if (linked) previousScreens.current.push(linked.name);
}

function publishRouteName() {
  const name = navigationRef.getCurrentRoute()?.name ?? '';
  store.dispatch(setCurrentRouteName(name));
  return name;
}

const shownRouteKey = () => navigationRef.getCurrentRoute()?.key;

let shownKey: string | undefined;

export function noteFirstScreen() {
  shownKey = shownRouteKey();
  publishRouteName();
}

type OpenRoutes = { routes: { key?: string; state?: object }[] };

const holds = (open: object | undefined, key: string | undefined): boolean =>
  !!(open as OpenRoutes | undefined)?.routes.some(
    (one) => one.key === key || holds(one.state, key),
  );

export function noteRouteChange() {
  const key = shownRouteKey();
  const hasGone = !holds(navigationRef.getRootState(), shownKey);
  if (key !== shownKey) tellScreenChanged(hasGone);
  shownKey = key;
  const name = publishRouteName();
  if (name !== routeNameRef.current)
    crashReporter.leaveBreadcrumb('Navigated', { from: routeNameRef.current, to: name });
  routeNameRef.current = name;
  trackWallSession(name);
  previousScreens.current.push(name);
}
