/*
 * Runs the actions of the sign-in slice and checks the leader's record, her journey flags, the
 * session flags and the link parameters. Most cases begin with a full record for one leader, so
 * that a field lost or kept by mistake shows up. The last two tests also read the device storage,
 * because those reducers write to it as well.
 */
import { getText } from '@/platform/storage';

import { stateAfter } from '../../../testing/state';
import * as auth from './auth';

/**
 * All three flags start as true, so each row can show which one its action turns off.
 */
const sunita = auth.setTeamLeaderDetails({
  name: 'Sunita',
  city: 'Agra',
  earlyJourney: { enableEJ: true, enableIJ: true, showCms1: true },
});

test.each([
  [auth.disableEarlyJourneyWhenComplete(), { enableEJ: false, enableIJ: true, showCms1: true }],
  [auth.disableInitialJourneyWhenComplete(), { enableEJ: true, enableIJ: false, showCms1: true }],
  [
    auth.updateShowCMSOne(),
    { enableEJ: true, enableIJ: true, showCms1: false, showAddressScreen: true },
  ],
  [
    auth.updateShowAddressScreen({ address1: '12', address2: 'Mandi' }),
    { enableEJ: true, enableIJ: true, showCms1: true, showAddressScreen: false, showCms2: true },
  ],
])('%j moves the journey on and keeps its other flags', (action, earlyJourney) => {
  expect(stateAfter(sunita, action).auth.user.earlyJourney).toEqual(earlyJourney);
});

// The second record has neither a city nor a journey, so both must vanish with the first one.
// Ending a journey then creates the journey record with a single flag.
test.each([
  ['a new record replaces the old one whole', [], { name: 'Meena' }],
  [
    'basic info lies over the record',
    [auth.setUpdatedBasicInfo({ city: 'Kota' })],
    { name: 'Meena', city: 'Kota' },
  ],
  [
    'a journey can end that never began',
    [auth.disableEarlyJourneyWhenComplete()],
    { name: 'Meena', earlyJourney: { enableEJ: false } },
  ],
])('%s', (_rule, actions, user) => {
  expect(
    stateAfter(sunita, auth.setTeamLeaderDetails({ name: 'Meena' }), ...actions).auth.user,
  ).toEqual(user);
});

// The flags are not carried over from the earlier session: leaving them out sets them to null.
test('a token that comes alone clears the new-user flags', () => {
  const first = auth.restoreToken({
    token: 'a',
    newlyCreatedUser: true,
    isUserLoggedInFirst: true,
  });
  expect(stateAfter(first, auth.restoreToken({ token: 'b' })).auth).toMatchObject({
    userToken: 'b',
    newlyCreatedUser: null,
    isUserLoggedInFirst: null,
    isLoading: false,
  });
});

test('an empty phone number is none, and still marks the first sign-in', async () => {
  expect(stateAfter(auth.setUserNumberForLogin('')).auth.phone_number).toBeNull();
  expect(await getText('firstTimeLoggedIn')).toBe('true');
});

// Both rows start from the install parameters of the store and leader id 4. New install parameters
// replace the old ones and keep the id; other parameters keep the install parameters and drop the
// id.
test.each([
  [{ installParams: { from: 'ad' } }, { installParams: { from: 'ad' }, teamLeaderId: 4 }],
  [{ time: 9 }, { installParams: { from: 'store' }, time: 9 }],
])('link parameters %j are tracked as %j, on the device too', async (params, tracked) => {
  const earlier = [{ installParams: { from: 'store' } }, { teamLeaderId: 4 }];
  const state = stateAfter(...[...earlier, params].map((one) => auth.setBranchIoParams(one)));
  expect(state.auth.tracking_info).toEqual(tracked);
  expect(JSON.parse((await getText('TRACKING_INFO')) ?? '')).toEqual(tracked);
});
