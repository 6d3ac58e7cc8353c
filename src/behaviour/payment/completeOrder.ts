import { reportError } from '@/analytics/crashReports';
import { ApiFailure, isNoAnswer } from '@/api/failure';
import { isUntold } from '@/api/policy';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { reportUnlessFromClient } from '@/effects/session';
import { t } from '@/i18n';
import { selectLeaderId } from '@/store/slices/auth';
import { hideSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';
import { forgetOrder, type StoredOrder, storedOrdersOf } from '@/store/storedOrders';

import { sayNotPlaced, sayOfOrder, sayTryAgain, waitingTextOf } from './alerts';
import { hasSessionEnded, isGivenUp, isRefusal } from './completions';
import { isPaying, underLock } from './paying';
import type { EndedOrder, Ending, Purchase, Sending } from './purchase';
import { findUnconfirmed } from './unconfirmed';

export type Attempt<Details, Receipt> = {
  purchase: Purchase<Details, Receipt>;
  leaderId: string;
  /** From `orderKey`. An unconfirmed order blocks its own subject and no other. */
  key: string;
};

/** The order keys whose page is on view. */
export const pagesOnView = new Set<string>();

const UNASKED: Sending = { isRepeat: true, isQuiet: true };

export function sayUnlessTold(error: unknown) {
  if (isUntold(error) || !(error instanceof ApiFailure)) sayTryAgain();
}

/** Holds the lock for what a press began: it tells of whatever goes wrong, and never fails. */
export async function forPress(
  tellFailure: (error: unknown) => void,
  steps: () => Promise<Ending>,
): Promise<Ending> {
  if (isPaying()) return { kind: 'notStarted' };
  const ending = await underLock(async () => {
    try {
      return await steps();
    } catch (error) {
      reportUnlessFromClient(error);
      tellFailure(error);
      return { kind: 'notStarted' } as const;
    }
  });
  if (ending) return ending;
  // Another tab is ordering, which this one doesn't show.
  sayTryAgain();
  return { kind: 'notStarted' };
}

function tellUnconfirmed<Details, Receipt>(
  { purchase }: Attempt<Details, Receipt>,
  order: EndedOrder<Details>,
  { error, isRepeat }: { error: unknown; isRepeat: boolean },
) {
  if (hasSessionEnded(error)) return;
  if (purchase.onUnconfirmed) purchase.onUnconfirmed(order);
  else if (!order.isOnView) void sayOfOrder(order, t(waitingTextOf(order)));
  else if (isRepeat) tellIfUntold(error);
}

export const endedOrder = <Details, Receipt>(
  { purchase, key }: Attempt<Details, Receipt>,
  order: StoredOrder<Details>,
  isUnasked = false,
): EndedOrder<Details> => ({
  ...order,
  customerId: purchase.customerOf?.(order.details),
  isOnView: pagesOnView.has(key),
  isUnasked,
});

/** Sends the completion of an order that is stored. The service answers a repeat as before. */
export async function completeOrder<Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
  order: StoredOrder<Details>,
  sending: Sending,
): Promise<Ending> {
  const { purchase, leaderId, key } = attempt;
  // Signed out while the gateway was open: the order waits for its own leader.
  if (selectLeaderId(store.getState()) !== leaderId) return { kind: 'unconfirmed' };
  const { isRepeat, isQuiet = false } = sending;
  const ended = () => endedOrder(attempt, order, isQuiet);

  let receipt: Receipt;
  try {
    receipt = await purchase.complete(order.completion, sending);
  } catch (error) {
    // Mostly only the answer was lost. Sent again at once, it is confirmed while her button is still busy.
    if (!isRepeat && isNoAnswer(error)) {
      store.dispatch(hideSnackbar());
      return completeOrder(attempt, order, { ...sending, isRepeat: true });
    }
    reportUnlessFromClient(error);
    const isEnd = isGivenUp(error, order, isRepeat);
    if (isEnd) await forgetOrder(key, order);
    // Nobody ever knew how that payment ended, so she expects no message about it.
    if (order.stage) return { kind: isEnd || isRefusal(error) ? 'notPaid' : 'unconfirmed' };
    if (isEnd) {
      purchase.onRefused(ended());
      return { kind: 'refused', error };
    }
    if (!isQuiet) tellUnconfirmed(attempt, ended(), { error, isRepeat });
    return { kind: 'unconfirmed' };
  }

  await forgetOrder(key, purchase.countsEach ? order : undefined);
  try {
    purchase.onCompleted(receipt, ended());
  } catch (error) {
    // The order stands, so nothing may invite another.
    reportError(error);
  }
  return { kind: 'completed' };
}

/** For the button that confirms an order. */
export const repeatCompletion = <Details, Receipt>(attempt: Attempt<Details, Receipt>) =>
  forPress(sayUnlessTold, async () => {
    const order = await findUnconfirmed<Details>(attempt.key);
    if (!order) return { kind: 'notStarted' };
    return completeOrder(attempt, order, { isRepeat: true });
  });

/**
 * For payments during which the app ended. Before the leader pays for the same again, the service is
 * asked whether their money has come. Gives how the press ends, or nothing when it may go on.
 */
export async function settleOpenPayments<Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
): Promise<Ending | undefined> {
  for (const order of await storedOrdersOf<Details>(attempt.key)) {
    if (order.stage !== 'inGateway') continue;
    const ending = await completeOrder(attempt, order, UNASKED);
    if (ending.kind === 'completed') return ending;
    if (ending.kind === 'unconfirmed') {
      sayNotPlaced(endedOrder(attempt, order));
      return { kind: 'notStarted' };
    }
  }
  return undefined;
}

/** Sends what is stored under the key again, without a press, and so without a word on failures. */
export const sendAgain = <Details, Receipt>(attempt: Attempt<Details, Receipt>) =>
  underLock(async () => {
    const stored = await storedOrdersOf<Details>(attempt.key);
    const unheard = stored.filter(({ stage }) => stage === 'inGateway');
    // An order placed after an interrupted payment replaces it, so it is sent first.
    for (const order of [...stored.filter(({ stage }) => !stage), ...unheard]) {
      const { kind } = await completeOrder(attempt, order, UNASKED);
      if (kind === 'unconfirmed' || (kind === 'completed' && !attempt.purchase.countsEach)) return;
    }
  });
