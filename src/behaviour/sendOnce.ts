import type { Change } from '@/api/changes';
import { isFormerSession, isLineBroken, isNoAnswer, isTimeOut, touchedBy } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import type { Answer } from '@/api/reply';
import { t } from '@/i18n';
import { showLongToast } from '@/platform/toast';
import { tellChanged } from '@/store/changes';
import { leaderMemory } from '@/store/leaderMemory';
import { selectUserToken } from '@/store/slices/auth';
import { hideSnackbar, selectSnackbar, type SnackbarOptions } from '@/store/slices/snackbar';
import { store } from '@/store/store';

import { tellIfUntold } from './ifAccepted';
import { showSnackbarFor } from './showSnackbarFor';

const MESSAGE_MS = 4000;

/** What the service holds of the write, `false` for nothing. It throws when it can't be asked. */
export type Look<Found> = () => Promise<Found | false>;

const MOST_LOOKS = 5;
const LAST_LOOK_AFTER_MS = 6000;

/** On a broken line, the client takes one and a half seconds for each look: so it has some time to come back. */
export async function lookUntilAnswered<Found>(look: Look<Found>) {
  const beganAt = Date.now();
  for (let looks = 1; ; looks++) {
    try {
      return await look();
    } catch (error) {
      const isLast = looks === MOST_LOOKS || Date.now() - beganAt > LAST_LOOK_AFTER_MS;
      if (isLast || !isLineBroken(error)) return false;
    }
  }
}

type Lost = { look: Look<unknown>; input: string; touches: readonly Change[] };

/** The writes that got no answer. They outlive their form: the leader may open it anew. */
const lost = leaderMemory<Lost>();

type Options = {
  /** What the leader has put in. An earlier write that is found is only confirmed for the same. */
  input?: unknown;
  /** No other can stand beside it, as with a product's return: while it does, none is sent. */
  standsAlone?: boolean;
  /** The toast when an earlier write went through, and she has changed her input since. */
  earlierStands?: string;
  /** Says why the write failed, in place of the try-later toast. */
  tellFailure?: (error: unknown) => void;
};

/** With `body`, the service has accepted it; with `found`, it stands although its answer was lost. */
export type Sent<Body, Found> =
  { body: Body; found?: undefined } | { body?: undefined; found: Found };

/**
 * For a write that must not be booked twice. Without an answer, the service is asked what it holds,
 * at once and before the next try. Nothing when the write doesn't stand, or when an earlier one
 * stands that differs: the leader has then been told, and keeps what she has put in.
 */
export async function sendOnce<Body, Found>(
  subject: string,
  send: () => Answer<Body>,
  look: Look<Found>,
  {
    input,
    standsAlone = false,
    earlierStands = t('common/earlierStands'),
    tellFailure = tellIfUntold,
  }: Options = {},
): Promise<Sent<Body, Found> | undefined> {
  const present = JSON.stringify(input) ?? '';
  const session = selectUserToken(store.getState());
  // After a log-out, the next leader must not read about this one's write.
  function fail(error: unknown, said?: SnackbarOptions) {
    if (selectUserToken(store.getState()) !== session) return undefined;
    if (said) showSnackbarFor(MESSAGE_MS, said);
    return void tellFailure(error);
  }
  try {
    const earlier = lost.get(subject);
    if (earlier) {
      const found = await earlier.look();
      if (found === false || !standsAlone) lost.delete(subject);
      // What loaded right after the lost answer may not have shown it yet.
      if (found !== false) tellChanged(...earlier.touches);
      if (found !== false && earlier.input === present) return { found: found as Found };
      if (found !== false) return void showLongToast(earlierStands);
    }
    return { body: bodyOf(await send()) };
  } catch (error) {
    const isUnknown = isNoAnswer(error) || isFormerSession(error);
    if (!isUnknown || lost.has(subject)) return fail(error);
    const touches = touchedBy(error);
    lost.set(subject, { look, input: present, touches });
    // The client has just told her that it failed. That is hidden until the look shows whether it is true.
    const snackbar = selectSnackbar(store.getState());
    const said = isTimeOut(error) && snackbar.shouldShow ? snackbar : undefined;
    if (said) store.dispatch(hideSnackbar());
    const found = isNoAnswer(error) && (await lookUntilAnswered(look));
    if (found === false) return fail(error, said);
    if (!standsAlone) lost.delete(subject);
    tellChanged(...touches);
    return { found };
  }
}
