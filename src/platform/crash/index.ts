import { recordInOutbox } from '../localService';
import type { CrashLog, CrashReporter } from './types';
import { watchUncaught } from './uncaught';

const STEPS_KEPT = 25;

let started: Parameters<CrashReporter['start']>[0] | undefined;
let user: object | undefined;
const metadata: Record<string, object> = {};
const breadcrumbs: object[] = [];
const log = { lines: [] as string[], userId: '', attributes: {} };

function keepLast<Step>(steps: Step[], step: Step) {
  if (steps.push(step) > STEPS_KEPT) steps.shift();
}

function asError(thrown: unknown): Pick<Error, 'name' | 'message' | 'stack'> {
  if (thrown instanceof Error) return thrown;
  // Of a thrown record only the message: it may be a whole request, with the session token.
  const { message = thrown } = (thrown ?? {}) as { message?: unknown };
  return { name: 'Error', message: String(message) };
}

function notify(thrown: unknown) {
  if (!started) return;
  const { name, message, stack } = asError(thrown);
  const errors = [{ errorClass: name, errorMessage: message }];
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

export const crashLog: CrashLog = {
  log: (line) => keepLast(log.lines, line),
  async setUserId(id) {
    log.userId = id;
  },
  async setAttributes(attributes) {
    log.attributes = attributes;
  },
};
