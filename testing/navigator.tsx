import { useRoute } from '@react-navigation/native';
import type { Action } from '@reduxjs/toolkit';
import { act, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { LeaderUser } from '@/api/records/leader';
import type { EffectGroup } from '@/effects/handlers';
import { familyRoutes } from '@/navigation/families';
import { RootNavigator } from '@/navigation/RootNavigator';
import { links } from '@/platform/links';
import type { FamilyRoutes } from '@/routes/familyRoutes';
import { navigationRef, previousScreens } from '@/routes/references';
import { ROUTE_NAMES } from '@/routes/tree';
import { restoreToken, setTeamLeaderDetails } from '@/store/slices/auth';

import { renderWithStore } from './render';
import { settle } from './store';

// Slides and debounces move on only when a test lets time pass.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/** A record with which the gate shows the home stack. */
const settledLeader: LeaderUser = {
  name: 'Sunita',
  pincode: '302001',
  device_location_geog: 'POINT',
  lat: 26.9,
  lng: 75.8,
  language: 'en',
};

export const signIn = (fields: LeaderUser = {}) => [
  setTeamLeaderDetails({ ...settledLeader, ...fields }),
  restoreToken({ token: 'token' }),
];

function Nameplate() {
  return <Text>Screen {useRoute().name}</Text>;
}

/** Makes a change, and lets the screens that it opens load. */
export async function andSettle(change: () => unknown = () => {}) {
  await act(async () => void change());
  await act(settle);
}

type Start = {
  after?: Action[];
  effects?: EffectGroup[];
  link?: string | Error;
  /** Every other screen only shows its name. The first start of a test file decides. */
  screens?: FamilyRoutes;
};

/** The app's whole navigator tree without the families' screens: for tests of navigation itself. */
export async function startNavigator({ link, screens, after = signIn(), effects }: Start = {}) {
  const nameplates = [...ROUTE_NAMES, 'WalletDrawer'].map((name) => [name, async () => Nameplate]);
  Object.assign(familyRoutes, Object.fromEntries(nameplates), screens);
  previousScreens.current = [];
  jest.spyOn(links, 'getInitialURL').mockImplementation(async () => {
    if (link instanceof Error) throw link;
    return link ?? null;
  });
  const subscribe = jest.spyOn(links, 'subscribe').mockReturnValue(() => {});

  const store = await renderWithStore(<RootNavigator />, { after, effects });
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  await andSettle();

  return {
    store,
    send: (...actions: Action[]) =>
      andSettle(() => actions.forEach((action) => store.dispatch(action))),
    receiveLink: (url: string) => andSettle(() => subscribe.mock.lastCall?.[0](url)),
  };
}

type State = { type?: string; index?: number; routes: { name: string; state?: State }[] };

function describeState({ type, routes, index = routes.length - 1 }: State): string[] {
  const open = type === 'stack' ? routes : routes.slice(index, index + 1);
  return open.flatMap(({ name, state }) => (state ? describeState(state) : name));
}

/** The open screens of all stacks, the lowest first. Of the tabs, only the focused one counts. */
export const openScreens = () => describeState(navigationRef.getRootState() as State);
