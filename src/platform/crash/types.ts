export type CrashEvent = {
  message: string;
  stack?: string;
  unhandled: boolean;
  errors?: { errorClass: string; errorMessage: string }[];
};

/** The service that gets every error, with the leader's last steps. */
export type CrashReporter = {
  /** From now on uncaught errors are reported too. `onError` rewrites every event. */
  start(options: { codeBundleId: string; onError: (event: CrashEvent) => CrashEvent }): void;
  notify(error: unknown): void;
  leaveBreadcrumb(message: string, metadata?: object): void;
  setUser(user: { id: string; name?: string }): void;
  addMetadata(section: string, values: object): void;
};

/** The second crash service, which keeps plain lines for its reports. */
export type CrashLog = {
  log(line: string): void;
  setUserId(id: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
};

/** Hears errors and rejections that nobody caught. */
export type WatchUncaught = (report: (error: unknown) => void) => void;
