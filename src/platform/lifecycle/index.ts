import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { BackHandler } from 'react-native';

import type { Lifecycle } from './types';

export const lifecycle: Lifecycle = {
  holdSplash: () => void SplashScreen.preventAutoHideAsync(),
  hideSplash: () => SplashScreen.hide(),
  restart: () => void reloadAppAsync(),
  exit: () => BackHandler.exitApp(),
};
