/*
 * Builds crash reports and records them in the outbox. User, metadata and breadcrumbs gather in
 * module state, even before the start, and go along with each report.
 */
import { recordInOutbox } from '../localService';
import { asError } from './asError';
import { keepLast, log } from './steps';
import type { CrashReporter } from './types';
import { watchUncaught } from './uncaught';

let started: Parameters<CrashReporter['start']>[0] | undefined;
let user: object | undefined;
const metadata: Record<string, object> = {};
const breadcrumbs: object[] = [];

function notify(thrown: unknown) {
  // Before the start there is no onError to rewrite the event, so the error is dropped.
  if (!started) return;
  const { name, message, stack } = asError(thrown);
  const errors = [{ errorClass: name, errorMessage: message }];
  // Metadata, breadcrumbs and log lines are copied, so that later steps don't alter a report
  // already handed over.
  recordInOutbox('crash', {
    ...started.onError({ message, stack, unhandled: false, errors }),
    codeBundleId: started.codeBundleId,
    user,
    metadata: { ...metadata },
    breadcrumbs: [...breadcrumbs],
    log: { ...log, lines: [...log.lines] },
  });
}

export const crashReporter: CrashReporter = {
  start(options) {
    // A second watch would report every uncaught error twice; a later start only replaces the
    // options.
    if (!started) watchUncaught(notify);
    started = options;
  },
  notify,
  leaveBreadcrumb: (message, values) => keepLast(breadcrumbs, { message, metadata: values }),
  setUser(known) {
    user = known;
  },
  addMetadata(section, values) {
    metadata[section] = values;
  },
};
