export type RemoteSettings = {
  /** Fetches the values and makes them the ones that are read. */
  fetchAndActivate(): Promise<void>;
  /** Empty for a key that the service doesn't define. */
  getText(key: string): string;
};
