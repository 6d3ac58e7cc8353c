export type CrashEvent = {
  message: string;
  stack?: string;
  unhandled: boolean;
  errors?: { errorClass: string; errorMessage: string }[];
};

export type CrashReporter = {
  /** `onError` rewrites every event before it is sent. */
  start(options: { codeBundleId: string; onError: (event: CrashEvent) => CrashEvent }): void;
  notify(error: unknown): void;
};
