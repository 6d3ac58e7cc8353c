import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';

import type { RemoteSettings } from './types';

export const remoteSettings: RemoteSettings = {
  fetchAndActivate: async () => void (await fetchAndActivate(getRemoteConfig())),
  getText: (key) => getValue(getRemoteConfig(), key).asString(),
};
