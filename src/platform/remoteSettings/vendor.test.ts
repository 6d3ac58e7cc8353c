/*
 * Checks that a failed fetch is reported to the caller, yet leaves the restored values readable.
 */
import { remoteSettings } from './index.vendor';

jest.mock('@react-native-firebase/remote-config', () => {
  // The map stands for the config and starts empty: the text can be read only if
  // `ensureInitialized` ran before the fetch failed.
  const known = new Map<string, string>();
  return {
    getRemoteConfig: () => known,
    ensureInitialized: async () => known.set('ab_self_order', 'from the last run'),
    fetchAndActivate: () => Promise.reject(new Error('Offline')),
    getValue: (_config: unknown, key: string) => ({ asString: () => known.get(key) ?? '' }),
  };
});

test("offline, the last run's values hold", async () => {
  await expect(remoteSettings.fetchAndActivate()).rejects.toThrow('Offline');
  expect(remoteSettings.getText('ab_self_order')).toBe('from the last run');
});
