import { useState } from 'react';

import { remoteSettings } from '@/platform/remoteSettings';

export const fetchConfig = () => remoteSettings.fetchAndActivate();

/** Never fails: the app runs on whatever values it holds. */
export const initRemoteConfig = () => fetchConfig().catch(() => {});

export const getRemoteValue = (key: string) => remoteSettings.getText(key);

/** The value at the component's first draw: a later fetch changes nothing under the leader's finger. */
export function useRemoteValue(key: string) {
  const [value] = useState(() => getRemoteValue(key));
  return value;
}
