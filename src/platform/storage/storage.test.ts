import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { getData, getText, removeData, setData, setText } from '.';

test.each([
  ['{"value":0}', 0],
  ['{"value":[1,2]}', [1, 2]],
  ['{}', undefined],
  ['true', undefined],
  ['null', undefined],
  ['not json', undefined],
])('the stored text %s reads as %j', async (text, value) => {
  await AsyncStorage.setItem('cmsViewedStories', text);
  expect(await getData('cmsViewedStories')).toEqual(value);
});

test('wrapped and raw keys keep their forms', async () => {
  await setData('selectedContact', false);
  await setText('SHOW_IJ_FLOW', 'false');
  expect(await AsyncStorage.getItem('selectedContact')).toBe('{"value":false}');
  expect(await AsyncStorage.getItem('SHOW_IJ_FLOW')).toBe('false');
});

test('a sign-in and a sign-out hold for this run when the encrypted store refuses them', async () => {
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('keystore'));
  await setText('user_token', 'first');
  expect(await getText('user_token')).toBe('first');

  await setText('user_token', 'second');
  jest.mocked(SecureStore.deleteItemAsync).mockRejectedValueOnce(new Error('keystore'));
  await removeData('user_token');
  expect(await getText('user_token')).toBeNull();

  await removeData('user_token');
});

test('a token is gone as soon as its removal has begun', async () => {
  await setText('user_token', 'former');
  jest.mocked(SecureStore.deleteItemAsync).mockReturnValueOnce(new Promise(() => {}));
  void removeData('user_token');
  expect(await getText('user_token')).toBeNull();

  await removeData('user_token');
});
