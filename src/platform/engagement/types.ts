/** The service that follows each leader's steps and writes to them. */
export type Engagement = {
  recordEvent(name: string, properties?: object): void;
  /** An event that earned money, with what was sold. */
  recordChargedEvent(name: string, details?: object, items?: unknown[]): void;
  onUserLogin(profile: object): void;
};
