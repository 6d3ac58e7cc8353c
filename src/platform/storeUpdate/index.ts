import { links } from '../links';
import { onInbox, recordInOutbox } from '../localService';
import { APP_PLAY_STORE_URL } from '../settings';
import type { StoreUpdate } from './types';

// Without the store's own native code, the service alone decides, and the store's page does the rest.
export const storeUpdate: StoreUpdate = {
  needsUpdate: async () => true,
  async startUpdate(kind) {
    recordInOutbox('telemetry', { service: 'storeUpdate', event: kind });
    await links.openURL(APP_PLAY_STORE_URL);
  },
  onStatus: (listener) => onInbox('storeUpdate', listener),
  installUpdate: () => recordInOutbox('telemetry', { service: 'storeUpdate', event: 'INSTALL' }),
};
