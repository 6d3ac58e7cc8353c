/** The service that follows each leader's steps and writes to them. */
export type Engagement = {
  recordEvent(name: string, properties?: object): void;
  /** An event that earned money, with what was sold. */
  recordChargedEvent(name: string, details?: object, items?: unknown[]): void;
  onUserLogin(profile: object): void;
  /** Push stays the app's own: the service is handed the token, and shows the messages it sent. */
  setPushToken(token: string): void;
  showOwnMessage(data: Record<string, unknown>): void;
};
