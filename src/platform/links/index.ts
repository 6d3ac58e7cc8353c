import * as Linking from 'expo-linking';

import type { Links } from './types';

export const links: Links = {
  getInitialURL: Linking.getInitialURL,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: Linking.canOpenURL,
  async openURL(url) {
    await Linking.openURL(url);
  },
};
