import {
  CommonActions,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';

import type { RouteParams, SentParams } from './params';
import { navigationRef } from './references';
import { isNavigatorName, type RouteName, wayDown } from './tree';

type Routes = { index?: number; routes: { name: RouteName; params?: RouteParams }[] };

function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The navigators around the screen on view, the nearest first. */
function focusedNavigators(state: NavigationState | undefined): NavigationState[] {
  if (!state) return [];
  const inner = state.routes[state.index]?.state as NavigationState | undefined;
  return [...focusedNavigators(inner), state];
}

/** All but the navigator on view, whose own state tells best what it holds. */
function unsearchedRoutes({ routeNames, routes, index }: NavigationState) {
  const focused = routes[index];
  return routeNames.filter((name) => name !== focused?.name || !focused.state);
}

/** A route of a navigator around the screen on view wins over one that lies inside another. */
function wayTo(name: string) {
  const around = focusedNavigators(rootState());
  if (around.some(({ routeNames }) => routeNames.includes(name))) return [name];
  return around.map((navigator) => wayDown(unsearchedRoutes(navigator), name)).find(Boolean);
}

/** A screen named inside a navigator opens above that navigator's first one, and only once. */
function withInnerScreen(name: string, params?: RouteParams) {
  return isNavigatorName(name) && params?.screen
    ? { initial: false, pop: true, ...params }
    : params;
}

/**
 * Opens a route wherever it lies, or returns to it when it is open already. An open screen keeps
 * its parameters when none are given; given ones replace them, or join them with `merge`.
 */
function navigate<Name extends RouteName>(
  name: Name,
  params?: SentParams<Name>,
  { merge = !params } = {},
) {
  const way = wayTo(name);
  if (!way) return;
  const outermost = way
    .slice(0, -1)
    .reduceRight(
      (inner, outer) => ({ screen: outer, params: withInnerScreen(outer, inner), merge: false }),
      { screen: name as string, params: withInnerScreen(name, params), merge },
    );
  dispatch(
    CommonActions.navigate(outermost.screen, outermost.params, {
      pop: true,
      merge: outermost.merge,
    }),
  );
}

/** Closes what lies above the topmost screen that fits. Says whether there is one. */
function returnTo(fits: (name: string, params: RouteParams) => boolean) {
  for (const { type, key, routes } of focusedNavigators(rootState())) {
    const place =
      type === 'stack' ? routes.findLastIndex(({ name, params }) => fits(name, { ...params })) : -1;
    if (place < 0) continue;
    const above = routes.length - 1 - place;
    if (above > 0) dispatch({ ...StackActions.pop(above), target: key });
    return true;
  }
  return false;
}

function drawerKey(state?: NavigationState): string | undefined {
  if (state?.type === 'drawer') return state.key;
  return state?.routes
    .map((route) => drawerKey(route.state as NavigationState | undefined))
    .findLast(Boolean);
}

// Addressed by its key, the drawer also hears while another screen covers it.
const tellDrawer = (action: NavigationAction) =>
  dispatch({ ...action, target: drawerKey(rootState()) });

/** Navigation for code that is not a screen. Until the navigator stands, nothing happens. */
export const NavigationService = {
  dispatch,
  navigate,
  returnTo,
  /** A new screen on top, even when one of that name is open. Reaches the stacks around only. */
  push: <Name extends RouteName>(name: Name, params?: SentParams<Name>) =>
    dispatch(StackActions.push(name, withInnerScreen(name, params))),
  replace: <Name extends RouteName>(name: Name, params?: SentParams<Name>) =>
    dispatch(StackActions.replace(name, withInnerScreen(name, params))),
  /** Replaces the routes of the nearest stack that registers all of them. */
  reset: ({ routes, index = routes.length - 1 }: Routes) =>
    dispatch(CommonActions.reset({ index, routes })),
  /** Says whether there was somewhere to go back to. */
  goBack() {
    const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
    if (canGoBack) navigationRef.goBack();
    return canGoBack;
  },
  /** Whether the screen on view is that route, or lies inside it. */
  isOnView: (name: RouteName) =>
    focusedNavigators(rootState()).some(({ routes, index }) => routes[index]?.name === name),
  toggleDrawer: () => tellDrawer(DrawerActions.toggleDrawer()),
  closeDrawer: () => tellDrawer(DrawerActions.closeDrawer()),
};

/** The last route of each list, which among the tabs is not the focused one. */
export function getCurrentRoute(): { name: string; params: object | '' } {
  let route = rootState()?.routes.at(-1);
  while (route?.state) route = (route.state as NavigationState).routes.at(-1);
  return { name: route?.name ?? '', params: route?.params ?? '' };
}
