import { ApiFailure, failureMessage } from './failure';
import type { Reply } from './reply';
import type { AppHooks } from './session';

const TRY_LATER = 'कुछ देर बाद प्रयास करे';
const UNDER_REPAIR = 'हमारे सर्वर पे कुछ काम चल रहा है। जल्द ही वापस आयेंगे ।';
const RAISED = 45;

/** What this request may do to the app. */
type Means = { say?: AppHooks['showMessage']; signOut?: AppHooks['signOut'] };

export function afterSuccess(reply: Reply<unknown>, { say }: Means): Reply<unknown> | undefined {
  if (reply.data !== 'SERVER_UNAVAILABLE') return reply;
  say?.(TRY_LATER, RAISED);
  return undefined;
}

/** What the service says when she asks too often. It may be an empty text. */
function tooOftenText(failure: ApiFailure) {
  const data = failure.response?.data;
  return typeof data === 'string' ? data : (failureMessage(failure) ?? TRY_LATER);
}

/** Tells the leader what there is to tell, then hands back a reply, no value, or throws. */
export function afterFailure(
  failure: ApiFailure,
  { say, signOut }: Means,
): Reply<unknown> | undefined {
  const { status = 0 } = failure.response ?? {};
  const message = failureMessage(failure);

  if (failure.reason === 'timeOut') {
    say?.(TRY_LATER, RAISED);
  } else if (status === 500) {
    say?.(UNDER_REPAIR);
  } else if (status === 401) {
    signOut?.();
  } else if (status === 400) {
    if (message) say?.(message, RAISED);
  } else if (status === 429) {
    const text = tooOftenText(failure);
    if (text) say?.(text, 0);
  } else if (status === 412) {
    return failure.response;
  } else if (status >= 402 && status <= 499) {
    say?.(TRY_LATER, RAISED);
    return undefined;
  }
  throw failure;
}

/** The failures on which `afterFailure` keeps silent, so that the leader knows nothing yet. */
export function isUntold(error: unknown) {
  if (!(error instanceof ApiFailure)) return false;
  const { status = 0 } = error.response ?? {};
  if (status === 400) return !failureMessage(error);
  if (status === 429) return !tooOftenText(error);
  return error.reason === 'noConnection' || status === 412 || status > 500;
}
