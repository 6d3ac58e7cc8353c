import * as Linking from 'expo-linking';

import type { Links } from './types';

export const links: Links = {
  async getInitialURL() {
    // Only to wait for the activity: a push starts the script without one.
    await Linking.getInitialURL();
    // Where `MainActivity` keeps the latest link; the other stays the activity's first.
    return Linking.getLinkingURL();
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: Linking.canOpenURL,
  async openURL(url) {
    await Linking.openURL(url);
  },
};
