import * as Linking from 'expo-linking';

import type { Links } from './types';

export const links: Links = {
  // Where `MainActivity` keeps it: the library's own `getInitialURL` only knows the activity's first link.
  getInitialURL: async () => Linking.getLinkingURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: Linking.canOpenURL,
  async openURL(url) {
    await Linking.openURL(url);
  },
};
