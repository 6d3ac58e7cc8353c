import * as SecureStore from 'expo-secure-store';

import { getUserDetails } from '@/api/account';
import { getTokenZ } from '@/api/session';
import { getData, getText, setData, setText } from '@/platform/storage';
import {
  removeNewUserRequest,
  restoreToken,
  restoreUserToken,
  signOut,
  signOutUser,
} from '@/store/slices/auth';
import { setSelectedContact } from '@/store/slices/customer';

import { withLocalService } from '../../testing/service';
import { settle, startStore } from '../../testing/store';
import { authWatchers } from './auth';
import { every } from './handlers';

const remote = withLocalService();

test('a refused token ends the session, in the store and on the device', async () => {
  await remote.signIn();
  await setText('isUserLoggedIn', 'true');
  await setData('cmsViewedStories', [3]);
  const { store } = await startStore(authWatchers);
  store.dispatch(setSelectedContact({ user_id: 7 }));
  await remote.fail('GET', '/leader/me', 401);

  await Promise.allSettled([getUserDetails()]);
  await settle();

  expect(store.getState()).toMatchObject({
    auth: { userToken: null, user: { name: '' } },
    customer: { selectedContact: null },
  });
  expect(await getTokenZ()).toBeFalsy();
  expect(await getText('isUserLoggedIn')).toBeNull();
  expect(await getData('cmsViewedStories')).toEqual([3]);
});

test('a refused token leaves the session that another tab has stored since', async () => {
  await remote.signIn();
  await startStore(authWatchers);
  await setText('user_token', 'of the next leader');
  await remote.fail('GET', '/leader/me', 401);

  await Promise.allSettled([getUserDetails()]);
  await settle();

  expect(await getText('user_token')).toBe('of the next leader');
});

test('three refusals at once sign out once, even when the device keeps the token', async () => {
  await remote.signIn();
  const signedOut = jest.fn();
  const { store } = await startStore(authWatchers, [every(signOut, signedOut)]);

  await jest.mocked(SecureStore.deleteItemAsync).withImplementation(
    () => Promise.reject(new Error('keystore')),
    async () => {
      for (let refusal = 0; refusal < 3; refusal++) store.dispatch(signOutUser());
      await settle();
    },
  );

  expect(signedOut).toHaveBeenCalledTimes(1);
  expect(await getTokenZ()).toBeFalsy();
});

test('a leader stops being new, in the store and on the device', async () => {
  const keys = ['newlyCreatedUser', 'isUserLoggedInFirst'] as const;
  await Promise.all(keys.map((key) => setText(key, 'true')));
  const { store } = await startStore(authWatchers);
  store.dispatch(restoreToken({ token: 't', newlyCreatedUser: true, isUserLoggedInFirst: true }));

  store.dispatch(removeNewUserRequest());
  await settle();

  expect(store.getState().auth).toMatchObject({
    userToken: 't',
    newlyCreatedUser: null,
    isUserLoggedInFirst: null,
  });
  expect(await Promise.all(keys.map((key) => getText(key)))).toEqual([null, null]);
});

test('restoring the token asks for a user sync', async () => {
  const { store } = await startStore(authWatchers);
  store.dispatch(restoreUserToken());
  expect(store.getState().configReducer.status).toBe('FETCHING');
});
