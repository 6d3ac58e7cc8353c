import Bugsnag, { type Event } from '@bugsnag/expo';

import { asError } from './asError';
import type { CrashEvent, CrashReporter } from './types';

// The first two hold the whole of a thrown record, which may be a request with its token.
const NEVER_SENT = ['non-error parameter', 'error cause', /authorization|token|password/i];

function rewrite(event: Event, onError: (event: CrashEvent) => CrashEvent) {
  const { unhandled, errors } = onError({
    message: event.errors[0]?.errorMessage ?? '',
    unhandled: event.unhandled,
    errors: event.errors.map(({ errorClass, errorMessage }) => ({ errorClass, errorMessage })),
  });
  event.unhandled = unhandled;
  event.errors.forEach((error, place) => Object.assign(error, errors?.[place]));
}

export const crashReporter: CrashReporter = {
  // The library watches uncaught errors itself, and stores a fatal one before the app ends.
  start({ codeBundleId, onError }) {
    if (Bugsnag.isStarted()) return;
    Bugsnag.start({
      codeBundleId,
      onError: (event) => rewrite(event, onError),
      redactedKeys: NEVER_SENT,
      // No requests and no console lines: they carry phone numbers and tokens.
      enabledBreadcrumbTypes: ['error', 'navigation', 'state'],
    });
  },
  notify: (thrown) => Bugsnag.notify(asError(thrown)),
  leaveBreadcrumb: (message, metadata) => Bugsnag.leaveBreadcrumb(message, metadata),
  setUser: ({ id, name }) => Bugsnag.setUser(id, undefined, name),
  addMetadata: (section, values) => Bugsnag.addMetadata(section, values),
};
