import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { DeviceStores } from './types';

export const stores: DeviceStores = {
  plain: AsyncStorage,
  secret: { getItem: getItemAsync, setItem: setItemAsync, removeItem: deleteItemAsync },
};
