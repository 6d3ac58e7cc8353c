import { noteNewView } from '@/components/ui/press/lastPress';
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

type OpenRoutes = { index?: number; routes: { key?: string; state?: object }[] };

/** A navigator that has just been drawn shows its first screen: that is no change. */
function isWithin(open: object | undefined, key: string | undefined): boolean {
  const { index = 0, routes } = (open as OpenRoutes | undefined) ?? { routes: [] };
  const shown = routes[index];
  return !!shown && (shown.key === key || isWithin(shown.state, key));
}

export function noteRouteChange() {
  const open = navigationRef.getRootState();
  if (!isWithin(open, shownKey)) noteNewView();
  shownKey = shownRouteKey();
  const name = publishRouteName();
  if (name !== routeNameRef.current)
    crashReporter.leaveBreadcrumb('Navigated', { from: routeNameRef.current, to: name });
  routeNameRef.current = name;
  trackWallSession(name);
  previousScreens.current.push(name);
}
