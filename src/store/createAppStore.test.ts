/*
 * Checks what the store brings back after a restart and what a reset clears. signedInApp fills a
 * store and writes it out, afterRestart starts another over the same device storage, and the tests
 * compare the state that results. The token is stored apart from the persisted "root" entry, so a
 * test can change or break either copy by itself.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { removeData, setText } from '@/platform/storage';

import { startStore } from '../../testing/store';
import { restoreToken, setTeamLeaderDetails } from './slices/auth';
import { successSyncUser } from './slices/configReducer';
import { setSelectedContact } from './slices/customer';
import { showSnackbar } from './slices/snackbar';
import { resetRedux } from './storeActions';

/**
 * The token goes both to the device and into the state, because the tests treat the two
 * separately. The flush at the end writes out what is still pending; without it a second store
 * might start from an older copy.
 */
async function signedInApp() {
  const app = await startStore();
  await setText('user_token', 'secret-token');
  app.store.dispatch(setTeamLeaderDetails({ name: 'Sunita', language: 'en' }));
  app.store.dispatch(restoreToken({ token: 'secret-token' }));
  app.store.dispatch(setSelectedContact({ user_id: 7 }));
  app.store.dispatch(showSnackbar({ message: 'Hello' }));
  await app.persistor.flush();
  return app;
}

/**
 * Storage is not cleared in between, so what the new store knows of the session comes from there.
 */
const afterRestart = async () => (await startStore()).store.getState();

test('a restart brings back the session and the chosen customer, and nothing else', async () => {
  await signedInApp();
  expect(await afterRestart()).toMatchObject({
    auth: { userToken: 'secret-token', user: { name: 'Sunita' } },
    customer: { selectedContact: { user_id: 7 } },
    snackbar: { shouldShow: false },
  });
});

test('the token lies nowhere in plain storage', async () => {
  await signedInApp();
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // Proves that the state was written at all; on empty storage the next check would pass without
  // meaning anything.
  expect(stored.map(([key]) => key)).toContain('root');
  expect(JSON.stringify(stored)).not.toContain('secret-token');
});

test('a token that cannot be read counts as none', async () => {
  await signedInApp();
  // The first secure read after this fails, and the start must go on without a token instead of
  // rejecting.
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('keystore'));
  expect((await afterRestart()).auth.userToken).toBeNull();
});

test('a token that the session never held is not put into it', async () => {
  // The stored copy is written while nobody is signed in. The token placed on the device
  // afterwards thus has no session that it belongs to.
  await (await startStore()).persistor.flush();
  await setText('user_token', 'fresh-token');
  expect((await afterRestart()).auth.userToken).toBeNull();
});

test('a token that is removed while the stored copy is being read does not come back', async () => {
  await signedInApp();
  // Read in advance, because the next call of getItem is replaced. That call removes the token
  // halfway and still returns the old copy, so the leader's name comes back while the token must
  // not.
  const copy = await AsyncStorage.getItem('root');
  jest.mocked(AsyncStorage.getItem).mockImplementationOnce(async () => {
    await Promise.resolve();
    await removeData('user_token');
    return copy;
  });
  expect((await afterRestart()).auth).toMatchObject({ userToken: null, user: { name: 'Sunita' } });
});

test('a damaged stored copy starts the app signed out', async () => {
  // The JSON breaks off after the key, so it cannot be parsed.
  await AsyncStorage.setItem('root', '{"auth":');
  expect((await afterRestart()).auth.userToken).toBeNull();
});

test('a reset reaches the device without waiting for a timer', async () => {
  const { store } = await signedInApp();
  // While timers are faked, a write that waits for one never happens, so the reset has to be
  // written out directly. Real timers return before the restart.
  jest.useFakeTimers();
  store.dispatch(resetRedux());
  jest.useRealTimers();

  const { auth, customer } = await afterRestart();
  // The language goes back to "hi" although the leader had "en", which shows that the user was
  // reset and not merely signed out.
  expect(auth).toMatchObject({ userToken: null, user: { name: '', language: 'hi' } });
  expect(customer.selectedContact).toBeFalsy();
});

test('a reset keeps undeclared fields and the entity slices', async () => {
  const { store } = await startStore();
  store.dispatch(successSyncUser({ walkthrough: { id: 1 }, version: { versionId: 20 } }));
  // Taken before the reset, because toBe below compares identity: the slice must remain the very
  // same object, not an equal copy.
  const { plTask } = store.getState();
  store.dispatch(resetRedux());

  // `walkthrough` survives the reset, while `version`, filled in the same dispatch, returns to an
  // empty object.
  expect(store.getState().configReducer).toMatchObject({ walkthrough: { id: 1 } });
  expect(store.getState().configReducer.version).toEqual({});
  expect(store.getState().plTask).toBe(plTask);
});
