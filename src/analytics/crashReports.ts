/*
 * Starts the crash reporter with a hook that marks events as unhandled and puts the app version
 * before their messages, and passes caught errors to the same reporter.
 */
import { crashReporter } from '@/platform/crash';
import type { CrashEvent } from '@/platform/crash/types';
import { appVersion, codeBundleId } from '@/platform/settings';

/**
 * A missing or empty message stays empty instead of becoming a bare version.
 */
const withVersion = (message?: string) => (message ? `(v${appVersion}) ${message}` : '');

function markEvent(event: CrashEvent): CrashEvent {
  return {
    ...event,
    unhandled: true,
    message: withVersion(event.message),
    errors: event.errors?.map((error) => ({
      ...error,
      errorMessage: withVersion(error.errorMessage),
    })),
  };
}

export const startCrashReports = () => crashReporter.start({ codeBundleId, onError: markEvent });

/** For a failure that the app caught and lived through. */
export const reportError = (error: unknown) => crashReporter.notify(error);
