/*
 * Judges a screen each time it comes into view by a time stamp that the store keeps under the
 * screen's key. A stale screen is stamped again, the selected customer's cart is requested, the
 * quantity sheet is hidden and the screen is mounted anew; the search screen gets a flag instead.
 * A push only leaves a mark in the store, which counts at the next coming into view. Under the
 * home key the wrapper also reports to the wall session which route is on view.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent, useId, useState } from 'react';

import { FEED_REFRESH_EVENT } from '@/effects/backgroundPush';
import { trackWallSession } from '@/effects/wallSession';
import { appState } from '@/platform/appState';
import { push } from '@/platform/push';
import { useDispatch } from '@/store/hooks';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { syncUser } from '@/store/slices/configReducer';
import { selectSelectedContact } from '@/store/slices/customer';
import { selectCurrentRouteName } from '@/store/slices/navigation';
import { hideBottomSheet } from '@/store/slices/qtySelection';
import {
  REFRESH_KEYS,
  resetRefreshTimeStamp,
  selectIsStale,
  setRefreshTimeStamp,
  silentRefresh,
} from '@/store/slices/refresh';
import { store } from '@/store/store';

/** What the search screen gets in place of being built anew, so that it keeps its term. */
export type StaleRefreshProps = { doRefresh?: boolean; resetDoRefresh?: () => void };

const { home, pdp, search } = REFRESH_KEYS.refresh;
const NO_ROUTE = '___NOOP___';

/**
 * Serves as a listener too, but asks for the current state itself, so the call on mounting and the
 * later ones work alike.
 */
function tellWallSession() {
  const isOnView = appState.current() === 'active';
  trackWallSession(isOnView ? selectCurrentRouteName(store.getState()) : NO_ROUTE);
}

/** Calls back at each focus, and when the app returns to the foreground with this screen on view. */
function useOnComingIntoView(callback: () => void) {
  const navigation = useNavigation();
  // Runs the callback of the latest render, so the subscriptions needn't be renewed when the
  // callback changes.
  const cameIntoView = useEffectEvent(callback);

  useEffect(() => {
    let lastState = appState.current();
    if (navigation.isFocused()) cameIntoView();
    const stopFocus = navigation.addListener('focus', () => cameIntoView());
    const stopAppState = appState.subscribe((state) => {
      // Only the step from another state to active counts; a second active in a row does nothing.
      // A covered screen is left out here and judged when it gets the focus.
      if (state === 'active' && lastState !== 'active' && navigation.isFocused()) cameIntoView();
      lastState = state;
    });
    return () => {
      stopFocus();
      stopAppState();
    };
  }, [navigation]);
}

function useStaleRefresh(refreshKey: string) {
  const dispatch = useDispatch();
  const instance = useId();
  // Product pages can lie on top of one another. With a shared key, closing the upper one would
  // reset the stamp of the lower one.
  const stampKey = refreshKey === pdp ? `${refreshKey}-${instance}` : refreshKey;
  const [identity, setIdentity] = useState(1);
  const [doRefresh, setDoRefresh] = useState(false);

  // Before the effect that stamps the time: a screen that opens is judged by its last visit.
  useOnComingIntoView(() => {
    // Read at the moment of the call, so a change of the stamps doesn't render the screen.
    const state = store.getState();
    const isStale = selectIsStale(state, stampKey, Date.now());
    // Also takes the flag back when the search screen comes into view again while it is fresh.
    if (refreshKey === search) setDoRefresh(isStale);
    if (!isStale) return;

    // Needed here because the effect below doesn't run again: a new identity mounts only the inner
    // screen, while this hook and its stamp key stay.
    dispatch(setRefreshTimeStamp(stampKey));
    const customer = selectSelectedContact(state);
    if (customer) dispatch(viewCartLiteRequest(customer));
    if (refreshKey === home) dispatch(syncUser());
    // The number becomes the React key of the screen, so a change from 1 to 2 throws away its
    // local state and runs its mount effects again.
    if (refreshKey !== search) setIdentity((former) => former + 1);
    dispatch(hideBottomSheet());
  });

  useEffect(() => {
    dispatch(setRefreshTimeStamp(stampKey));
    return () => void dispatch(resetRefreshTimeStamp(stampKey));
  }, [dispatch, stampKey]);

  useEffect(
    () =>
      push.onMessage(({ data }) => {
        if (data?.type === FEED_REFRESH_EVENT) dispatch(silentRefresh());
      }),
    [dispatch],
  );

  useEffect(() => {
    if (refreshKey !== home) return;
    tellWallSession();
    return appState.subscribe(tellWallSession);
  }, [refreshKey]);

  const forSearch = { doRefresh, resetDoRefresh: () => setDoRefresh(false) };
  return { identity, handed: refreshKey === search ? forSearch : undefined };
}

/** Builds a screen anew when it comes into view with data older than the service allows. */
export function withStaleRefresh(refreshKey = '') {
  return <Props extends object>(Screen: ComponentType<Props & StaleRefreshProps>) =>
    function RefreshedWhenStale(props: Props) {
      const { identity, handed } = useStaleRefresh(refreshKey);
      return <Screen key={identity} {...props} {...handed} />;
    };
}
