import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync } from 'expo-secure-store';

beforeEach(async () => {
  await AsyncStorage.clear();
  await deleteItemAsync('user_token');
  jest.clearAllMocks();
});
