/** How the app came to this device. Instants are whole seconds since 1970, 0 when not known. */
export type ReferrerDetails = {
  /** Most often a query string of campaign keys. */
  installReferrer: string;
  referrerClickTimestampSeconds: number;
  installBeginTimestampSeconds: number;
  referrerClickTimestampServerSeconds: number;
  installBeginTimestampServerSeconds: number;
  installVersion: string | null;
  googlePlayInstant: boolean;
};

/** Fails with the store's error. */
export type GetRefererData = () => Promise<ReferrerDetails>;
