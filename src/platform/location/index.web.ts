/*
 * Turns the browser's callbacks into a promise. The browser keeps the time limit itself, and
 * `maximumAge: 0` rules out a cached position.
 */
import { type DeviceLocation, POSITION_TIMEOUT_MS } from './types';

export const deviceLocation: DeviceLocation = {
  getCurrentPosition: () =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        reject,
        { enableHighAccuracy: true, timeout: POSITION_TIMEOUT_MS, maximumAge: 0 },
      ),
    ),
};
