import { failureMessage, type ApiFailure } from './failure';
import type { Reply } from './reply';
import { appHooks } from './session';

const TRY_LATER = 'कुछ देर बाद प्रयास करे';
const UNDER_REPAIR = 'हमारे सर्वर पे कुछ काम चल रहा है। जल्द ही वापस आयेंगे ।';
const ABOVE_THE_TABS = 45;

const say = (text: string, bottom?: number) => appHooks()?.showMessage(text, bottom);

export function afterSuccess(reply: Reply<unknown>): Reply<unknown> | undefined {
  if (reply.data !== 'SERVER_UNAVAILABLE') return reply;
  say(TRY_LATER, ABOVE_THE_TABS);
  return undefined;
}

/** Tells the leader what there is to tell, then hands back a reply, no value, or throws. */
export function afterFailure(failure: ApiFailure, hadToken: boolean): Reply<unknown> | undefined {
  const { status = 0, data } = failure.response ?? {};
  const message = failureMessage(failure);

  if (failure.reason === 'timeOut') {
    say(TRY_LATER, ABOVE_THE_TABS);
  } else if (status === 500) {
    say(UNDER_REPAIR);
  } else if (status === 401) {
    if (hadToken) appHooks()?.signOut();
  } else if (status === 400) {
    if (message) say(message, ABOVE_THE_TABS);
  } else if (status === 429) {
    const text = typeof data === 'string' ? data : (message ?? TRY_LATER);
    if (text) say(text, 0);
  } else if (status === 412) {
    return failure.response;
  } else if (status >= 402 && status <= 499) {
    say(TRY_LATER, ABOVE_THE_TABS);
    return undefined;
  }
  throw failure;
}
