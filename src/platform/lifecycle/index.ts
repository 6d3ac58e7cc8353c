import { reloadAppAsync } from 'expo';
import { clearInitialURL } from 'expo-linking';
import * as SplashScreen from 'expo-splash-screen';
import { BackHandler } from 'react-native';

import type { Lifecycle } from './types';

export const lifecycle: Lifecycle = {
  holdSplash: () => void SplashScreen.preventAutoHideAsync(),
  hideSplash: () => SplashScreen.hide(),
  restart() {
    // Its link may have led to the very screen that failed.
    clearInitialURL();
    void reloadAppAsync();
  },
  exit: () => BackHandler.exitApp(),
};
