import { navigationRef, previousScreens, routeNameRef } from '@/routes/references';
import { setCurrentRouteName } from '@/store/slices/navigation';
import { store } from '@/store/store';

import type { LinkState } from './links/resolve';

/** The screen that a link starts on counts as shown, although no change of state leads to it. */
export function noteLinkedScreen(state?: LinkState) {
  const linked = state?.routes[0]?.state?.routes.at(-1);
  if (linked) previousScreens.current.push(linked.name);
}

export function publishRouteName() {
  const name = navigationRef.getCurrentRoute()?.name ?? '';
  store.dispatch(setCurrentRouteName(name));
  return name;
}

export function noteRouteChange() {
  const name = publishRouteName();
  routeNameRef.current = name;
  previousScreens.current.push(name);
}
