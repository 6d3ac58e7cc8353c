/*
 * Drives the wrapper with a clock, an app state and pushes that the tests control, then looks at
 * how often the page inside was built and which actions were sent. Time moves only when a test
 * changes `now`. Leaving and returning are played by calling the listeners that the wrapper has
 * subscribed.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { call } from 'typed-redux-saga';

import { Typography } from '@/components/ui/text/Typography';
import { every } from '@/effects/handlers';
import { trackWallSession } from '@/effects/wallSession';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';
import { NavigationService } from '@/routes/NavigationService';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { syncUser } from '@/store/slices/configReducer';
import { setSelectedContact } from '@/store/slices/customer';
import { setCurrentRouteName } from '@/store/slices/navigation';
import { hideBottomSheet } from '@/store/slices/qtySelection';

import { renderScreen } from '../../../testing/screen';
import { type StaleRefreshProps, withStaleRefresh } from './withStaleRefresh';

jest.mock('@/effects/wallSession');

const DELAY = 30 * 60_000;
/**
 * Called from an effect without dependencies, so it counts how often the page was mounted, not how
 * often it was rendered.
 */
const built = jest.fn();
const stateListeners = new Set<(state: AppStateName) => void>();
const pushListeners = new Set<(message: PushMessage) => void>();
let now: number;
let sent: string[];

/**
 * Makes a subscribe function that keeps its listeners in a set, where a test can call them, and
 * that returns the way to leave the set.
 */
const joining =
  <Listener,>(listeners: Set<Listener>) =>
  (listener: Listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

beforeEach(() => {
  now = 1_700_000_000_000;
  sent = [];
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation(joining(stateListeners));
  jest.spyOn(push, 'onMessage').mockImplementation(joining(pushListeners));
});

function Page({ doRefresh }: StaleRefreshProps) {
  useEffect(() => void built(), []);
  return <Typography>{doRefresh ? 'asked to refresh' : 'resting'}</Typography>;
}

/**
 * Notes these three actions as they are sent, so that a test can compare both the selection and
 * the order.
 */
const recorder = [viewCartLiteRequest, syncUser, hideBottomSheet].map((creator) =>
  every<Action>(creator, function* () {
    yield* call(() => sent.push(creator.type));
  }),
);

const open = (key: string) =>
  renderScreen('ProductDetails', { draw: withStaleRefresh(key)(Page), effects: [recorder] });

/**
 * The current state has to change before the listeners hear of it, because the wall session asks
 * for the current state and ignores the one it is handed.
 */
function turn(state: AppStateName) {
  jest.mocked(appState.current).mockReturnValue(state);
  act(() => stateListeners.forEach((hear) => hear(state)));
}

function returnAfter(ms: number) {
  turn('background');
  now += ms;
  turn('active');
}

// Exactly 30 minutes still counts as fresh; one millisecond more builds the page a second time.
// The second return comes at the same moment and adds no build, since a stale page was stamped
// anew on the first.
test.each([
  [DELAY, 1],
  [DELAY + 1, 2],
])('after %d ms in the background a screen was built %d times', async (ms, times) => {
  await open('Coupons');
  returnAfter(ms);
  returnAfter(0);
  expect(built).toHaveBeenCalledTimes(times);
});

test('a stale Home reloads the cart and the leader, and closes the quantity sheet', async () => {
  const store = await open('Home');
  // The cart is asked for only when a customer is selected.
  act(() => void store.dispatch(setSelectedContact({ user_id: 7 })));
  returnAfter(DELAY + 1);
  expect(sent).toEqual([viewCartLiteRequest.type, syncUser.type, hideBottomSheet.type]);
});

test('a stale search is told so and keeps its state', async () => {
  await open('Search');
  returnAfter(DELAY + 1);
  expect(screen.getByText('asked to refresh')).toBeTruthy();
  expect(built).toHaveBeenCalledTimes(1);
  expect(sent).toEqual([hideBottomSheet.type]);
});

test('a push only marks; a covered screen refreshes when it is uncovered', async () => {
  await open('CatNav');
  act(() => pushListeners.forEach((hear) => hear({ data: { type: 'FEED_REFRESH_EVENT' } })));
  act(() => NavigationService.push('Search'));
  // The app returns while Search covers the page. The page isn't focused, so the mark left by the
  // push has to wait for the way back.
  returnAfter(0);
  expect(built).toHaveBeenCalledTimes(1);

  act(() => void NavigationService.goBack());
  expect(built).toHaveBeenCalledTimes(2);
});

test('closing the upper of two product pages leaves the lower one its own age', async () => {
  await open('PDP');
  now += DELAY + 1;
  act(() => NavigationService.push('ProductDetails'));
  // The second build is the upper page opening. It keeps a stamp of its own, so the lower page is
  // still too old on the way back, which gives the third.
  expect(built).toHaveBeenCalledTimes(2);

  act(() => void NavigationService.goBack());
  expect(built).toHaveBeenCalledTimes(3);
});

test('Home tells the wall session when the app leaves and returns', async () => {
  const store = await open('Home');
  act(() => void store.dispatch(setCurrentRouteName('Timeline')));
  returnAfter(0);
  // Mounting has reported already, so only the last two calls belong to the leaving and the
  // return. The route is read at each report, hence the name that was set after the mount.
  expect(jest.mocked(trackWallSession).mock.calls.slice(-2)).toEqual([
    ['___NOOP___'],
    ['Timeline'],
  ]);
});
