/*
 * Lets a position request race a timer. Whichever settles the promise first decides, and a
 * position that comes later is ignored.
 */
import { Accuracy, getCurrentPositionAsync } from 'expo-location';

import { type DeviceLocation, POSITION_TIMEOUT_MS } from './types';

export const deviceLocation: DeviceLocation = {
  getCurrentPosition: () =>
    new Promise((resolve, reject) => {
      // Indoors the module would wait for ever.
      const timer = setTimeout(
        () => reject(new Error('No position in time.')),
        POSITION_TIMEOUT_MS,
      );
      // The timer is cleared on success and on failure alike, so none outlives its request.
      getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: true })
        .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }))
        .catch(reject)
        .finally(() => clearTimeout(timer));
    }),
};
