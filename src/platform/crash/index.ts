import { recordInOutbox } from '../localService';
import type { CrashReporter } from './types';

let started: Parameters<CrashReporter['start']>[0] | undefined;

export const crashReporter: CrashReporter = {
  start(options) {
    started = options;
  },
  notify(thrown) {
    if (!started) return;
    const { name, message, stack } = thrown instanceof Error ? thrown : new Error(String(thrown));
    const errors = [{ errorClass: name, errorMessage: message }];
    const event = started.onError({ message, stack, unhandled: false, errors });
    recordInOutbox('crash', { ...event, codeBundleId: started.codeBundleId });
  },
};
