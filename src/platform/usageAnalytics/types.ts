/** The service that counts events. It may refuse a name by throwing. */
export type UsageAnalytics = {
  logEvent(name: string, parameters?: object): void;
};
