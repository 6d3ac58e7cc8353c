/*
 * Before each test, restores spies, forgets recorded calls and empties the device's storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync } from 'expo-secure-store';

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await deleteItemAsync('user_token');
});
