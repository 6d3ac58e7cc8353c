import { call } from 'typed-redux-saga';

import { reportError } from '@/analytics/crashReports';
import { ApiFailure } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { type Answer, isRecord } from '@/api/reply';
import { getTokenZ } from '@/api/session';

/** The session that is current now, for steps that must end once someone signs out or in. */
export function* currentSession() {
  const token = yield* call(getTokenZ);

  function* isCurrent() {
    return (yield* call(getTokenZ)) === token;
  }

  /** Goes after every wait: it throws when the session has changed meanwhile. */
  function* confirm() {
    if (!(yield* isCurrent())) throw new ApiFailure('formerSession');
  }

  /** The body of a reply that still belongs to this session. Anything else throws, a text too. */
  function* ask<Body>(operation: () => Answer<Body>) {
    const body = bodyOf(yield* call(operation));
    yield* confirm();
    if (!isRecord(body)) throw new ApiFailure('noValue');
    return body;
  }

  return { token, isCurrent, confirm, ask };
}

export type Session =
  ReturnType<typeof currentSession> extends Iterator<unknown, infer S> ? S : never;

/** The client has told the leader about a failed call; a reply we can't read is ours to hear of. */
export function reportUnlessFromClient(error: unknown) {
  if (!(error instanceof ApiFailure)) reportError(error);
}
