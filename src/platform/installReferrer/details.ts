import type { ReferrerDetails } from './types';

/** Neither target tells more than the referrer and the time of the install. */
export const referrerDetails = (installReferrer: string, installedAt: number): ReferrerDetails => ({
  installReferrer,
  referrerClickTimestampSeconds: 0,
  installBeginTimestampSeconds: Math.floor(installedAt / 1000),
  referrerClickTimestampServerSeconds: 0,
  installBeginTimestampServerSeconds: 0,
  installVersion: null,
  googlePlayInstant: false,
});
