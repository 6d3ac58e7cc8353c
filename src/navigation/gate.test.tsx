import { screen } from '@testing-library/react-native';

import type { EarlyJourney, LeaderUser } from '@/api/records/leader';
import { lifecycle } from '@/platform/lifecycle';
import { NavigationService } from '@/routes/NavigationService';
import { previousScreens, routeNameRef } from '@/routes/references';
import {
  disableEarlyJourneyWhenComplete,
  signOut,
  updateShowAddressScreen,
  updateShowCMSOne,
} from '@/store/slices/auth';
import { selectCurrentRouteName } from '@/store/slices/navigation';

import { andSettle, openScreens, signIn, startNavigator } from '../../testing/navigator';
import { pickEarlyJourneyStart } from './gate';

test.each<[LeaderUser, string]>([
  [{ discarded_at: '2024-01-01', leader_state: 'LEADER_DEACTIVATED' }, 'Reject'],
  [{ rejected_at: '2024-01-01' }, 'Reject'],
  [{ leader_state: 'LEADER_DISCARDED', name: '' }, 'Reject'],
  [{ leader_state: 'LEADER_DEACTIVATED', name: '' }, 'SelfDeactivation'],
  [{ name: '', already_a_cx: true }, 'EnterName'],
  [{ already_a_cx: true, pincode: '' }, 'PrivilegeScreen'],
  [{ already_a_cx_wo_order: true }, 'PrivilegeScreen'],
  [{ lat: 0, is_serviceable: false }, 'Location'],
  [{ lng: null }, 'Location'],
  [{ pincode: '' }, 'Location'],
  [{ device_location_geog: undefined }, 'Location'],
  [{ is_serviceable: false, earlyJourney: { enableIJ: true } }, 'NotServicable'],
  [{ earlyJourney: { enableIJ: true, enableEJ: true } }, 'PLFlow'],
  [{ earlyJourney: { enableEJ: true } }, 'FullPageVideoModal'],
  [{ is_serviceable: null, device_location_geog: [], leader_state: 'LEADER_SUSPENDED' }, 'Home'],
])('a leader with %j starts on %s', async (fields, first) => {
  await startNavigator({ after: signIn(fields) });
  expect(openScreens()).toEqual([first]);
  expect(screen.getByText(`Screen ${first}`)).toBeVisible();
});

test.each<[EarlyJourney, string]>([
  [{ questionAnswered: 0, showCms1: true }, 'FullPageVideoModal'],
  [{ questionAnswered: 2 }, 'OnBoardingQuestionaire'],
  [{ questionAnswered: 3, showCms1: true, showAddressScreen: true }, 'EnterShopName'],
  [{ questionAnswered: 3, showAddressScreen: true, showCms2: true }, 'EnterAddress'],
  [{ questionAnswered: 3, showCms2: true }, 'InviteFriends'],
  [{ questionAnswered: -1 }, 'InviteFriends'],
])('the early journey with %j starts on %s', (journey, step) => {
  expect(pickEarlyJourneyStart(journey)).toBe(step);
});

test('finished steps of the early journey leave its stack for good', async () => {
  const earlyJourney = { enableEJ: true, questionAnswered: 3, showCms1: true };
  const { send } = await startNavigator({ after: signIn({ earlyJourney }) });

  await send(updateShowCMSOne());
  await andSettle(() => NavigationService.navigate('LocationViaAddress'));
  await andSettle(() => NavigationService.navigate('EnterShopName'));
  expect(openScreens()).toEqual(['EnterAddress', 'LocationViaAddress']);

  await send(updateShowAddressScreen({}));
  expect(openScreens()).toEqual(['InviteFriends']);
  await send(disableEarlyJourneyWhenComplete());
  expect(openScreens()).toEqual(['Home']);
});

test('signing out drops every open screen, and the next leader starts afresh', async () => {
  const { send, receiveLink } = await startNavigator();
  await receiveLink('pelorin-leader://pz/Passbook');

  await send(signOut());
  await andSettle(() => NavigationService.navigate('Passbook'));
  expect(openScreens()).toEqual(['EnterPhone']);

  await send(...signIn());
  expect(openScreens()).toEqual(['Home']);
});

test('an unreadable initial link counts as none, and the splash still goes', async () => {
  const hideSplash = jest.spyOn(lifecycle, 'hideSplash');
  await startNavigator({ link: new Error('no activity') });
  expect(openScreens()).toEqual(['Home']);
  expect(hideSplash).toHaveBeenCalled();
});

test('the route on view is published, and remembered', async () => {
  const { store } = await startNavigator({ link: 'pelorin-leader://pz/Passbook' });
  await andSettle(() => NavigationService.navigate('Sav lo'));

  expect(selectCurrentRouteName(store.getState())).toBe('Sav lo');
  expect(routeNameRef.current).toBe('Sav lo');
  expect(previousScreens.current.at(0)).toBe('Passbook');
  expect(previousScreens.current.at(-1)).toBe('Sav lo');
});
