import {
  ensureInitialized,
  fetchAndActivate,
  getRemoteConfig,
  getValue,
} from '@react-native-firebase/remote-config';

import type { RemoteSettings } from './types';

export const remoteSettings: RemoteSettings = {
  async fetchAndActivate() {
    const config = getRemoteConfig();
    // The last run's values serve until the service answers, and when it doesn't.
    await ensureInitialized(config).catch(() => {});
    await fetchAndActivate(config);
  },
  getText: (key) => getValue(getRemoteConfig(), key).asString(),
};
